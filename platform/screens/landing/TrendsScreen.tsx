import { VideoTarget } from '@/platform/api/generated/schema';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { moreRoutes } from '@/platform/constants/routes';
import { CommonBlogsLanding } from './CommonBlogsLanding';

export const TrendsScreen = withError(() => (
  <CommonBlogsLanding
    titleTransKey="pages.trendsLanding.title"
    target={VideoTarget.Trends}
    allPostsRoute={moreRoutes.TRENDS}
    viewAllButtonTransKey="pages.trendsLanding.viewAllButton"
    sliderType_AE="trendssection"
    testID="trends"
  />
));
