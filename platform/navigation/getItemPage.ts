import type { Bundle } from '@/platform/api/generated/schema';
import { getItemKind } from '@/platform/content/bundles';
import { itemPages, type Way } from './itemPages';

/** The page of an item; none for kinds of content that have no page */
export function getItemPage({ id, bundle }: { id: string; bundle?: Bundle | null }, way: Omit<Way, 'bundle'> = {}) {
  const name = getItemKind(bundle)?.page;
  return name ? itemPages[name](id, { ...way, bundle }) : undefined;
}
