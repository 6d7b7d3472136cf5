import { useEffect, useRef, useState } from 'react';
import { Platform, ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { useAE_ScreenViewedListing } from '@/platform/analytics/screenViews';
import { withCategoryButtonAnalyticsContext, withCategoryFilterAnalyticsContext } from '@/platform/analytics/wrappers/listingControls';
import { CategoryButton } from '@/platform/components/sections/CategoryButton';
import { platformConfigStore } from '@/platform/config/store';
import { COLLECTIONS_FACET, FilterId } from '@/platform/constants/filters';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { getKindOfFacet } from '@/platform/filters/kindFacets';
import { useFiltersContext } from '@/platform/filters/FiltersContext';
import { listings } from '@/platform/filters/listings';
import { type Category, useCategories } from '@/platform/filters/useCategories';
import { useIsOfflineActive } from '@/platform/offline/offlineActive';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { capitalizeFirst } from '@/platform/utils/text';

type AnalyticsMode = 'all' | 'filter';

type Props = {
  /** Category that `isReset` leads back to */
  initialCategory?: string;
  isReset?: boolean;
  allOptionIntlId?: MessageKey;
  hideCounter?: boolean;
  aeMode?: AnalyticsMode;
  rootStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

const { filter, analytics } = platformConfigStore.platformConstants;
const { inPersonEventsTranslationKey, virtualEventsTranslationKey } = filter.categories.facetsLabels ?? {};
const eventLabels = { live: inPersonEventsTranslationKey, virtual: virtualEventsTranslationKey };
const reportsCollection = 'screen_collection' in analytics.blankScreenParams;

function getKindLabel(facetName: string): string | undefined {
  const kind = getKindOfFacet(facetName);
  return kind && ((kind.event && eventLabels[kind.event]) ?? kind.groupTitle);
}

const FilterCategoryButton = withCategoryFilterAnalyticsContext(CategoryButton);

/** The selected one counts as a screen of its own. */
export const CategoryButton_ScreenAE = withCategoryButtonAnalyticsContext(CategoryButton);
const ListingCategoryButton = withCategoryFilterAnalyticsContext(CategoryButton_ScreenAE);

const categoryComponents = { all: ListingCategoryButton, filter: FilterCategoryButton, none: CategoryButton };

/** The chip that reports what the mode asks for */
export const getCategoryComponent = (mode?: AnalyticsMode) => categoryComponents[mode ?? 'none'];

function useCategoryLabel() {
  const { f, translateIfPossible } = useTranslations();
  return ({ name, translationKey }: Category) => {
    const word = name ?? '';
    const own = translationKey && translateIfPossible(translationKey);
    if (own && own !== translationKey) return own;
    const translated = (key: string) => {
      const text = f(key);
      return text === key ? undefined : text;
    };
    return translated(getKindLabel(word) ?? word) ?? translated(`pages.event.types.${word}`) ?? capitalizeFirst(word);
  };
}

/** The row of chips that switches the list around between its categories */
export function Categories({
  initialCategory,
  isReset,
  allOptionIntlId = 'pages.productsList.filters.categories.all',
  hideCounter,
  aeMode,
  rootStyles,
  containerStyles,
  testID = '',
}: Props) {
  const { filterId, facets, facetsLoading } = useFiltersContext();
  const { categories, selected, update } = useCategories(initialCategory, allOptionIntlId, isReset);
  const { isInternetReachable } = useInternetContext();
  const { isOfflineAvailable } = listings[filterId];
  // Otherwise the device keeps nothing, and a choice would leave none of what is on show.
  const isKeptHere = useIsOfflineActive() && isOfflineAvailable;
  const { sourceF } = useTranslations();
  const labelOf = useCategoryLabel();
  const getSourceName = (category: Category) => sourceF(category.name) || capitalizeFirst(category.sourceName);
  const current = aeMode === 'all' && categories?.find(({ id }) => id === selected);
  useListingReport(aeMode === 'all' && !facetsLoading && categories?.length === 0, facets, current && getSourceName(current));

  if (!categories?.length) return null;
  const CategoryComponent = getCategoryComponent(aeMode);
  const disabled = facetsLoading || !((isInternetReachable ?? isOfflineAvailable) || isKeptHere);
  // A search without results has no categories that would lead back.
  const isDeadEnd = ({ id, count }: Category) => filterId === FilterId.Search && count === 0 && id !== selected;
  return (
    <ChipRow active={categories.findIndex(({ id }) => id === selected)} rootStyles={rootStyles} containerStyles={containerStyles}>
      {categories.map((category, index) => (
        <CategoryComponent
          key={category.id}
          label={labelOf(category)}
          count={hideCounter ? undefined : (category.count ?? undefined)}
          disabled={disabled || isDeadEnd(category)}
          isSelected={category.id === selected}
          onPress={() => update(category.id)}
          {...(aeMode && { analyticsParams: { sourceName: getSourceName(category) } })}
          testID={`${testID}${index}-item`}
        />
      ))}
    </ChipRow>
  );
}

type Facets = ReturnType<typeof useFiltersContext>['facets'];

/** Tells the analytics of the collection on show, and of the view of a list that has no categories. */
function useListingReport(isReady: boolean, facets: Facets, category?: string | null | false) {
  const { updateScreenParams } = useAnalyticsContext();
  const active = facets.find(({ field }) => field === COLLECTIONS_FACET)?.items?.find((item) => item.active);
  const collection = reportsCollection ? active?.name || EmptyValue_AE : undefined;
  useEffect(() => {
    // This takes the place of what the selected chip has just told.
    if (collection) updateScreenParams({ screen_collection: collection, ...(category && { screen_subtype: category }) });
  }, [collection, category, updateScreenParams]);
  useAE_ScreenViewedListing(collection ? { screen_collection: collection } : {}, isReady);
}

type RowProps = Pick<Props, 'rootStyles' | 'containerStyles'> & { active: number; children: React.ReactNode[] };

/** Keeps the active chip in view. */
function ChipRow({ active, rootStyles, containerStyles, children }: RowProps) {
  const row = useRef<ScrollViewInstance>(null);
  const [chips, setChips] = useState<Partial<Record<number, Span>>>({});
  const [rowWidth, setRowWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const chip = chips[active];
  const offset = chip && toOffset(chip, rowWidth, contentWidth);
  useEffect(() => {
    if (offset !== undefined) row.current?.scrollTo({ x: offset, animated: true });
  }, [offset]);

  return (
    <ScrollView
      ref={row}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
      onContentSizeChange={setContentWidth}
      style={[styles.row, rootStyles]}
      contentContainerStyle={[styles.chips, containerStyles]}
    >
      {children.map((child, index) => (
        <View key={index} onLayout={({ nativeEvent }) => setChips((known) => ({ ...known, [index]: nativeEvent.layout }))}>
          {child}
        </View>
      ))}
    </ScrollView>
  );
}

type Span = { x: number; width: number };

/** Brings a chip to where the row begins. Read from right to left, browsers count offsets below zero. */
function toOffset({ x, width }: Span, rowWidth: number, contentWidth: number): number {
  if (!isRightToLeft()) return Math.max(0, x - EDGE);
  const end = x + width + EDGE;
  return Platform.OS === 'web' ? Math.min(0, end - contentWidth) : Math.max(0, end - rowWidth);
}

/** Where the lists below begin */
const EDGE = IS_TABLET_SCREEN ? 48 : 24;
export const CATEGORIES_HEIGHT = 96;

const styles = StyleSheet.create({
  row: { flexGrow: 0, height: CATEGORIES_HEIGHT },
  chips: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: EDGE },
});
