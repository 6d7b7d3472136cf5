import { useReloadAfterOutage } from '@/platform/utils/InternetContext';
import { useFocusedScreen } from '@/platform/utils/screenFocus';

/** Loads a section when it appears, each time that its screen comes back, and when the internet does. */
export function useSectionLoad(load: () => unknown, isLoading: boolean): void {
  useFocusedScreen(() => {
    if (!isLoading) void load();
  });
  useReloadAfterOutage(load, isLoading);
}
