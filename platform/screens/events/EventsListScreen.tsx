/*
 * Lists events in sections by day, under a hero with categories and filter buttons. The route's
 * topics start the query through init, and the items that come back are grouped into rows of
 * cards. The same filters object is handed to the context around the form, so the header's
 * controls and the list work on one state. Registrations go the other way: loaded items are
 * reported to hearRegistrations while the screen is focused, and a change in the subscribed state
 * made elsewhere leads to a refetch of what is shown.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { PageType } from '@/platform/api/generated/schema';
import type { EventItemFragment } from '@/platform/api/operations';
import { Separator } from '@/platform/components/elementary/Separator';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { useRefreshBar } from '@/platform/components/form/useRefreshBar';
import { HeaderFilter } from '@/platform/components/headers/HeaderFilter';
import { Categories } from '@/platform/components/listing/Categories';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { FilterButtonsSection } from '@/platform/components/listing/FilterButtonsSection';
import { ListingFooter } from '@/platform/components/listing/ListingFooter';
import { ListingHeaderHero } from '@/platform/components/listing/ListingHeaderHero';
import { useHeroHeight } from '@/platform/components/listing/useHeroHeight';
import { platformConfigStore } from '@/platform/config/store';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { BFF_FACET, FilterId } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { homeRoutes } from '@/platform/constants/routes';
import { hearRegistrations, useEventsSubscribed } from '@/platform/events/eventsSubscribed';
import { FiltersContextProvider } from '@/platform/filters/FiltersContext';
import { useFilters } from '@/platform/filters/useFilters';
import { useTranslations } from '@/platform/translations/useTranslations';
import { getAllTimePeriod } from '@/platform/utils/dates/periods';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { useListingConfigs } from '@/platform/utils/responsive/useListingConfigs';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { EventListItem } from './EventListItem';
import { EventsSectionHeader } from './EventsSectionHeader';
import { groupByDate } from './groupByDate';

const { title: titleKey, showSectionSeparator } = platformConfigStore.platformConstants['events-list'];
/**
 * Small screens take the configured hero font, or heading-s where the configuration has none.
 * Others have heading-m regardless of the configuration.
 */
const titleType = screenSized<TextStyleKey>({
  small: platformConfigStore.platformFonts['hero-image']?.titleFontType ?? 'heading-s',
  default: 'heading-m',
});
const look = platformConfigStore.platformStyles['events-list'];
const testID = 'events';
/**
 * The window height from which the day headers stick. At exactly 480 they still do.
 */
const LOW_WINDOW = 480;

/** Whether a line follows a row: on phones between all rows, on tablets between days */
const isSeparated = (isLastRow: boolean, isLastDay: boolean) => (IS_TABLET_SCREEN ? isLastRow && !isLastDay : !isLastRow || !isLastDay);

