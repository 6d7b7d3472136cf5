import { usePageClientelingAssetsQuery } from '@/platform/api/operations';
import { SectionFailure } from '@/platform/components/landing/SectionFailure';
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
  const { data, loading, error, refetch } = usePageClientelingAssetsQuery({
    variables: { page: { limit: ASSETS_CARDS_LIMIT }, facets: { [facetName]: [section.sectionId] } },
    fetchPolicy: 'network-only',
  });
  useInternetReachable((wasOffline) => {
    if (wasOffline && !loading) refetch().catch((reason: unknown) => console.warn('A category stays as it was', reason));
  });
  if (error) return <SectionFailure title={section.sectionName} onRetry={refetch} testID={section.testID} />;
  return <CategorySection {...section} data={data?.nextPage?.items} isLoading={loading} sliderType_AE="socialassetscategorysection" />;
}
