import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { FlagType, UpdateFlagDocument } from '@/platform/api/operations';
import { getConnectivity } from '@/platform/device/connectivity';
import type { OfflineItem } from '@/platform/offline/createOfflineStub';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { forgetOfflineBookmark, setBookmark, toggleOfflineBookmark, useSessionBookmarks } from './bookmarks';

/** Whether the user keeps an item, with the way to change it online and offline */
export function useBookmarkStatus(item: OfflineItem, onToggle?: (isBookmarked: boolean) => void) {
  const client = useApolloClient();
  const { sessionState } = useSessionContext();
  const { offlineManager } = useOfflineContext();
  const [loading, setLoading] = useState(false);
  const uuid = item.uuid ?? '';
  const isBookmarked = useSessionBookmarks()[uuid];

  async function change(isOnline: boolean): Promise<boolean> {
    if (!isOnline) return !toggleOfflineBookmark(client, sessionState.email ?? '', uuid);
    const { data } = await client.mutate({
      mutation: UpdateFlagDocument,
      variables: { uuid, flagged: !isBookmarked, type: FlagType.Bookmark },
    });
    // A wish from before must not come back at the next synchronisation.
    forgetOfflineBookmark(client, sessionState.email ?? '', uuid);
    return !!data?.updateFlag?.flagged;
  }

  async function toggleBookmark() {
    setLoading(true);
    try {
      const isOnline = (await getConnectivity()).isInternetReachable === true;
      const next = await change(isOnline);
      setBookmark(uuid, next);
      setTimeout(() => void (next ? offlineManager.saveItemToOffline(item, isOnline) : offlineManager.removeItemFromOffline(item)));
      onToggle?.(next);
    } catch (error) {
      console.warn('The bookmark is not changed', error);
    }
    setLoading(false);
  }

  return { isBookmarked, toggleBookmark, loading };
}
