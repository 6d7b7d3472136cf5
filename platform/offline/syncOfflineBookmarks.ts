import type { ApolloClient } from '@apollo/client';

/** Sends the bookmarks that somebody set offline. None are kept yet. */
export const syncOfflineBookmarks = async (_client: ApolloClient, _email: string): Promise<void> => undefined;
