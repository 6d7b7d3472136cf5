const FIRST_PAGE = 12;
/** Some people have thousands. */
const NEXT_PAGES = 100;

type Listed = { uuid?: string | null };
type Page<Item> = { items?: readonly Item[] | null; meta?: { total?: number | null } | null };

/**
 * Loads the list of all bookmarks. What is added or taken away meanwhile moves others past the next page: such a list says what
 * is bookmarked, but only a whole one says what is not.
 */
export async function loadBookmarks<Item extends Listed>(
  askFor: (page: { offset: number; limit: number }) => Promise<Page<Item> | null | undefined>,
): Promise<{ items: Item[]; isWhole: boolean }> {
  const items: Item[] = [];
  const totals = new Set<number>();
  for (;;) {
    const page = await askFor({ offset: items.length, limit: items.length === 0 ? FIRST_PAGE : NEXT_PAGES });
    const total = page?.meta?.total;
    if (!page?.items || typeof total !== 'number') throw new Error('The answer holds no bookmarks');
    items.push(...page.items);
    totals.add(total);
    if (page.items.length > 0 && items.length < total) continue;
    const found = new Set(items.map((item) => item.uuid ?? item));
    return { items, isWhole: totals.size === 1 && found.size >= total };
  }
}
