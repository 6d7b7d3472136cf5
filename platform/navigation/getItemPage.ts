import type { Bundle } from '@/platform/api/generated/schema';
import { getItemKind } from '@/platform/content/bundles';
import type { Way } from '@/platform/constants/itemPages';
import { itemPage } from './itemPages';

/** The page of an item; none for kinds of content that have no page */
export function getItemPage({ id, bundle }: { id: string; bundle?: Bundle | null }, way: Omit<Way, 'bundle'> = {}) {
  const name = getItemKind(bundle)?.page;
  return name ? itemPage(name, id, { ...way, bundle }) : undefined;
}
