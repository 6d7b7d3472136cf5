export { Bookmark, BookmarkAE } from './Bookmark';
export { Like, LIKE_SUPPORTED_BUNDLES } from './Like';
