import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import type { Maybe, PageInput } from '@/platform/api/generated/schema';

const FIRST_PAGE = 12;
/** Some people have thousands. */
const NEXT_PAGES = 100;

type Listed = { uuid?: string | null };
type Page<Item> = { items?: readonly Item[] | null; meta?: { total?: number | null } | null };

/**
 * Loads the list of all bookmarks. What is added or taken away meanwhile moves others past the next page, and some may fail: such a
 * list says what is bookmarked, but only a whole one says what is not.
 */
export async function loadBookmarks<Item extends Listed>(
  client: ApolloClient,
  query: TypedDocumentNode<Record<string, Maybe<Page<Item>>>, { page?: PageInput | null }>,
): Promise<{ items: Item[]; isWhole: boolean }> {
  const items: Item[] = [];
  const totals = new Set<number>();
  let hasFailed = false;
  for (;;) {
    const variables = { page: { offset: items.length, limit: items.length === 0 ? FIRST_PAGE : NEXT_PAGES } };
    const { data, error } = await client.query({
      query,
      variables,
      fetchPolicy: 'no-cache',
      errorPolicy: 'all',
      context: { needsAll: true },
    });
    const [page] = Object.values(data ?? {});
    const total = page?.meta?.total;
    hasFailed ||= error !== undefined;
    // The last one alone may have failed.
    const next = page?.items ?? (items.length > 0 ? [] : undefined);
    if (!next || typeof total !== 'number') throw error ?? new Error('The answer holds no bookmarks');
    items.push(...next);
    totals.add(total);
    if (next.length > 0 && items.length < total) continue;
    const found = new Set(items.map((item) => item.uuid ?? item));
    return { items, isWhole: !hasFailed && totals.size === 1 && found.size >= total };
  }
}
