/*
 * Ends the filter page with one button. Ordinarily it saves the selection and goes back to the
 * list; with a collection chosen it opens a collection listing instead. The button's label and
 * whether it can be pressed follow the result count, the loading state and whether anything has
 * changed.
 */
import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import { useAnalyticsNavigationContext } from '@/platform/analytics/AnalyticsNavigationContext';
import { useAnalyticsFilterEvents } from '@/platform/analytics/filterEvents';
import { formatFilterData } from '@/platform/analytics/filterValues';
import { Button } from '@/platform/components/elementary/Button';
import { platformConfigStore } from '@/platform/config/store';
import { COLLECTIONS_FACET } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import type { AllRoutes, ListingParams } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { rootTestID, useFilterScreenContext } from './FilterScreenContext';

const { showCounter } = platformConfigStore.platformConstants['filter-screen']['form-footer'];

/** Applies the filters to the list, or opens the list of the chosen collection. */
export function FormFooter() {
  const { f, sourceF } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { activeTab } = useAnalyticsNavigationContext();
  const { sendAE_FilterUsed } = useAnalyticsFilterEvents();
  const {
    params,
    isCollection,
    facets,
    filterTags,
    facetsLoading,
    facetsError,
    hasChanges,
    disabled,
    resultCount,
    filters,
    selected,
    saveGlobalFacets,
  } = useFilterScreenContext();
  // The content shows the error and its retry, so there is nothing to apply. The hooks above still
  // run on every render.
  if (facetsError) return null;

  const show = () => {
    // A second press on a page that is closing would close the one below.
    if (!navigation.isFocused()) return;
    // Sent before the page closes and not awaited. Without tags or facets there is nothing to
    // report.
    if (filterTags.length > 0 && facets.length > 0) void sendAE_FilterUsed(formatFilterData(filterTags, facets, sourceF));
    const collections = facets.find(({ field }) => field === COLLECTIONS_FACET)?.items?.filter(({ active }) => active) ?? [];
    // On a collection's page the active collection is the page's own, so the filters are applied
    // to the list below as usual. Saving comes before going back, so that the list finds the new
    // selection.
    if (collections.length === 0 || isCollection) {
      saveGlobalFacets();
      navigation.goBack();
      return;
    }
    // This path never calls saveGlobalFacets; the selection travels in the parameters instead.
    // Chosen collections named 'A' and 'B' would give the title 'A, B'.
    const listing = {
      pageType: PageType.CollectionListing,
      facets: selected,
      // A search goes on within the collection.
      defaultFilters: filters,
      filter: { filterId: params.filterId, offset: OFFSET },
      hero: { title: collections.map(({ name }) => name).join(', '), titleColor: 'blackAbsolute' },
    } satisfies ListingParams;
    // The list that was to be filtered stays as it was, below the collection's. A link may have opened it above the tabs.
    if (navigation.getState().routes.at(-2)?.name !== routes.DASHBOARD) {
      // Replacing takes the filter page out of the stack, so going back from the collection leads
      // to what lay beneath it. A stack with no second-to-last route ends up here too.
      navigation.dispatch(StackActions.replace(routes.COLLECTION_LISTING, listing));
      return;
    }
    // Opens the listing inside the active tab. With pop, the navigator returns to the dashboard
    // already in the stack, which removes the filter page above it.
    const target = { screen: activeTab, params: { screen: routes.COLLECTION_LISTING, params: listing } };
    navigation.navigate(routes.DASHBOARD, target as object, { pop: true });
  };
  // A count of zero means nothing only once loading is over; until then the usual label stays and
  // the button is held back by disabled.
  const isNothing = resultCount === 0 && !facetsLoading;
  const label = showCounter ? f('common.filters.drawer.showResults', { count: resultCount }) : f('common.filters.showResults');
  return (
    <View style={styles.footer}>
      <Button
        label={isNothing ? f('common.filters.nothingFits') : label}
        disabled={disabled || !hasChanges || isNothing}
        onPress={show}
        style={styles.button}
        testID={`${rootTestID}-footer-show-button`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', paddingHorizontal: 24 },
  button: { minWidth: 210 },
});
