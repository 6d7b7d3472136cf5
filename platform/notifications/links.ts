import { Bundle } from '@/platform/api/generated/schema';
import { getItemPage, itemPage, postPage } from '@/platform/navigation/itemPages';
import type { NotificationLink } from './events';

/** The page of something that people commented on */
export function getNotificationLinkByEntityBundle(
  id: string,
  bundle: Bundle | null | undefined,
  author: string | null | undefined,
  scrollToComments = true,
): NotificationLink | undefined {
  if (bundle === Bundle.Post) return postPage(id, { author, refresh: true, scrollToComments });
  if (bundle === Bundle.Video) return itemPage('ARTICLE_DETAILS', id, { bundle, scrollToComments });
  const page = getItemPage({ id, bundle }, { scrollToComments });
  if (page?.params && 'scrollToComments' in page.params) return page;
  console.warn(`Unhandled notification content bundle: ${bundle}`);
  return undefined;
}
