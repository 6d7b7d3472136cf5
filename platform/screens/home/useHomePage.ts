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

/** The data of the home screen, asked for only by `refetchData` */
export function useHomePage(sections: HomeSections) {
  const [loadPage, page] = useHomePageLazyQuery({ ...fresh, onError: (error) => console.error('Home page request: ', error) });
  const [loadSocialMedia, socialMedia] = useHomePageSocialMediaLazyQuery(fresh);
  const [loadTrapdoors, trapdoors] = useTrapdoorsLazyQuery(fresh);

  /** Fails when there is no page to show, so that the frame around loads again once it can. */
  const refetchData = async ({ variables = sections }: { variables?: HomeSections } = {}): Promise<void> => {
    const { fetchSocialMedia, ...forPage } = variables;
    const { brandId } = forPage;
    const [{ data, error }] = await Promise.all([
      loadPage({ variables: { ...forPage, sorting } }),
      loadTrapdoors(),
      loadSocialMedia({ variables: { fetchSocialMedia, brandId, socialMediaLimit: SOCIAL_MEDIA_LIMIT } }),
    ]);
    if (!data) throw error ?? new Error('The home page has no data');
  };

  // What a failed refresh could not replace stays.
  const shown = page.data ?? page.previousData;
  return {
    refetchData,
    loading: page.loading,
    trapdoorsLoading: trapdoors.loading,
    data: {
      banners: shown?.banners,
      brands: shown?.brands,
      trends: shown?.blog,
      products: shown?.products,
      videos: shown?.videos,
      brand: shown?.brand,
      trapdoors: (trapdoors.data ?? trapdoors.previousData)?.trapdoors,
      socialMedia: (socialMedia.data ?? socialMedia.previousData)?.socialMediaV2,
      lessons: isLessonsAvailable(shown),
    },
  };
}

export type HomePage = ReturnType<typeof useHomePage>;
