import type { NetworkStatus } from '@apollo/client';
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

type Counts = Pick<HomePageQuery, 'lessonsInProgress' | 'lessonsNotStarted'>;

/** Lessons that could not be counted may be there. */
export const isLessonsAvailable = (page?: Counts): boolean =>
  page !== undefined &&
  [page.lessonsInProgress, page.lessonsNotStarted].some((lessons) => lessons === undefined || Boolean(lessons?.meta?.total));

const toVariables = ({ fetchSocialMedia, ...forPage }: HomeSections) => ({
  page: { ...forPage, sorting },
  socialMedia: { fetchSocialMedia, brandId: forPage.brandId, socialMediaLimit: SOCIAL_MEDIA_LIMIT },
});

/** The data of the home screen, asked for only by `refetchData` */
export function useHomePage(sections: HomeSections) {
  const client = useApolloClient();
  const [loadPage, page] = useHomePageLazyQuery({ onError: (error) => console.error('Home page request: ', error) });
  const [loadSocialMedia, socialMedia] = useHomePageSocialMediaLazyQuery();
  const [loadTrapdoors, trapdoors] = useTrapdoorsLazyQuery();

  /** Fails where the page itself does: what accompanies it says so in its own place. */
  const refetchData = async ({ variables = sections }: { variables?: HomeSections } = {}): Promise<void> => {
    const asked = toVariables(variables);
    const answer = loadPage({ variables: asked.page });
    await Promise.allSettled([answer, loadTrapdoors(), loadSocialMedia({ variables: asked.socialMedia })]);
    await answer;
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

  const shown = page.data ?? known?.page ?? undefined;
  const data = {
    banners: shown?.banners,
    brands: shown?.brands,
    trends: shown?.blog,
    products: shown?.products,
    videos: shown?.videos,
    brand: shown?.brand,
    trapdoors: (trapdoors.data ?? known?.trapdoors)?.trapdoors,
    socialMedia: (socialMedia.data ?? known?.socialMedia)?.socialMediaV2,
    lessons: isLessonsAvailable(shown),
  };
  const accompanying: Partial<Record<keyof typeof data, Request>> = { trapdoors, socialMedia };
  return {
    refetchData,
    showKnown,
    /** Also while the page is on show: its sections load anew with it. */
    loading: isNetworkRequestInFlight(page.networkStatus),
    trapdoorsLoading: trapdoors.loading && !data.trapdoors,
    data,
    /** What is asked again for a part that has not come. Where the page itself is missing, the frame around says so. */
    getRequest: (part: keyof typeof data): Request | undefined => shown && (accompanying[part] ?? page),
  };
}

type Request = { networkStatus: NetworkStatus; refetch: () => Promise<unknown> };

export type HomePage = ReturnType<typeof useHomePage>;
