import { Bundle } from '@/platform/api/generated/schema';
import { commonDetailsRoutes, routes } from '@/platform/constants/routes';
import type { NotificationLink } from './events';

/** The page of something that people commented on */
export function getNotificationLinkByEntityBundle(
  id: string,
  bundle: Bundle | null | undefined,
  author: string | null | undefined,
  scrollToComments = true,
): NotificationLink | undefined {
  switch (bundle) {
    case Bundle.Product:
      return { route: commonDetailsRoutes.SPP, params: { productId: id, scrollToComments } };
    case Bundle.Rsm:
    case Bundle.Resource:
      return { route: commonDetailsRoutes.RESOURCE_DETAILS, params: { resourceId: id, bundle, scrollToComments } };
    case Bundle.Video:
    case Bundle.Article:
      return { route: commonDetailsRoutes.ARTICLE_DETAILS, params: { articleId: id, bundle, scrollToComments } };
    case Bundle.LearningPath:
    case Bundle.Course:
      return { route: commonDetailsRoutes.LESSON_DETAILS, params: { lessonId: id, bundle, scrollToComments } };
    case Bundle.Post:
      return { route: routes.POST_DETAILS, params: { id, author, refresh: true, scrollToComments } };
    default:
      console.warn(`Unhandled notification content bundle: ${bundle}`);
      return undefined;
  }
}
