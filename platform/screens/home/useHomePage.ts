import type { NetworkStatus } from '@apollo/client';
import { isNetworkRequestInFlight } from '@apollo/client/utilities';
import { SortBy, SortOrder } from '@/platform/api/generated/schema';
import {
  type HomePageQuery,
  type HomePageQueryVariables,
  type HomePageSocialMediaQueryVariables,
  useHomePageLazyQuery,
  useHomePageSocialMediaLazyQuery,
  useTrapdoorsLazyQuery,
} from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { within } from '@/platform/utils/within';

/** What a build's home screen shows, as the home queries want to know it */
export type HomeSections = Omit<HomePageQueryVariables, 'sorting'> & Pick<HomePageSocialMediaQueryVariables, 'fetchSocialMedia'>;

const SOCIAL_MEDIA_LIMIT = 7;

/** Milliseconds that the page waits for what accompanies it */
const PATIENCE = 3000;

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
  const [loadPage, page] = useHomePageLazyQuery({ onError: (error) => console.error('Home page request: ', error) });
  const [loadSocialMedia, socialMedia] = useHomePageSocialMediaLazyQuery();
  const [loadTrapdoors, trapdoors] = useTrapdoorsLazyQuery();

  /** Fails where the page itself does: what accompanies it says so in its own place, and isn't waited for when it keeps silent. */
  const refetchData = async ({ variables = sections }: { variables?: HomeSections } = {}): Promise<void> => {
    const asked = toVariables(variables);
    const answer = loadPage({ variables: asked.page });
    const others = [loadTrapdoors(), loadSocialMedia({ variables: asked.socialMedia })];
    await Promise.allSettled([answer, within(PATIENCE, Promise.allSettled(others))]);
    await answer;
  };

  const data = {
    banners: page.data?.banners,
    brands: page.data?.brands,
    trends: page.data?.blog,
    products: page.data?.products,
    videos: page.data?.videos,
    brand: page.data?.brand,
    trapdoors: trapdoors.data?.trapdoors,
    socialMedia: socialMedia.data?.socialMediaV2,
    lessons: isLessonsAvailable(page.data),
  };
  const accompanying: Partial<Record<keyof typeof data, Request>> = { trapdoors, socialMedia };
  return {
    refetchData,
    /** Also while the page is on show: its sections load anew with it. */
    loading: isNetworkRequestInFlight(page.networkStatus),
    trapdoorsLoading: trapdoors.loading && !data.trapdoors,
    data,
    /** What is asked again for a part that has not come. Where the page itself is missing, the frame around says so. */
    getRequest: (part: keyof typeof data): Request | undefined => page.data && (accompanying[part] ?? page),
  };
}

type Request = { networkStatus: NetworkStatus; refetch: () => Promise<unknown> };

export type HomePage = ReturnType<typeof useHomePage>;
