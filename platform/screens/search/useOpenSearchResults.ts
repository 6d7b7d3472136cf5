import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { sendAnalyticsEvent } from '@/platform/analytics/sender';
import { routes, searchRoutes, tabs } from '@/platform/constants/routes';
import { safeQuery } from '@/platform/utils/text';
import { useThrottledCall } from '@/platform/utils/useThrottledCall';

/** Gives the function that runs a search, with the text as it was typed where there was any. */
export function useOpenSearchResults() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return useThrottledCall((term: string, originalQuery?: string) => {
    void sendAnalyticsEvent('search_used', { search_term: term });
    const results = { screen: searchRoutes.SEARCH_RESULTS, params: { query: safeQuery(term), originalQuery }, pop: true };
    navigation.navigate(routes.DASHBOARD, { screen: tabs.SEARCH_RESULTS, params: results }, { pop: true });
  });
}
