import type { ApolloClient } from '@apollo/client';
import { PageOfflinBookmarksDocument } from '@/platform/api/operations';
import { bookmarkWishes } from '@/platform/marks/bookmarks';
import type { OfflineItem } from '@/platform/offline/createOfflineStub';
import { addEntity, removeEntityByKey } from '@/platform/offline/downloads/entityOperations';
import { isOfflineActiveVar } from '@/platform/offline/offlineActive';
import { startOwnRun } from '@/platform/offline/ownRun';
import type { OfflineEntity } from '@/platform/offline/records/entity';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { getOwner } from '@/platform/storage/owner';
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
  const before = new Set((await offlineEntities.getAll()).map(({ key }) => key));
  // The backend has yet to hear of what was changed without internet.
  const wishes = await bookmarkWishes.read(getOwner() ?? '');
  const isWished = (uuid: string | null | undefined, flagged: boolean) =>
    wishes.some((wish) => wish.id === uuid && wish.flagged === flagged);
  const bookmarks = await fetchBookmarks(client);
  const kept = bookmarks.filter(({ bundle, uuid }) => bundle && actualVersions[bundle] && !isWished(uuid, false));
  if (!isOwn()) return;
  const wanted = new Map(kept.map((item) => [offlineEntities.getKey(item), item]));
  const entities = await offlineEntities.getAll();
  const known = new Set(entities.map(({ key }) => key));
  for (const [key, item] of wanted) {
    if (!isOwn()) return;
    // What the user takes in or out while the list is on its way is newer than the list.
    if (!known.has(key) && !before.has(key)) await addEntity(item);
  }
  const isGone = ({ key, uuid }: OfflineEntity) => before.has(key) && !wanted.has(key) && !isWished(uuid, true);
  for (const { key } of entities.filter(isGone)) await removeEntityByKey(key);
}
