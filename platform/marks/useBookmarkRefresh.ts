import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FlagType } from '@/platform/api/generated/schema';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { fetchUserBookmarks } from './bookmarks';
import { markedUuids } from './marks';

const fetchMarks = (client: ApolloClient): void =>
  void fetchUserBookmarks(client).catch((error: unknown) => console.warn('The bookmarks are not loaded', error));

/** Brings the copies on the device in line with the bookmarks whenever the screen is entered, and gives the way to load both anew. */
export function useBookmarkRefresh(): () => void {
  const client = useApolloClient();
  const { offlineManager } = useOfflineContext();
  useFocusEffect(
    useCallback(() => {
      // Whoever has just signed in would see all items of the library without their marks.
      if (markedUuids(FlagType.Bookmark).length === 0) fetchMarks(client);
      const timer = setTimeout(() => void offlineManager.syncWithBookmarks());
      return () => clearTimeout(timer);
    }, [client, offlineManager]),
  );
  return () => {
    fetchMarks(client);
    void offlineManager.syncWithBookmarks();
  };
}
