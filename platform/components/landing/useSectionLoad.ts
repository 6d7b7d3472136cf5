import { useInternetReachable } from '@/platform/utils/InternetContext';
import { useFocusedScreen } from '@/platform/utils/screenFocus';

/** Loads a section when it appears, each time that its screen comes back, and when the internet does. */
export function useSectionLoad(load: () => unknown, isLoading: boolean): void {
  const loadOnce = () => {
    if (!isLoading) void load();
  };
  const { isScreenFocused } = useFocusedScreen(loadOnce);
  useInternetReachable((wasOffline) => {
    if (wasOffline && isScreenFocused) loadOnce();
  });
}
