import { PageType } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { FilterItems, type SelectedFacets } from '@/platform/constants/filters';
import { lessonsRoutes, moreRoutes, type RouteName } from '@/platform/constants/routes';
import { useLazyProductCategories, useLazyProductLanding } from '@/platform/content/productFacets';
import { useLazyLessonsFacets } from '@/platform/content/useLazyLessonsFacets';
import { useLazyResourcesFacets } from '@/platform/content/useLazyResourcesFacets';
import { useLazyVideosFacets } from '@/platform/content/videos';
import type { MessageKey } from '@/platform/translations/messages';

const { platformConstants, applicationType } = platformConfigStore;
const { isMonobrand, isZaqBrand } = applicationType;
const tile = 'pages.lessonsLanding.sections.topFilters.card';
const resourceTile = 'pages.resourcesLanding.sections.topFilters.card';

/** The sentence under a landing's picture that leads to a list */
export type LookingFor = {
  titleKey: MessageKey;
  anyTypeName: MessageKey;
  typeFacetName: string;
  anyBrandName?: MessageKey;
  sort_location_AE: 'lessons' | 'resources' | 'video';
  listPageType: PageType;
  redirectTo: RouteName;
};

/** A category, or a part of a landing that the backend composed */
export type LandingItem = { id: string; name?: string | null; translationKey?: string | null; description?: string | null };

export type FacetsSource = (isSticky?: boolean) => {
  typeFacets?: readonly LandingItem[];
  brandFacets?: readonly LandingItem[];
  fetchFacets(options?: { variables: { facets: SelectedFacets } }): Promise<unknown>;
  loading: boolean;
  error?: unknown;
};

type Landing = {
  headerKey: MessageKey;
  emptyKey: MessageKey;
  /** Loads the categories, each of which gets a section. */
  useLazyLandingFacets: FacetsSource;
  /** Whether people choose between sections by brand and by type */
  showTabs?: boolean;
  /** Whether the header is a picture with nothing but a button */
  hasSecondaryHeader?: boolean;
  viewAllKey?: MessageKey;
  lookingTile?: LookingFor;
};

export type LandingPageType = 'LessonLanding' | 'ProductLanding' | 'ResourceLanding' | 'VideoLanding';

export const landings: Record<LandingPageType, Landing> = {
  [PageType.LessonLanding]: {
    headerKey: 'pages.lessonsLanding.title',
    emptyKey: 'pages.lessons.noData',
    useLazyLandingFacets: useLazyLessonsFacets,
    showTabs: platformConstants.lessons.showTabs,
    hasSecondaryHeader: Boolean(platformConstants.landing.secondaryHeader?.[PageType.LessonLanding]),
    viewAllKey: 'pages.lessonDetails.exploreAllButton',
    lookingTile: {
      titleKey: `${tile}.title`,
      anyTypeName: `${tile}.filter.about.default${isMonobrand && !isZaqBrand ? '.mono' : ''}`,
      typeFacetName: FilterItems.LessonCategory,
      anyBrandName: `${tile}.filter.from.default`,
      sort_location_AE: 'lessons',
      listPageType: PageType.LessonListing,
      redirectTo: lessonsRoutes.LESSONS_LIST,
    },
  },
  [PageType.ProductLanding]: {
    headerKey: 'pages.productsLanding.title',
    emptyKey: 'pages.productsList.noData',
    // Their categories can't be narrowed.
    useLazyLandingFacets: (platformConstants.landing.facetName === FilterItems.Collection
      ? useLazyProductLanding
      : useLazyProductCategories) as FacetsSource,
    hasSecondaryHeader: true,
    viewAllKey: 'pages.productsLanding.button',
  },
  [PageType.ResourceLanding]: {
    headerKey: 'pages.resourcesLanding.title',
    emptyKey: 'pages.resourcesList.noData',
    useLazyLandingFacets: useLazyResourcesFacets,
    lookingTile: {
      titleKey: `${resourceTile}.title`,
      anyTypeName: `${resourceTile}.filter.about.default`,
      typeFacetName: FilterItems.Topics,
      sort_location_AE: 'resources',
      listPageType: PageType.ResourceListing,
      redirectTo: moreRoutes.RESOURCES_LISTING,
    },
  },
  [PageType.VideoLanding]: {
    headerKey: 'pages.videosLanding.title',
    emptyKey: 'pages.videosLanding.noData',
    useLazyLandingFacets: useLazyVideosFacets,
    lookingTile: {
      titleKey: `${tile}.title`,
      anyTypeName: `${resourceTile}.filter.about.default`,
      typeFacetName: FilterItems.VideoCategory,
      sort_location_AE: 'video',
      listPageType: PageType.VideoListing,
      redirectTo: moreRoutes.VIDEOS_LIST,
    },
  },
};

export type LandingViewMode = 'type' | 'brand';

/** Only lessons are known by brand, and their other header has room for one order alone. */
export const startViewMode = (pageType: LandingPageType): LandingViewMode =>
  pageType === 'LessonLanding' && !landings[pageType].hasSecondaryHeader && (isZaqBrand || !isMonobrand) ? 'brand' : 'type';

/** The landing of a kind of content, whether one comes from its landing or from its list */
export function getLandingType(pageType: string): LandingPageType | undefined {
  const landing = pageType.replace('Listing', 'Landing');
  return landing in landings ? (landing as LandingPageType) : undefined;
}
