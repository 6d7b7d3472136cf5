/*
 * Draws a landing as one list: a header chosen from the `landings` table, then a row for each
 * category or composed part, drawn by the caller's renderItem. The table's facets hook is lazy, so
 * the request waits for the first animation frame after mounting. Its lists, `loading` and `error`
 * then decide between rows, loading, failure and empty view. The view mode lives here and goes
 * down to the header, whose callback switches between the type and the brand list.
 */
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { Form } from '@/platform/components/form/containers';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import { useLandingBackButton } from '@/platform/navigation/useLandingBackButton';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useReloadAfterOutage } from '@/platform/utils/screenFocus';
import { LandingFooter } from './LandingFooter';
import { type LandingItem, type LandingPageType, type LandingViewMode, landings, startViewMode } from './landings';
import { PrimaryHeader } from './PrimaryHeader';
import { SecondaryHeader } from './SecondaryHeader';

/** What a section learns of its place */
export type LandingItemContext = { viewMode: LandingViewMode; isFirst: boolean; isLast: boolean };

type Props<Item> = {
  pageType: LandingPageType;
  renderItem: (info: { item: Item; index: number }, context: LandingItemContext) => ReactElement;
  /** Landing that the backend composed, whose parts take the place of the categories */
  customLandingData?: { paragraphs?: readonly Item[] | null };
  /**
   * Stem of the other test ids: 'videos' gives 'videos-screen', 'videos-floating' and
   * 'videos-load-failure'.
   */
  testID: string;
};

const statusBarParams = { type: platformConfigStore.platformConstants['status-bar']?.wrapperType ?? 'white-gradient' } as const;

/** The entrance to one kind of content: a header, and a section for each of its categories */
export function LandingWrapper<Item extends LandingItem = LandingItem>({ pageType, renderItem, customLandingData, testID }: Props<Item>) {
  const { f } = useTranslations();
  const { showBack } = useLandingBackButton();
  const landing = landings[pageType];
  // The hook comes from the table, so pageType must stay the same while mounted: another type
  // would run another hook in this place and break React's hook order.
  const { typeFacets, brandFacets, fetchFacets, loading, error } = landing.useLazyLandingFacets(true);
  const [viewMode, setViewMode] = useState(() => startViewMode(pageType));
  // Before the request starts, `loading` can be false with no rows yet. This flag makes that gap
  // count as loading, so the empty view does not flash.
  const [isAsked, setAsked] = useState(false);

  // An effect event sees the latest fetchFacets without being a dependency, so the effect below
  // runs on mounting and not again when the function changes.
  const loadFirst = useEffectEvent(() => {
    setAsked(true);
    void fetchFacets();
  });
  // The header comes first.
  useEffect(() => {
    const frame = requestAnimationFrame(() => loadFirst());
    return () => cancelAnimationFrame(frame);
  }, []);
  useReloadAfterOutage(fetchFacets, loading);

  const categories = viewMode === 'brand' ? brandFacets : typeFacets;
  const parts = customLandingData?.paragraphs;
  // An empty `paragraphs` array still replaces the categories; null or undefined falls back to
  // them. The cast is unchecked: renderItem must cope with plain categories too.
  const shown = (parts ?? categories ?? []) as readonly Item[];
  const title = f<string>(landing.headerKey);
  const Header = landing.hasSecondaryHeader ? SecondaryHeader : PrimaryHeader;
  // The view mode is part of the row key, so a category with the same id in both lists is mounted
  // anew on a switch. A reload with rows on screen does not bring back the loading state, since
  // that also needs an empty list.
  return (
    <Form.FlatList
      items={shown}
      keyExtractor={({ id }) => `${viewMode}-${id}`}
      renderItem={(info) => renderItem(info, { viewMode, isFirst: info.index === 0, isLast: info.index === shown.length - 1 })}
      flatListProps={{ windowSize: 13 }}
      renderHeader={() => (
        <Header
          pageType={pageType}
          hasFacets={Boolean(typeFacets?.length || brandFacets?.length)}
          // Composed parts have no other order to choose.
          showTabs={landing.showTabs && !parts}
          viewMode={viewMode}
          onViewModeChange={setViewMode}
          testID={testID}
        />
      )}
      renderFooter={() => (pageType === 'ProductLanding' ? <LandingFooter testID={testID} /> : null)}
      renderFloatingHeader={() => <HeaderFloating title={title} showBack={showBack} testID={`${testID}-floating`} />}
      loading={(loading || !isAsked) && shown.length === 0}
      noContentComponent={
        error ? (
          <LoadFailure onRetry={fetchFacets} testID={`${testID}-load-failure`} />
        ) : (
          <EmptyView title={f<string>(landing.emptyKey)} testID={testID} />
        )
      }
      statusBarParams={statusBarParams}
      testID={`${testID}-screen`}
    />
  );
}
