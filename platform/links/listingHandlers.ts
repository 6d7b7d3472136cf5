import type { BannerLinkHandler } from '@/platform/config/types/links';
import { FilterItems } from '@/platform/constants/filters';
import { commonProfileRoutes, homeRoutes, type RouteName, routes } from '@/platform/constants/routes';
import { getFacetsInputSearchParams } from './facets';

const retailOperationsTabs: Partial<Record<string, string>> = {
  'retail-store-manuals': 'rsm',
  lessons: 'lessons',
  resources: 'resources',
  articles: 'articles',
};

export const getRetailOpeationsTab = (segment: string | undefined): string | undefined => retailOperationsTabs[segment ?? ''];

const page = (regexp: RegExp, route: RouteName): BannerLinkHandler => ({
  regexp,
  handle: (navigation) => navigation.navigate(route),
});

const listing = (regexp: RegExp, route: RouteName, categoryFacet?: FilterItems): BannerLinkHandler => ({
  regexp,
  handle: (navigation, { search }) => navigation.navigate(route, getFacetsInputSearchParams(search, categoryFacet)),
});

export const defaultListingsNavHandlers: BannerLinkHandler[] = [
  {
    regexp: /\/retail-operations/,
    handle: (navigation, { pathname }) => {
      const activeTab = getRetailOpeationsTab(/([^/]+)\/?$/.exec(pathname)?.[1]);
      navigation.navigate(homeRoutes.RETAIL_OPERATIONS, activeTab ? { activeTab } : undefined);
    },
  },
  listing(/\/blog/, homeRoutes.NEWS_TRENDS),
  listing(/\/videos\/list/, homeRoutes.VIDEOS_LIST),
  page(/\/videos/, homeRoutes.VIDEOS_LIST),
  listing(/\/lessons\/list/, homeRoutes.LESSONS_LIST),
  page(/\/lessons/, homeRoutes.LESSONS_LANDING),
  listing(/\/news-trends\/articles/, homeRoutes.ARTICLES),
  page(/\/news-trends/, homeRoutes.NEWS_TRENDS),
  listing(/\/events/, homeRoutes.EVENTS),
  listing(/\/products/, homeRoutes.PRODUCTS, FilterItems.ProductCategory),
  page(/\/brands\/?$/, routes.BRANDS),
  page(/\/library/, homeRoutes.MY_LIBRARY),
  page(/\/badges/, homeRoutes.MY_BADGES),
  listing(/\/resources/, homeRoutes.RESOURCES_LISTING, FilterItems.ResourceCategory),
  page(/\/profile/, commonProfileRoutes.PROFILE),
  page(/\/$/, homeRoutes.HOME),
];
