/*
 * Loads a short row of assets for one category and hands it to CategorySection. Each mounted item
 * runs its own query, and the props that the query does not use up pass straight through.
 */
import { usePageClientelingAssetsQuery } from '@/platform/api/operations';
import { withPartError } from '@/platform/components/errors/ErrorBoundary';
import { CategorySection } from '@/platform/components/sections/CategorySection';
import { orThrow } from '@/platform/utils/orThrow';
import { useReloadAfterOutage } from '@/platform/utils/screenFocus';
import type { ClientelingLandingFacetName } from './CategoryTabs';

const ASSETS_CARDS_LIMIT = 6;

type Props = {
  facetName: ClientelingLandingFacetName;
  sectionId: string;
  title: string;
  sectionDescription: string;
  onExploreAllPress: (sectionId: string) => void;
  isLastItem: boolean;
  testID: string;
};

/** The first assets of a category */
function Assets({ facetName, title, ...section }: Props) {
  // The facet name becomes the key of the filter: productCategory with section 7 gives {
  // productCategory: ['7'] }. With network-only, each mount asks the server even if the cache has
  // an answer.
  const answer = usePageClientelingAssetsQuery({
    variables: { page: { limit: ASSETS_CARDS_LIMIT }, facets: { [facetName]: [section.sectionId] } },
    fetchPolicy: 'network-only',
  });
  const { data, loading, refetch } = orThrow(answer);
  useReloadAfterOutage(refetch, loading);
  return (
    <CategorySection
      {...section}
      sectionName={title}
      data={data?.nextPage?.items}
      isLoading={loading}
      sliderType_AE="socialassetscategorysection"
    />
  );
}

export const ClientelingItem = withPartError(Assets);
