/*
 * Lists the entries of one section and opens the one that is pressed. The sublistingType of the
 * route picks a record from the sections table, which supplies the title, the query hook, the
 * target route and the way to build its parameters. The list and the opening handler read the same
 * table, so a new section needs a complete record there.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import { useDashboardAnalytics } from '@/platform/analytics/useUserAnalytics';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { FormStickyHeader } from '@/platform/components/form/FormStickyHeader';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { brandsRoutes, routes } from '@/platform/constants/routes';
import { SublistingType } from '@/platform/constants/screens';
import { useTranslations } from '@/platform/translations/useTranslations';
import { orThrow } from '@/platform/utils/orThrow';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { entriesOf, type Entry, sections } from './sections';

/** The entries of one section of the app: its brands or its topics */
export function SubListing() {
  const { params } = useRoute<RouteProp<AllRoutes, 'Leadership'>>();
  // useAnswer is a hook taken from the table. The type must stay the same while the screen is
  // mounted, or the order of hooks could change between renders.
  const { testID, title, useAnswer } = sections[params.sublistingType];
  const { f } = useTranslations();
  const { data, loading } = orThrow(useAnswer(), `${params.sublistingType} list: `);
  const open = useOpenEntry(params.sublistingType);
  useDashboardAnalytics();

  // Missing data counts as loading even when no request is running, so the empty array is not
  // passed off as a finished result.
  return (
    <Form.FlatList
      items={data ? entriesOf(data) : []}
      keyExtractor={({ uuid, id }) => uuid ?? id}
      renderItem={({ item, index }) => (
        <TouchableOpacity accessibilityRole="link" onPress={() => open(item)} style={styles.row} testID={`${testID}-${index}`}>
          <Text type="body" color="primaryBlack" testID={`${testID}-${index}-label`}>
            {item.name}
          </Text>
        </TouchableOpacity>
      )}
      loading={loading || !data}
      renderStickyHeader={() => <FormStickyHeader title={f<string>(title)} testID={`${testID}-header`} />}
      testID={testID}
    />
  );
}

export const SubListingScreen = withError(SubListing);

/**
 * Returns the press handler for entries of the given type. Its hooks run during render; the
 * handler itself only reports and navigates.
 */
function useOpenEntry(type: SublistingType) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
  const { tab, route, getParams } = sections[type];

  return (entry: Entry) => {
    // Brands alone are reported. The event is not awaited, so navigation goes on without it.
    if (type === SublistingType.Brands)
      void sendAE_NavigationUsed(brandsRoutes.BRAND_PAGE, { navigation_subcategory: entry.name, navigation_title: entry.name });
    const params = getParams(entry);
    // Without a tab the route is opened directly. The cast only satisfies the navigator's types;
    // at run time the route is whatever the table holds.
    if (!tab) return navigation.navigate(route as 'Leadership list', params);
    // Tab T and route R give { screen: T, params: { screen: R, params, pop: true } }. With pop,
    // both levels return to a matching screen that is already in the stack instead of adding
    // another on top.
    const page = { screen: tab, params: { screen: route, params, pop: true } };
    navigation.navigate(routes.DASHBOARD, page as object, { pop: true });
  };
}

const styles = StyleSheet.create({
  row: { minHeight: 56, justifyContent: 'center', paddingHorizontal: screenSized({ tablet: 48, default: 24 }), paddingVertical: 12 },
});
