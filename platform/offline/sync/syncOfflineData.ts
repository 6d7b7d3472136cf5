import type { ApolloClient } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { debounce } from 'es-toolkit/function';
import { isUnwanted, renewEntity } from '@/platform/offline/downloads/entityOperations';
import { syncOfflineEntities } from '@/platform/offline/downloads/queue';
import { isOfflineActiveVar } from '@/platform/offline/offlineActive';
import { startOwnRun } from '@/platform/offline/ownRun';
import { type OfflineEntity, OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { getFullContent } from './resolvers';

const { Error: Failed, ErrorNetwork, InProgress, None } = OfflineEntityStatus;

const needsContent = (entity: OfflineEntity): boolean =>
  !isUnwanted(entity) &&
  (!entity.contentKey ||
    entity.isOutdated ||
    entity.newer !== undefined ||
    [None, InProgress, ErrorNetwork].some((status) => status === entity.status));

/** Fetches the records of items that have none yet, or whose download is to go on. */
export async function syncOfflineContent(client: ApolloClient): Promise<void> {
  const isOwn = startOwnRun();
  for (const entity of (await offlineEntities.getAll()).filter(needsContent)) {
    if (!isOwn()) return;
    try {
      const content = await getFullContent(client, entity);
      if (!isOwn()) return;
      if (!content) throw new Error('The backend has no such item');
      await renewEntity(entity.key, content);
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
