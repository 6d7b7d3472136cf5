import { OFFSET } from '@/platform/constants/limits';

export const wait = (milliseconds = 2000): Promise<true> => new Promise((resolve) => setTimeout(() => resolve(true), milliseconds));

export type Page<Item> = { items: Item[]; meta: { total: number } };

/** Loads every page of a list, one after the other. A page that adds nothing is the last, whatever total is reported. */
export async function allPagesLoader<Item>(
  pageSize = OFFSET,
  loadPage: (range: { offset: number; limit: number }) => Promise<Page<Item>>,
): Promise<{ items: Item[]; total: number }> {
  const items: Item[] = [];
  let offset = 0;
  for (;;) {
    const page = await loadPage({ offset, limit: pageSize });
    items.push(...page.items);
    offset += pageSize;
    const { total } = page.meta;
    if (offset >= total || page.items.length === 0) return { items, total };
  }
}
