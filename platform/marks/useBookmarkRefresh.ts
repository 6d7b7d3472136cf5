import { useApolloClient } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { fetchUserBookmarks } from './bookmarks';

/** Brings the copies on the device in line with the bookmarks whenever the screen is entered, and gives the way to load both anew. */
export function useBookmarkRefresh(): () => void {
  const client = useApolloClient();
  const { offlineManager } = useOfflineContext();
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => void offlineManager.syncWithBookmarks());
      return () => clearTimeout(timer);
    }, [offlineManager]),
  );
  return () => {
    fetchUserBookmarks(client).catch((error: unknown) => console.warn('The bookmarks are not loaded', error));
    void offlineManager.syncWithBookmarks();
  };
}
