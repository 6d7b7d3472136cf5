import { useApolloClient } from '@apollo/client/react';
import { FlagType } from '@/platform/api/generated/schema';
import { getConnectivity } from '@/platform/device/connectivity';
import type { OfflineItem } from '@/platform/offline/createOfflineStub';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { getOwner, useOwner } from '@/platform/storage/owner';
import { bookmarkWishes, keepBookmarks, sendOnReturn, updateBookmark } from './bookmarks';
import { FlagRefused, requestFlag } from './flags';
import { toggleMark, useMark } from './marks';

/** Whether the user keeps an item, with the way to change it online and offline */
export function useBookmarkStatus(item: OfflineItem, onToggle?: (isBookmarked: boolean) => void) {
  const client = useApolloClient();
  const owner = useOwner();
  const { offlineManager } = useOfflineContext();
  const uuid = item.uuid ?? '';
  const { status, loading = false, next = status?.flagged } = useMark(FlagType.Bookmark, uuid) ?? {};

  async function toggleBookmark(): Promise<void> {
    if (!uuid) return;
    const isSignedIn = () => getOwner() === owner;
    let isOnline = false;
    const changed = await toggleMark(FlagType.Bookmark, uuid, async (flagged) => {
      // First, for the app may end on the way. It also takes the place of an earlier wish, which must not be sent after this one.
      await bookmarkWishes.put(owner ?? '', { id: uuid, flagged });
      const { isInternetReachable } = await getConnectivity();
      // With the next user's token, the item would be marked for that user.
      isOnline = isInternetReachable === true && isSignedIn();
      if (!isOnline) return { flagged };
      // Whoever leaves before the answer has it sent at the next login.
      const forget = async () => void (isSignedIn() && (await bookmarkWishes.remove(owner ?? '', [uuid])));
      try {
        const answer = await updateBookmark(client, uuid, flagged);
        await forget();
        return answer;
      } catch (error) {
        // What has not reached the backend waits, as it does without internet.
        if (!(error instanceof FlagRefused)) {
          sendOnReturn(client, owner ?? '');
          return { flagged };
        }
        await forget();
        throw error;
      }
    });
    if (!isSignedIn()) return;
    // Only the answer may have been lost.
    if (!changed) return requestFlag(client, FlagType.Bookmark, uuid);
    keepBookmarks(client);
    const isBookmarked = Boolean(changed.flagged);
    // The copy on the device follows the bookmark.
    setTimeout(() => void (isBookmarked ? offlineManager.saveItemToOffline(item, isOnline) : offlineManager.removeItemFromOffline(item)));
    onToggle?.(isBookmarked);
  }

  return { isBookmarked: status?.flagged ?? undefined, isFilled: Boolean(next), toggleBookmark, loading };
}
