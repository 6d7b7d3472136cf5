import type { BannerLinkHandler } from '@/platform/config/types/links';
import { FilterItems } from '@/platform/constants/filters';
import { commonProfileRoutes, homeRoutes, moreRoutes, type RouteName, routes } from '@/platform/constants/routes';
import { getFacetsInputSearchParams, toQuery } from './facets';

const retailOperationsTabs: Partial<Record<string, string>> = {
  'retail-store-manuals': 'rsm',
  lessons: 'lessons',
  resources: 'resources',
  articles: 'articles',
};

export const getRetailOpeationsTab = (segment: string | undefined): string | undefined => retailOperationsTabs[segment ?? ''];

const page = (path: string, route: RouteName, end = ''): BannerLinkHandler => ({
  regexp: new RegExp(path + end),
  handle: (navigation) => navigation.navigate(route),
  route,
  // Links know no colleague's profile.
  getPath: ({ id }) => (id ? '/' : path),
});

const listing = (path: string, route: RouteName, categoryFacet?: FilterItems): BannerLinkHandler => ({
  regexp: new RegExp(path),
  handle: (navigation, { search }) => navigation.navigate(route, getFacetsInputSearchParams(search, categoryFacet)),
  route,
  getPath: ({ facets }) => path + toQuery(facets),
});

export const defaultListingsNavHandlers: BannerLinkHandler[] = [
  {
    regexp: /\/retail-operations/,
    handle: (navigation, { pathname }) => {
      const activeTab = getRetailOpeationsTab(/([^/]+)\/?$/.exec(pathname)?.[1]);
      navigation.navigate(homeRoutes.RETAIL_OPERATIONS, activeTab ? { activeTab } : undefined);
    },
    route: homeRoutes.RETAIL_OPERATIONS,
    getPath: ({ activeTab }) => {
      const segment = Object.keys(retailOperationsTabs).find((name) => retailOperationsTabs[name] === activeTab);
      return `/retail-operations${segment ? `/${segment}` : ''}`;
    },
  },
  listing('/blog', homeRoutes.NEWS_TRENDS),
  listing('/videos/list', homeRoutes.VIDEOS_LIST),
  page('/videos', homeRoutes.VIDEOS_LIST),
  listing('/lessons/list', homeRoutes.LESSONS_LIST),
  page('/lessons', homeRoutes.LESSONS_LANDING),
  listing('/news-trends/articles', homeRoutes.ARTICLES),
  page('/news-trends', homeRoutes.NEWS_TRENDS),
  listing('/events', homeRoutes.EVENTS),
  listing('/products', homeRoutes.PRODUCTS, FilterItems.ProductCategory),
  // The menu has a route of its own for the same list.
  listing('/products', moreRoutes.PRODUCT_LANDING),
  page('/brands', routes.BRANDS, '/?$'),
  page('/library', homeRoutes.MY_LIBRARY),
  page('/badges', homeRoutes.MY_BADGES),
  listing('/resources', homeRoutes.RESOURCES_LISTING, FilterItems.ResourceCategory),
  page('/profile', commonProfileRoutes.PROFILE),
  page('/', homeRoutes.HOME, '$'),
];
