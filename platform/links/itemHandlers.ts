import { Bundle } from '@/platform/api/generated/schema';
import type { BannerLinkHandler } from '@/platform/config/types/links';
import { type ItemPageName, itemPages } from '@/platform/constants/itemPages';
import { homeRoutes } from '@/platform/constants/routes';
import { BrandTabKey } from '@/platform/constants/screens';
import { itemPage } from '@/platform/navigation/itemPages';

const brandTabs: Partial<Record<string, BrandTabKey>> = {
  infocus: BrandTabKey.focus,
  products: BrandTabKey.products,
  lessons: BrandTabKey.lessons,
  ourstory: BrandTabKey.story,
  resources: BrandTabKey.resources,
};

/** Brand pages know their tabs by the translated titles. */
export function getBrandTabName(word: string | undefined, f: (key: string) => string): string | undefined {
  const key = word && brandTabs[word.toLowerCase()];
  return key && f(key);
}

/** An item's page ends in its id, whatever other numbers its name holds. */
const getId = (path: string): string => /(\d+)\/?$/.exec(path)?.[1] ?? '';

function getLessonBundle({ search }: URL): Bundle | undefined {
  if (!search) return undefined;
  return search.includes('type=LearningPath') ? Bundle.LearningPath : Bundle.Course;
}

function getBundle(page: ItemPageName, url: URL): Bundle | undefined {
  if (page === 'LESSON_DETAILS') return getLessonBundle(url);
  return page === 'VIDEO_DETAILS' ? Bundle.Video : undefined;
}

const itemHandler = (page: ItemPageName, folder: string): BannerLinkHandler => ({
  regexp: new RegExp(`/${folder}/.*\\d/?$`),
  handle: (navigation, url) => {
    const { route, params } = itemPage(page, getId(url.pathname), { bundle: getBundle(page, url) });
    navigation.navigate(route, params);
  },
  route: itemPages[page].route,
  getPath: ({ [itemPages[page].id]: id, bundle }) => {
    // Links know no store manuals.
    if (bundle === Bundle.Rsm) return '/';
    return `/${folder}/${id}${page === 'LESSON_DETAILS' && bundle ? `?type=${bundle}` : ''}`;
  },
});

export const defaultItemNavHandlers: BannerLinkHandler[] = [
  {
    regexp: /\/brands\/.*\d\/?$/,
    handle: (navigation, { pathname, search }, f) => {
      const tab = /(Lessons|Products|InFocus|OurStory|Resources)$/.exec(search)?.[1];
      navigation.navigate(homeRoutes.BRAND_PAGE, { brandId: getId(pathname), activeTab: getBrandTabName(tab, f) });
    },
  },
  {
    regexp: /\/brands\/.*\d\/(lessons|products|infocus|ourstory|resources)\/?$/,
    handle: (navigation, { pathname }, f) => {
      const [, brandId, tab] = /(\d+)\/(\w+)\/?$/.exec(pathname) ?? [];
      navigation.navigate(homeRoutes.BRAND_PAGE, { brandId, activeTab: getBrandTabName(tab, f) });
    },
    route: homeRoutes.BRAND_PAGE,
    getPath: ({ brandId, activeTab }, f) => {
      const tab = Object.keys(brandTabs).find((word) => getBrandTabName(word, f) === activeTab);
      return `/brands/${brandId}${tab ? `/${tab}` : ''}`;
    },
  },
  ...Object.entries(itemPages).flatMap(([page, { folders }]) => folders.map((folder) => itemHandler(page as ItemPageName, folder))),
];
