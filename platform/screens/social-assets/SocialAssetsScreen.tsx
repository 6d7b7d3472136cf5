/*
 * Lists the asset categories of the landing page, grouped by the facet chosen in CategoryTabs.
 * ListPage calls loadData at the start and on refresh, and the tabs ask for a load through the
 * list context. The answer supplies the rows, and each ClientelingItem then queries its own
 * assets. The wanted facet and the shown facet are kept apart, because they differ while a load is
 * running.
 */
import { useApolloClient } from '@apollo/client/react';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { PageType } from '@/platform/api/generated/schema';
import { ClientelingLandingSectionDocument } from '@/platform/api/operations';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { SearchButton } from '@/platform/components/headers/SearchButton';
import { HeroImageTitle } from '@/platform/components/heroes/HeroImageTitle';
import { ListPage } from '@/platform/components/page/ListPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { FilterId } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import { moreRoutes, tabs } from '@/platform/constants/routes';
import { openInTab } from '@/platform/navigation/openPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { CategoryTabs, type ClientelingLandingFacetName } from './CategoryTabs';
import { ClientelingItem } from './ClientelingItem';

const testID = 'clienteling-assets';
const { clienteling, 'screen-headers': headers } = platformConfigStore.platformConstants;
const titleKey = clienteling?.title ?? 'pages.socialAssets.title';

/** Ready-made material to share, by theme or by product */
function SocialAssets() {
  const client = useApolloClient();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { f, synonymsF } = useTranslations();
  // A ref, so that loadData sees a new choice at once and a refresh without an argument repeats
  // the last one.
  const wanted = useRef<ClientelingLandingFacetName>('clientelingCategory');
  // Describes the list that was last loaded. It changes only after an answer, so while a request
  // runs the old rows keep the facet to which their ids belong.
  const [shown, setShown] = useState<{ facet: ClientelingLandingFacetName; count: number }>({ facet: 'clientelingCategory', count: 0 });
  useFocusedAE_ScreenViewed();

  async function loadData(facet?: unknown) {
    if (facet) wanted.current = facet as ClientelingLandingFacetName;
    // Held in a constant because another press may change the ref during the await; the facet
    // stored below then still matches the items picked.
    const current = wanted.current;
    // The query takes no facet, and the grouping is picked from its answer afterwards. With
    // no-cache the result is neither read from the Apollo cache nor written to it.
    const { data } = await client.query({ query: ClientelingLandingSectionDocument, fetchPolicy: 'no-cache' });
    const sections = data?.clientelingLandingSections;
    // A grouping that is undefined counts as an error, while null passes and becomes an empty list
    // with the empty-state label.
    if (sections && sections[current] === undefined) throw new Error('The backend gives no categories');
    const items = sections?.[current] ?? [];
    // The count lets renderItem find the last row: with 5 items it is the one at index 4.
    setShown({ facet: current, count: items.length });
    return { items, hasNextPage: false };
  }

  // The id goes into both the filter and the facets. The facet comes from shown and not from
  // wanted, since the pressed row belongs to the list on screen.
  const exploreAll = (id: string) =>
    openInTab(navigation, tabs.MORE_TAB, {
      route: moreRoutes.SOCIAL_ASSETS_LIST,
      params: {
        pageType: PageType.ClientelingListing,
        filter: { categoryId: id, filterId: FilterId.ClientelingAssets, offset: OFFSET },
        facets: { [shown.facet]: [id] },
      },
    });
  return (
    <ListPage
      headerType="title-action-header"
      headerThemeType="primary"
      headerBackButton
      headerTitle={titleKey}
      heroImageTitle={titleKey}
      headerAction={<SearchButton color={headers.primary.headerTextColor} testID={`${testID}-action`} />}
      heroImageComponent={
        <HeroImageTitle pageType={PageType.ClientelingLanding} heroImageTitle={titleKey} testID={testID}>
          <CategoryTabs testID={testID} />
        </HeroImageTitle>
      }
      screenBackgroundColor={colors.primaryWhite}
      enableRefresh
      onInit={loadData}
      onRefresh={loadData}
      emptyStateLabel={f('pages.clienteling.noData')}
      renderItem={({ item, index }) => (
        <ClientelingItem
          facetName={shown.facet}
          sectionId={item.id}
          title={synonymsF(item.translationKey, item.name) ?? ''}
          sectionDescription={item.description ?? ''}
          onExploreAllPress={exploreAll}
          isLastItem={index === shown.count - 1}
          testID={testID}
        />
      )}
      testID={testID}
    />
  );
}

export const SocialAssetsScreen = withError(SocialAssets);
