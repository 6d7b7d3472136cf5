import { VideoTarget } from '@/platform/api/generated/schema';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { moreRoutes } from '@/platform/constants/routes';
import { CommonBlogsLanding } from './CommonBlogsLanding';

export const NewsTrendsScreen = withError(() => (
  <CommonBlogsLanding
    titleTransKey="pages.articleLanding.title"
    target={VideoTarget.News}
    allPostsRoute={moreRoutes.ARTICLES}
    viewAllButtonTransKey="pages.articleLanding.viewAllButton"
    sliderType_AE="newstrendslandingsection"
    testID="news-trends"
  />
));
