import type { ApolloClient } from '@apollo/client';
import { PROGRESS_OFFLINE } from '@/platform/api/clientOnly';
import type { LRSTracker } from './LRSTracker';
import { type TrackerType, TrackerVerbIds } from './vocabulary';

/** Marks a visit to an event, which is no verb of its own. */
export const EVENT_RECORD = 'event';

/** A step of learning that the record store has not accepted yet */
export type OfflineRecord = {
  /** The id of its statement, the same for each try */
  id: string;
  verbId: string;
  bundle: TrackerType;
  uuid: string;
  /** Null also stands for 0. */
  progress: number | null;
  brands: string | null;
  platform: string | null;
};

type OfflineProgress = { progress: { email: string; items: OfflineRecord[] } };

/** Records whose answer is still awaited. They are stored like the others, so that a sudden end loses nothing. */
const onTheirWay = new Set<string>();

const read = (client: ApolloClient, email: string) => client.readQuery<OfflineProgress>({ query: PROGRESS_OFFLINE, variables: { email } });

/** What the person learned and the record store has yet to be told, oldest first */
export function readOfflineProgress(client: ApolloClient, email: string): OfflineProgress | null {
  const entry = read(client, email);
  return entry && { progress: { email, items: entry.progress.items.filter(({ id }) => !onTheirWay.has(id)) } };
}

export function writeOfflineProgress(client: ApolloClient, email: string, items: OfflineRecord[]): void {
  const progress = { __typename: 'OfflineProgress', email, items };
  client.writeQuery({ query: PROGRESS_OFFLINE, variables: { email }, data: { progress } });
}

export const addOfflineRecord = (client: ApolloClient, email: string, record: OfflineRecord): void =>
  writeOfflineProgress(client, email, [...(read(client, email)?.progress.items ?? []), record]);

/** Takes these records out of the queue and leaves what was added meanwhile. */
export function removeOfflineRecords(client: ApolloClient, email: string, ids: string[]): void {
  const items = read(client, email)?.progress.items ?? [];
  const rest = items.filter(({ id }) => !ids.includes(id));
  // An answer may come when the queue of a shared device is gone already; nothing of its user must come back then.
  if (rest.length < items.length) writeOfflineProgress(client, email, rest);
}

/** Sends a queued record. It leaves the queue only when the record store has accepted it. */
export async function sendOfflineRecord(client: ApolloClient, email: string, tracker: LRSTracker, record: OfflineRecord): Promise<void> {
  onTheirWay.add(record.id);
  try {
    await send(tracker, record);
    removeOfflineRecords(client, email, [record.id]);
  } finally {
    onTheirWay.delete(record.id);
  }
}

async function send(tracker: LRSTracker, { id, verbId, bundle, uuid, progress, brands, platform }: OfflineRecord): Promise<unknown> {
  switch (verbId) {
    case TrackerVerbIds.LaunchedId:
      return tracker.launchLesson(bundle, uuid, brands, platform, id);
    case TrackerVerbIds.PassedId:
      return tracker.trackPass(bundle, uuid, brands, platform, id);
    case TrackerVerbIds.ProgressedId:
      return tracker.trackProgress(bundle, uuid, progress ?? 0, brands, platform, id);
    case TrackerVerbIds.ViewedId:
      return tracker.trackView(bundle, uuid, brands, platform, id);
    case EVENT_RECORD:
      return tracker.trackEvent(bundle, uuid, brands, platform, id);
    default:
      return undefined;
  }
}

let lastReplay: Promise<unknown> = Promise.resolve();

/**
 * Sends the queue in its order and gives the records that failed. One replay runs at a time: the next one starts with what
 * the last one left. It stops early when the caller no longer wants it.
 */
export function replayOfflineProgress(
  client: ApolloClient,
  email: string,
  tracker: LRSTracker,
  isWanted: () => boolean,
): Promise<OfflineRecord[]> {
  const replay = lastReplay.then(async () => {
    const failed: OfflineRecord[] = [];
    for (const record of readOfflineProgress(client, email)?.progress.items ?? []) {
      if (!isWanted()) break;
      try {
        await sendOfflineRecord(client, email, tracker, record);
      } catch (error) {
        console.warn('A learning record stays in the queue', error);
        failed.push(record);
      }
    }
    return failed;
  });
  lastReplay = replay.catch(() => undefined);
  return replay;
}
