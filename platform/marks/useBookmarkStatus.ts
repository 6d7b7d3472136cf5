import { useApolloClient } from '@apollo/client/react';
import { FlagType } from '@/platform/api/generated/schema';
import { getConnectivity } from '@/platform/device/connectivity';
import type { OfflineItem } from '@/platform/offline/createOfflineStub';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { bookmarkWishes, keepBookmarks } from './bookmarks';
import { requestFlag, updateFlag } from './flags';
import { toggleMark, useMark } from './marks';

/** Whether the user keeps an item, with the way to change it online and offline */
export function useBookmarkStatus(item: OfflineItem, onToggle?: (isBookmarked: boolean) => void) {
  const client = useApolloClient();
  const { email } = useSessionContext().sessionState;
  const { offlineManager } = useOfflineContext();
  const uuid = item.uuid ?? '';
  const { status, loading = false } = useMark(FlagType.Bookmark, uuid) ?? {};

  async function toggleBookmark(): Promise<void> {
    let isOnline = false;
    const changed = await toggleMark(FlagType.Bookmark, uuid, async (flagged) => {
      isOnline = (await getConnectivity()).isInternetReachable === true;
      if (!isOnline) {
        await bookmarkWishes.put(email ?? '', { id: uuid, flagged });
        return { flagged };
      }
      const answer = await updateFlag(client, FlagType.Bookmark, uuid, flagged);
      // A wish from before must not come back at the next synchronisation.
      await bookmarkWishes.remove(email ?? '', [uuid]);
      return answer;
    });
    // Only the answer may have been lost.
    if (!changed) return requestFlag(client, FlagType.Bookmark, uuid);
    keepBookmarks(client);
    const isBookmarked = Boolean(changed.flagged);
    // The copy on the device follows the bookmark.
    setTimeout(() => void (isBookmarked ? offlineManager.saveItemToOffline(item, isOnline) : offlineManager.removeItemFromOffline(item)));
    onToggle?.(isBookmarked);
  }

  return { isBookmarked: status?.flagged ?? undefined, toggleBookmark, loading };
}
