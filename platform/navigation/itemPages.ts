import type { Bundle } from '@/platform/api/generated/schema';
import type { Page } from '@/platform/constants/routeParams';
import { commonDetailsRoutes, moreRoutes, routes } from '@/platform/constants/routes';

/** What a page learns of the way that led to it */
export type Way = {
  bundle?: Bundle | null;
  brandUUID?: string | null;
  bySearchQuery?: string;
  isRetailOperations?: boolean;
  scrollToComments?: boolean;
};

type Post = { author?: string | null; refresh?: boolean; scrollToComments?: boolean };

/** The page of each kind of item */
export const itemPages = {
  product: (productId: string, { brandUUID, bySearchQuery, scrollToComments }: Way = {}) => ({
    route: commonDetailsRoutes.SPP,
    params: { productId, brandUUID, bySearchQuery, scrollToComments },
  }),
  resource: (resourceId: string, { bundle, bySearchQuery, isRetailOperations, scrollToComments }: Way = {}) => ({
    route: commonDetailsRoutes.RESOURCE_DETAILS,
    params: { resourceId, bundle, bySearchQuery, isRetailOperations, scrollToComments },
  }),
  video: (articleId: string, way: Way = {}) => ({ route: commonDetailsRoutes.VIDEO_DETAILS, params: { articleId, ...way } }),
  article: (articleId: string, way: Way = {}) => ({ route: commonDetailsRoutes.ARTICLE_DETAILS, params: { articleId, ...way } }),
  lesson: (lessonId: string, way: Way = {}) => ({ route: commonDetailsRoutes.LESSON_DETAILS, params: { lessonId, ...way } }),
  event: (eventId: string, { bundle }: Way = {}) => ({ route: commonDetailsRoutes.EVENT_DETAILS, params: { eventId, bundle } }),
  socialAsset: (socialAssetId: string, { brandUUID }: Way = {}) => ({
    route: moreRoutes.SOCIAL_ASSETS_DETAILS,
    params: { socialAssetId, brandUUID },
  }),
  post: (id: string, post: Post = {}) => ({ route: routes.POST_DETAILS, params: { id, ...post } }),
} satisfies Record<string, (id: string, way?: never) => Page>;

/** The pages that show a single item */
export type ItemPageName = Exclude<keyof typeof itemPages, 'post'>;

/** The site's folders of the items that have a page here, by which links are known */
export const siteFolders: Record<ItemPageName, readonly string[]> = {
  product: ['products'],
  lesson: ['lessons'],
  article: ['blog', 'news-trends'],
  event: ['events'],
  resource: ['resources'],
  video: ['videos'],
  socialAsset: [],
};
