import { useQuery } from '@apollo/client/react';
import { PageClientelingAssetsDocument } from '@/platform/api/operations';
import { CategorySection } from '@/platform/components/sections/CategorySection';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import type { ClientelingLandingFacetName } from './CategoryTabs';

const ASSETS_CARDS_LIMIT = 6;

type Props = {
  facetName: ClientelingLandingFacetName;
  sectionId: string;
  sectionName: string;
  sectionDescription: string;
  onExploreAllPress: (sectionId: string) => void;
  isLastItem: boolean;
  testID: string;
};

/** The first assets of a category */
export function ClientelingItem({ facetName, ...section }: Props) {
  const { data, previousData, loading, error, refetch } = useQuery(PageClientelingAssetsDocument, {
    variables: { page: { limit: ASSETS_CARDS_LIMIT }, facets: { [facetName]: [section.sectionId] } },
    fetchPolicy: 'network-only',
    errorPolicy: 'all',
  });
  useInternetReachable((wasOffline) => {
    if (wasOffline || error) refetch().catch((reason: unknown) => console.warn('A category stays as it was', reason));
  });
  const items = (data ?? previousData)?.nextPage?.items;
  return <CategorySection {...section} data={items} isLoading={loading} sliderType_AE="socialassetscategorysection" />;
}
