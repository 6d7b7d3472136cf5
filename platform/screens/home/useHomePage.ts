import { useApolloClient } from '@apollo/client/react';
import { isNetworkRequestInFlight } from '@apollo/client/utilities';
import { useState } from 'react';
import { SortBy, SortOrder } from '@/platform/api/generated/schema';
import {
  HomePageDocument,
  type HomePageQuery,
  type HomePageQueryVariables,
  HomePageSocialMediaDocument,
  type HomePageSocialMediaQueryVariables,
  TrapdoorsDocument,
  useHomePageLazyQuery,
  useHomePageSocialMediaLazyQuery,
  useTrapdoorsLazyQuery,
} from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';

/** What a build's home screen shows, as the home queries want to know it */
export type HomeSections = Omit<HomePageQueryVariables, 'sorting'> & Pick<HomePageSocialMediaQueryVariables, 'fetchSocialMedia'>;

const SOCIAL_MEDIA_LIMIT = 7;

const sorting = {
  by: platformConfigStore.applicationType.isMonobrand ? SortBy.PromoteMono : SortBy.PromoteHome,
  dir: SortOrder.Desc,
};

const fresh = { fetchPolicy: 'network-only', errorPolicy: 'all' } as const;

export const isLessonsAvailable = (page?: Pick<HomePageQuery, 'lessonsInProgress' | 'lessonsNotStarted'>): boolean =>
  Boolean(page?.lessonsInProgress?.meta?.total || page?.lessonsNotStarted?.meta?.total);

const toVariables = ({ fetchSocialMedia, ...forPage }: HomeSections) => ({
  page: { ...forPage, sorting },
  socialMedia: { fetchSocialMedia, brandId: forPage.brandId, socialMediaLimit: SOCIAL_MEDIA_LIMIT },
});

/** The data of the home screen, asked for only by `refetchData` */
export function useHomePage(sections: HomeSections) {
  const client = useApolloClient();
  const [loadPage, page] = useHomePageLazyQuery({ ...fresh, onError: (error) => console.error('Home page request: ', error) });
  const [loadSocialMedia, socialMedia] = useHomePageSocialMediaLazyQuery(fresh);
  const [loadTrapdoors, trapdoors] = useTrapdoorsLazyQuery(fresh);

  /** Fails when there is no page to show, so that the frame around loads again once it can. */
  const refetchData = async ({ variables = sections }: { variables?: HomeSections } = {}): Promise<void> => {
    const asked = toVariables(variables);
    const [{ data, error }] = await Promise.all([
      loadPage({ variables: asked.page }),
      loadTrapdoors(),
      loadSocialMedia({ variables: asked.socialMedia }),
    ]);
    if (!data) throw error ?? new Error('The home page has no data');
  };

  const [known, setKnown] = useState<ReturnType<typeof readKnown>>();
  const readKnown = () => {
    const asked = toVariables(sections);
    return {
      page: client.readQuery({ query: HomePageDocument, variables: asked.page }),
      trapdoors: client.readQuery({ query: TrapdoorsDocument }),
      socialMedia: client.readQuery({ query: HomePageSocialMediaDocument, variables: asked.socialMedia }),
    };
  };
  /** Shows home as the device knows it until the answers come, and says whether it does. */
  const showKnown = (): boolean => {
    const device = readKnown();
    setKnown(device);
    return device.page !== null;
  };

  // What a failed refresh could not replace stays.
  const shown = page.data ?? page.previousData ?? known?.page ?? undefined;
  return {
    refetchData,
    showKnown,
    /** Also while the page is on show: its sections load anew with it. */
    loading: isNetworkRequestInFlight(page.networkStatus),
    trapdoorsLoading: trapdoors.loading,
    data: {
      banners: shown?.banners,
      brands: shown?.brands,
      trends: shown?.blog,
      products: shown?.products,
      videos: shown?.videos,
      brand: shown?.brand,
      trapdoors: (trapdoors.data ?? trapdoors.previousData ?? known?.trapdoors)?.trapdoors,
      socialMedia: (socialMedia.data ?? socialMedia.previousData ?? known?.socialMedia)?.socialMediaV2,
      lessons: isLessonsAvailable(shown),
    },
  };
}

export type HomePage = ReturnType<typeof useHomePage>;
