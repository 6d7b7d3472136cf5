import { OFFSET } from '@/platform/constants/limits';

export const wait = (milliseconds = 2000): Promise<true> => new Promise((resolve) => setTimeout(() => resolve(true), milliseconds));

export type Page<Item> = { items: Item[]; meta: { total: number } };

/** Loads every page of a list, one after the other. */
export async function allPagesLoader<Item>(
  pageSize = OFFSET,
  loadPage: (range: { offset: number; limit: number }) => Promise<Page<Item>>,
): Promise<{ items: Item[]; total: number }> {
  const items: Item[] = [];
  let offset = 0;
  let total: number;
  do {
    const page = await loadPage({ offset, limit: pageSize });
    items.push(...page.items);
    total = page.meta.total;
    offset += pageSize;
  } while (offset < total);
  return { items, total };
}
