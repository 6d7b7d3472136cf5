import type { ApolloClient } from '@apollo/client';
import { FlagType, UpdateFlagDocument } from '@/platform/api/operations';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { fetchUserBookmarks, forgetOfflineBookmark, readOfflineBookmarks } from './bookmarks';

/** Sends the bookmarks that somebody set offline, then takes over what the backend knows. A wish that can't be sent waits for the next time. */
export async function syncOfflineBookmarks(client: ApolloClient, email: string): Promise<void> {
  // With another user's token, the backend would mark the items for that user.
  const isSignedIn = () => sessionStorage.getItem('email') === email;
  for (const [uuid, flagged = false] of Object.entries(readOfflineBookmarks(client, email))) {
    if (!isSignedIn()) return;
    try {
      await client.mutate({ mutation: UpdateFlagDocument, variables: { uuid, flagged, type: FlagType.Bookmark } });
      if (readOfflineBookmarks(client, email)[uuid] === flagged) forgetOfflineBookmark(client, email, uuid);
    } catch (error) {
      console.warn('A bookmark waits for the next session', error);
    }
  }
  if (isSignedIn()) await fetchUserBookmarks(client).catch((error: unknown) => console.warn('The bookmarks are not loaded', error));
}
