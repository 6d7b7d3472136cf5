import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { Form } from '@/platform/components/form/containers';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import { useLandingBackButton } from '@/platform/navigation/useLandingBackButton';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { LandingFooter } from './LandingFooter';
import { type LandingItem, type LandingPageType, landings, startViewMode } from './landings';
import { PrimaryHeader } from './PrimaryHeader';
import { SecondaryHeader } from './SecondaryHeader';

type Place = { viewMode: 'type' | 'brand'; index: number; isLast: boolean };

type Props<Item> = {
  pageType: LandingPageType;
  renderItem: (item: Item, place: Place) => ReactElement;
  /** Items shown in place of the categories */
  items?: readonly Item[] | null;
  testID: string;
};

const statusBarParams = { type: platformConfigStore.platformConstants['status-bar']?.wrapperType ?? 'white-gradient' } as const;

/** The entrance to one kind of content: a header, and a section for each of its categories */
export function LandingWrapper<Item extends LandingItem = LandingItem>({ pageType, renderItem, items, testID }: Props<Item>) {
  const { f } = useTranslations();
  const { showBack } = useLandingBackButton();
  const landing = landings[pageType];
  const { typeFacets, brandFacets, fetchFacets, loading } = landing.useLazyLandingFacets(true);
  const [viewMode, setViewMode] = useState(() => startViewMode(landing));
  const [isAsked, setAsked] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const load = async () => {
    setAsked(true);
    const { error } = await fetchFacets().catch((failure: unknown) => ({ error: failure }));
    setFailed(Boolean(error));
  };
  const loadFirst = useEffectEvent(() => void load());
  // The header comes first.
  useEffect(() => {
    const frame = requestAnimationFrame(() => loadFirst());
    return () => cancelAnimationFrame(frame);
  }, []);
  useInternetReachable(load);

  const categories = viewMode === 'brand' ? brandFacets : typeFacets;
  const shown = (items ?? categories ?? []) as readonly Item[];
  // Composed sections have no other order to choose.
  const hasFacets = !items && Boolean(typeFacets?.length || brandFacets?.length);
  const title = f<string>(landing.headerKey);
  const Header = landing.hasSecondaryHeader ? SecondaryHeader : PrimaryHeader;
  return (
    <Form.FlatList
      items={shown}
      keyExtractor={({ id }) => `${viewMode}-${id}`}
      renderItem={({ item, index }) => renderItem(item, { viewMode, index, isLast: index === shown.length - 1 })}
      flatListProps={{ windowSize: 13 }}
      renderHeader={() => (
        <Header pageType={pageType} hasFacets={hasFacets} viewMode={viewMode} onViewModeChange={setViewMode} testID={testID} />
      )}
      renderFooter={() => (pageType === 'ProductLanding' ? <LandingFooter testID={testID} /> : null)}
      renderFloatingHeader={() => <HeaderFloating title={title} showBack={showBack} testID={`${testID}-floating`} />}
      loading={(loading || !isAsked) && shown.length === 0}
      noContentComponent={
        hasFailed ? (
          <LoadFailure onRetry={() => void load()} testID={`${testID}-load-failure`} />
        ) : (
          <EmptyView title={f<string>(landing.emptyKey)} testID={testID} />
        )
      }
      statusBarParams={statusBarParams}
      testID={`${testID}-screen`}
    />
  );
}
