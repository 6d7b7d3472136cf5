import type { ApolloClient } from '@apollo/client';
import { FlagType, UpdateFlagDocument } from '@/platform/api/operations';
import { fetchUserBookmarks, readOfflineBookmarks, writeOfflineBookmarks } from './bookmarks';

/** Sends the bookmarks that somebody set offline, then takes over what the backend knows. A wish that can't be sent waits for the next time. */
export async function syncOfflineBookmarks(client: ApolloClient, email: string): Promise<void> {
  for (const [uuid, flagged = false] of Object.entries(readOfflineBookmarks(client, email))) {
    try {
      await client.mutate({ mutation: UpdateFlagDocument, variables: { uuid, flagged, type: FlagType.Bookmark } });
      const { [uuid]: latest, ...rest } = readOfflineBookmarks(client, email);
      if (latest === flagged) writeOfflineBookmarks(client, email, rest);
    } catch (error) {
      console.warn('A bookmark waits for the next session', error);
    }
  }
  await fetchUserBookmarks(client).catch((error: unknown) => console.warn('The bookmarks are not loaded', error));
}
