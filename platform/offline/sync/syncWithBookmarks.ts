import type { ApolloClient } from '@apollo/client';
import { PageOfflinBookmarksDocument } from '@/platform/api/operations';
import { readOwnChanges } from '@/platform/marks/bookmarks';
import { loadBookmarks } from '@/platform/marks/loadBookmarks';
import { removeEntityByKey } from '@/platform/offline/downloads/entityOperations';
import { isOfflineActiveVar } from '@/platform/offline/offlineActive';
import { startOwnRun } from '@/platform/offline/ownRun';
import type { OfflineEntity } from '@/platform/offline/records/entity';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { getOwner } from '@/platform/storage/owner';
import { actualVersions } from './resolvers';

/** Keeps a copy of what is bookmarked, and of nothing else. */
export async function syncOfflineDataWithBookmarks(client: ApolloClient): Promise<void> {
  if (!isOfflineActiveVar()) return;
  const isOwn = startOwnRun();
  const before = new Set((await offlineEntities.getAll()).map(({ key }) => key));
  const owner = getOwner() ?? '';
  const askedAt = Date.now();
  const { items, isWhole } = await loadBookmarks(client, PageOfflinBookmarksDocument);
  const ownChanges = await readOwnChanges(owner, askedAt);
  const kept = items.filter(({ bundle, uuid }) => bundle && actualVersions[bundle] && ownChanges.get(uuid ?? '') !== false);
  if (!isOwn()) return;
  const wanted = new Map(kept.map((item) => [offlineEntities.getKey(item), item]));
  const entities = await offlineEntities.getAll();
  const known = new Set(entities.map(({ key }) => key));
  for (const [key, item] of wanted) {
    if (!isOwn()) return;
    // What the user takes in or out while the list is on its way is newer than the list.
    if (!known.has(key) && !before.has(key)) await offlineEntities.addEntity(item, false);
  }
  if (!isWhole) return;
  const isGone = ({ key, uuid }: OfflineEntity) => before.has(key) && !wanted.has(key) && !ownChanges.get(uuid ?? '');
  for (const { key } of entities.filter(isGone)) await removeEntityByKey(key);
}
