import { Bundle } from '@/platform/api/generated/schema';
import type { BannerLinkHandler } from '@/platform/config/types/links';
import { homeRoutes, type RouteName } from '@/platform/constants/routes';
import { BrandTabKey } from '@/platform/constants/screens';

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
const getId = (path: string): string | undefined => /(\d+)\/?$/.exec(path)?.[1];

const item = (folder: string, route: RouteName, getParams: (id: string | undefined, url: URL) => object): BannerLinkHandler => ({
  regexp: new RegExp(`/${folder}/.*\\d/?$`),
  handle: (navigation, url) => navigation.navigate(route, getParams(getId(url.pathname), url)),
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
  item('products', homeRoutes.SPP, (productId) => ({ productId })),
  item('lessons', homeRoutes.LESSON_DETAILS, (lessonId, url) => ({ lessonId, bundle: getLessonBundle(url) })),
  item('blog', homeRoutes.ARTICLE_DETAILS, (articleId) => ({ articleId })),
  item('news-trends', homeRoutes.ARTICLE_DETAILS, (articleId) => ({ articleId })),
  item('events', homeRoutes.EVENT_DETAILS, (eventId) => ({ eventId })),
  item('resources', homeRoutes.RESOURCE_DETAILS, (resourceId) => ({ resourceId })),
  item('videos', homeRoutes.VIDEO_DETAILS, (articleId) => ({ articleId, bundle: Bundle.Video })),
];
