import { isEventBundle } from '@/platform/api/bundles';
import { Bundle } from '@/platform/api/generated/schema';
import type { RouteParams } from '@/platform/constants/routeParams';
import { commonDetailsRoutes, moreRoutes } from '@/platform/constants/routes';
import type { CardItem } from './cardItem';

/** A screen with the parameters that belong to it */
export type Target = { [Name in keyof RouteParams]: { name: Name; params: RouteParams[Name] } }[keyof RouteParams];

type Place = { bySearchQuery?: string; isRetailOperations: boolean };

/** The page of an item; none for kinds of content that have no page */
export function getItemRoute({ id, bundle, brand }: CardItem, { bySearchQuery, isRetailOperations }: Place): Target | undefined {
  const brandUUID = brand?.uuid;
  const details = { bundle, bySearchQuery, isRetailOperations };
  switch (bundle) {
    case Bundle.Product:
      return { name: commonDetailsRoutes.SPP, params: { productId: id, brandUUID, bySearchQuery } };
    case Bundle.Rsm:
    case Bundle.Resource:
      return { name: commonDetailsRoutes.RESOURCE_DETAILS, params: { resourceId: id, ...details } };
    case Bundle.Video:
      return { name: commonDetailsRoutes.VIDEO_DETAILS, params: { articleId: id, brandUUID, ...details } };
    case Bundle.Article:
      return { name: commonDetailsRoutes.ARTICLE_DETAILS, params: { articleId: id, brandUUID, ...details } };
    case Bundle.LearningPath:
    case Bundle.Course:
      return { name: commonDetailsRoutes.LESSON_DETAILS, params: { lessonId: id, brandUUID, ...details } };
    case Bundle.ClientelingAsset:
      return { name: moreRoutes.SOCIAL_ASSETS_DETAILS, params: { socialAssetId: id, brandUUID } };
    default:
      return isEventBundle(bundle) ? { name: commonDetailsRoutes.EVENT_DETAILS, params: { eventId: id, bundle } } : undefined;
  }
}

const trackerNames: Partial<Record<string, string>> = {
  [Bundle.Resource]: 'resource',
  [Bundle.Article]: 'article',
  [Bundle.Video]: 'video',
  [Bundle.Product]: 'product',
};

/** What the learning record calls a kind of content */
export const mapBundleForTracker = (bundle?: string | null): string | undefined =>
  isEventBundle(bundle) ? 'event' : trackerNames[bundle ?? ''];
