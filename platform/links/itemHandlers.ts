import { Bundle } from '@/platform/api/generated/schema';
import type { BannerLinkHandler } from '@/platform/config/types/links';
import type { Page } from '@/platform/constants/routeParams';
import { homeRoutes } from '@/platform/constants/routes';
import { BrandTabKey } from '@/platform/constants/screens';
import { itemPages } from '@/platform/navigation/itemPages';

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

const item = (folder: string, getPage: (id: string, url: URL) => Page): BannerLinkHandler => ({
  regexp: new RegExp(`/${folder}/.*\\d/?$`),
  handle: (navigation, url) => {
    const { route, params } = getPage(getId(url.pathname), url);
    navigation.navigate(route, params);
  },
});

function getLessonBundle({ search }: URL): Bundle | undefined {
  if (!search) return undefined;
  return search.includes('type=LearningPath') ? Bundle.LearningPath : Bundle.Course;
}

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
  },
  item('products', (id) => itemPages.product(id)),
  item('lessons', (id, url) => itemPages.lesson(id, { bundle: getLessonBundle(url) })),
  item('blog', (id) => itemPages.article(id)),
  item('news-trends', (id) => itemPages.article(id)),
  item('events', (id) => itemPages.event(id)),
  item('resources', (id) => itemPages.resource(id)),
  item('videos', (id) => itemPages.video(id, { bundle: Bundle.Video })),
];
