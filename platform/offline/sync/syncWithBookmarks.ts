import type { ApolloClient } from '@apollo/client';
import { PageOfflinBookmarksDocument } from '@/platform/api/operations';
import type { OfflineItem } from '@/platform/offline/createOfflineStub';
import { addEntity, removeEntityByKey } from '@/platform/offline/downloads/entityOperations';
import { isOfflineActiveVar } from '@/platform/offline/offlineActive';
import { startOwnRun } from '@/platform/offline/ownRun';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { actualVersions } from './resolvers';

const PAGE_SIZE = 12;

async function fetchBookmarks(client: ApolloClient): Promise<OfflineItem[]> {
  const items: OfflineItem[] = [];
  for (let offset = 0; ; offset += PAGE_SIZE) {
    const { data } = await client.query({
      query: PageOfflinBookmarksDocument,
      variables: { page: { offset, limit: PAGE_SIZE } },
      fetchPolicy: 'no-cache',
    });
    const page = data?.nextPage;
    if (!page?.items) throw new Error('The backend gives no bookmarks');
    items.push(...page.items);
    if (page.items.length === 0 || items.length >= (page.meta?.total ?? 0)) return items;
  }
}

/** Keeps a copy of what is bookmarked, and of nothing else. */
export async function syncOfflineDataWithBookmarks(client: ApolloClient): Promise<void> {
  if (!isOfflineActiveVar()) return;
  const isOwn = startOwnRun();
  const kept = (await fetchBookmarks(client)).filter(({ bundle }) => bundle && actualVersions[bundle]);
  if (!isOwn()) return;
  const wanted = new Map(kept.map((item) => [offlineEntities.getKey(item), item]));
  const known = new Set((await offlineEntities.getAll()).map(({ key }) => key));
  for (const [key, item] of wanted) {
    if (!isOwn()) return;
    if (!known.has(key)) await addEntity(item);
  }
  for (const key of known) if (!wanted.has(key)) await removeEntityByKey(key);
}
