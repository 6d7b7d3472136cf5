/*
 * Sets up the common blogs landing for articles: the target is News, the all button leads to
 * ARTICLES, and withError wraps the whole screen.
 */
import { VideoTarget } from '@/platform/api/generated/schema';
import { CommonBlogsLanding } from '@/platform/components/landing/CommonBlogsLanding';
import { withError } from '@/platform/components/errors/ErrorBoundary';

export const NewsTrendsScreen = withError(() => (
  <CommonBlogsLanding
    titleTransKey="pages.articleLanding.title"
    target={VideoTarget.News}
    allButtonRouteName="ARTICLES"
    viewAllButtonTransKey="pages.articleLanding.viewAllButton"
    sliderType_AE="newstrendslandingsection"
    testID="news-trends"
  />
));
