import { withBookmarkAnalyticsContext } from '@/platform/analytics/wrappers/bookmark';
import { Bookmark } from './Bookmark';

export { Bookmark };
export const BookmarkAE = withBookmarkAnalyticsContext(Bookmark);
export { Like, LIKE_SUPPORTED_BUNDLES } from './Like';
