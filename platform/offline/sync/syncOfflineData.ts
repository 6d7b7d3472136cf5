import type { ApolloClient } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { debounce } from 'es-toolkit/function';
import { removeFileOwner } from '@/platform/offline/downloads/fileDownload';
import { isMissing, syncOfflineEntities } from '@/platform/offline/downloads/queue';
import { isOfflineActiveVar } from '@/platform/offline/offlineActive';
import { startOwnRun } from '@/platform/offline/ownRun';
import { type OfflineEntity, OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { getResources } from './findResources';
import { getFullContent } from './resolvers';

const { Error: Failed, ErrorNetwork, Ignore, InProgress, None, Paused, Success, ToRemove } = OfflineEntityStatus;

/** The user wants no copy, or none now. */
const isUnwanted = ({ status }: OfflineEntity): boolean => status === Ignore || status === Paused || status === ToRemove;

const needsContent = (entity: OfflineEntity): boolean =>
  !isUnwanted(entity) &&
  (!entity.contentKey || entity.isOutdated || [None, InProgress, ErrorNetwork].some((status) => status === entity.status));

async function fetchContent(client: ApolloClient, entity: OfflineEntity, isOwn: () => boolean): Promise<void> {
  const { key } = entity;
  const content = await getFullContent(client, entity);
  if (!isOwn()) return;
  if (!content) throw new Error('The backend has no such item');
  const candidates = getResources(content);
  const contentKey = await offlineContent.saveItem(content);

  let before: OfflineEntity | undefined;
  const entityNow = await offlineEntities.changeEntity(key, (known) => {
    before = known && !isUnwanted(known) ? known : undefined;
    if (!before) return undefined;
    // What was whole stays so while its new files come.
    const here = before.status === Success ? before.resources.filter(({ isDownloaded }) => isDownloaded) : [];
    const resources = candidates.map((file) => ({ ...file, isDownloaded: here.some(({ remoteUrl }) => remoteUrl === file.remoteUrl) }));
    const isOutdated = before.status === Success && resources.some(isMissing);
    return { contentKey, resources, isOutdated, status: before.status === Success ? Success : InProgress };
  });
  if (!before) {
    // The item was dropped while its content was on the way. One that pauses keeps what it had.
    if (entityNow?.contentKey !== contentKey) await offlineContent.removeByKey(contentKey);
    return;
  }
  const dropped = before.resources.filter(({ remoteUrl }) => !candidates.some((file) => file.remoteUrl === remoteUrl));
  for (const { remoteUrl } of dropped) await removeFileOwner(remoteUrl, key);
}

/** Fetches the records of items that have none yet, or whose download is to go on. */
export async function syncOfflineContent(client: ApolloClient): Promise<void> {
  const isOwn = startOwnRun();
  for (const entity of (await offlineEntities.getAll()).filter(needsContent)) {
    if (!isOwn()) return;
    try {
      await fetchContent(client, entity, isOwn);
    } catch (error) {
      if (!isOwn()) return;
      console.warn('Error during sync offline content', error);
      const isAnswered = CombinedGraphQLErrors.is(error) || !(error instanceof TypeError);
      // With the content that is there, its files can come all the same.
      await offlineEntities.changeEntity(entity.key, (known) =>
        known && !isUnwanted(known) && !known.contentKey ? { status: isAnswered ? Failed : ErrorNetwork } : undefined,
      );
    }
  }
}

const QUIET = 2000;

/**
 * Brings the copies up to date once no more wishes come. The files of what has its content don't wait for the contents of all
 * others: these may take longer than the app is open.
 */
export const syncOfflineData = debounce((client: ApolloClient): void => {
  if (!isOfflineActiveVar()) return;
  Promise.all([syncOfflineContent(client).then(syncOfflineEntities), syncOfflineEntities()]).catch((error: unknown) =>
    console.warn('The offline copies are not up to date', error),
  );
}, QUIET);
