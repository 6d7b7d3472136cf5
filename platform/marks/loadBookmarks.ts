import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import type { PageInput } from '@/platform/api/generated/schema';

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
  client: ApolloClient,
  query: TypedDocumentNode<Record<string, Page<Item> | null>, { page?: PageInput | null }>,
): Promise<{ items: Item[]; isWhole: boolean }> {
  const items: Item[] = [];
  const totals = new Set<number>();
  for (;;) {
    const variables = { page: { offset: items.length, limit: items.length === 0 ? FIRST_PAGE : NEXT_PAGES } };
    const { data } = await client.query({ query, variables, fetchPolicy: 'no-cache', context: { needsAll: true } });
    const [page] = Object.values(data ?? {});
    const total = page?.meta?.total;
    if (!page?.items || typeof total !== 'number') throw new Error('The answer holds no bookmarks');
    items.push(...page.items);
    totals.add(total);
    if (page.items.length > 0 && items.length < total) continue;
    const found = new Set(items.map((item) => item.uuid ?? item));
    return { items, isWhole: totals.size === 1 && found.size >= total };
  }
}
