/*
 * Builds the press handler behind a section's button, which reports the press where the config
 * allows it and then navigates.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import { platformConfigStore } from '@/platform/config/store';
import { tabs } from '@/platform/constants/routes';

const { exploreAllAnalyticsEnabled } = platformConfigStore.platformConstants.analytics;

/** Opens the whole of what a section shows the beginning of. */
export function useExploreAll(route: string): () => void {
  // The loose param list lets a route name from the config compile, so the compiler does not check
  // that the route exists.
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
  return () => {
    if (exploreAllAnalyticsEnabled) {
      void sendAE_NavigationUsed(tabs.HOME, null, { navigation_type: 'exploreAll_button', navigation_subcategory: route });
    }
    navigation.navigate(route);
  };
}
