/*
 * Sets up the common blogs landing for trends: the target is Trends, the all button leads to
 * TRENDS, and withError wraps the whole screen.
 */
import { VideoTarget } from '@/platform/api/generated/schema';
import { CommonBlogsLanding } from '@/platform/components/landing/CommonBlogsLanding';
import { withError } from '@/platform/components/errors/ErrorBoundary';

export const TrendsScreen = withError(() => (
  <CommonBlogsLanding
    titleTransKey="pages.trendsLanding.title"
    target={VideoTarget.Trends}
    allButtonRouteName="TRENDS"
    viewAllButtonTransKey="pages.trendsLanding.viewAllButton"
    sliderType_AE="trendssection"
    testID="trends"
  />
));
