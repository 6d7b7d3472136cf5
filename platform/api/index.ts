export { BOOKMARKS_OFFLINE, MOCK_WRITE_SEARCH_RESULTS, PROGRESS_OFFLINE, RECENTLY_SEARCHED } from './clientOnly';
export * from './bundles';
export { createClient } from './client/createClient';
export type { ClientOptions } from './client/options';
export * from './contexts';
export * from './operations';
export * from './sorting';
export { useSubscribeEvent } from './subscribeEvent';
export * from './targeting';