/** The events, day by day: what is to come, the user's own, and the recordings of others */
function EventsList() {
  const { f } = useTranslations();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<AllRoutes, typeof homeRoutes.EVENTS>>();
  const filters = useFilters<EventItemFragment>({ filterId: FilterId.EventCategories, itemsPerPage: OFFSET });
  // Pulling to refresh goes through refetchData, while a changed card and a return to the list go
  // through refetchShown.
  const { items, dataLoading, facetsData, init, refetchData, refetchShown, updateCategory } = filters;

  const { topic, timestamp } = params ?? {};
  // The joined text stands in for the array in the effect's dependencies. A new array with the
  // same topics, such as ['a', 'b'], gives 'a,b' again and doesn't restart the list.
  const topics = topic?.join();
  // As an effect event, this reads the latest topic and init without making them dependencies.
  // Without a topic, init gets undefined as its second argument and only the period for all time
  // applies.
  const begin = useEffectEvent(() => init(getAllTimePeriod(), topic && { topic }));
  // Runs on mount, even without params, and again when the topics or the timestamp change. A new
  // timestamp thus restarts the list for the same topics.
  useEffect(() => begin(), [topics, timestamp]);
  // An answer that comes late may be from before a registration on the page in front.
  useEffect(() => void (navigation.isFocused() && hearRegistrations(items)), [items, navigation]);
  // Animates the layout change that comes with the start or the end of loading.
  useEffect(() => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut), [dataLoading]);

  // An event's own page may have changed what is registered.
  const { subscribed } = useEventsSubscribed();
  // Begins with the value of the first render, so the first comparison finds no difference and the
  // list isn't loaded twice. It is a ref because storing the value must not cause a render.
  const left = useRef(subscribed);
  useFocusedScreen(
    () => left.current !== subscribed && refetchShown(),
    () => (left.current = subscribed),
  );

  // Until the facets have arrived there are no tabs. Then tab is undefined, and both flags derived
  // from the tabs are false.
  const tabs = facetsData.find(({ field }) => field === BFF_FACET)?.items ?? [];
  const [tab] = tabs;
  // Holds when 'recorded' is the sole tab and not yet chosen. Once it is active this turns false,
  // so the effect that chooses it doesn't go round in circles.
  const isRecordedOnly = tabs.length === 1 && tab?.id === 'recorded' && !tab.active;
  const showRecorded = useEffectEvent(() => updateCategory('recorded'));
  useEffect(() => {
    if (isRecordedOnly) showRecorded();
  }, [isRecordedOnly]);

  const heroHeight = useHeroHeight();
  // The hook renders the list again when the window changes, so turning a phone on its side can
  // switch sticky headers off, and turning it back switches them on.
  const { height } = useWindowDimensions();
  const { numColumns } = useListingConfigs();
  const refreshBarParams = useRefreshBar(dataLoading, refetchData);
  // Passed to the cards, which show the chip of an archived event only in this tab.
  const isMyEventsTab = tabs.some(({ id, active }) => id === 'registered' && active);
  // Each item of the list is a row of events, not a single one. A row has at least one event,
  // which is why the key can be taken from its first. The index of a section is compared with the
  // number of sections to find the last day.
  const sections = groupByDate(items, numColumns);
  return (
    <AnalyticsContextProvider>
      <FiltersContextProvider data={filters}>
        <Form.SectionList
          data={sections}
          keyExtractor={([first]) => first!.id}
          renderSectionHeader={({ section }) => <EventsSectionHeader title={section.title} />}
          renderItem={({ item: row, index, section }) => (
            <>
              <View style={styles.row}>
                {row.map((event) => (
                  <EventListItem
                    key={event.id}
                    item={event}
                    onRefetch={refetchShown}
                    isMyEventsTab={isMyEventsTab}
                    testID={`${testID}-card-${event.id}`}
                  />
                ))}
              </View>
              {showSectionSeparator && isSeparated(index === section.data.length - 1, section.index === sections.length - 1) && (
                <Separator />
              )}
            </>
          )}
          sectionListProps={{
            // In a low window the bars alone leave hardly any room for the events.
            stickySectionHeadersEnabled: height >= LOW_WINDOW,
            contentContainerStyle: look.contentContainerStyle,
          }}
          renderHeader={() => (
            <FormHeader
              hideBlackMaskOutside
              renderHeaderContent={() => (
                <>
                  <ListingHeaderHero
                    hero={{ pageType: PageType.EventListing, title: f(titleKey), titleType }}
                    heroHeight={heroHeight}
                    testID={testID}
                  >
                    <View style={styles.categories}>
                      <Categories aeMode="all" testID={`${testID}-category-`} />
                    </View>
                  </ListingHeaderHero>
                  <FilterButtonsSection alwaysShow showPeriod testID={testID} />
                </>
              )}
              testID={testID}
            />
          )}
          renderFooter={() => (
            <ListingFooter noContentComponent={<EmptyView title={f('pages.events.notFound')} testID={testID} />} testID={testID} />
          )}
          renderFloatingHeader={() => (
            <HeaderFilter
              title={f(titleKey)}
              onBackPress={() => navigation.goBack()}
              showSort={false}
              showPeriod
              testID={`${testID}-floating`}
            />
          )}
          floatingHeaderThreshold={heroHeight}
          refreshBarParams={refreshBarParams}
          handleRefreshData={refetchData}
          statusBarParams={{ type: 'white-gradient' }}
          testID={`${testID}-screen`}
        />
      </FiltersContextProvider>
    </AnalyticsContextProvider>
  );
}

export const EventsListScreen = withError(EventsList);

/**
 * The categories are out of the flow, so they add no height of their own. On tablets the row's 24
 * and the card's margin of 24 make 48, and on phones the margin alone gives 24, the same insets as
 * in the day header.
 */
const styles = StyleSheet.create({
  categories: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  row: { flexDirection: 'row', paddingHorizontal: IS_TABLET_SCREEN ? 24 : 0 },
});
