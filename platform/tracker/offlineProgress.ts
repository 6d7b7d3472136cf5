import { unsentWork } from '@/platform/storage/unsentWork';
import { EventSource } from '@/platform/utils/EventSource';
import type { LRSTracker } from './LRSTracker';
import { type TrackerType, TrackerVerbIds } from './vocabulary';

/** How a record tells which operation sends it. A visit to an event is no verb of its own. */
export const recordVerbs = {
  launchLesson: TrackerVerbIds.LaunchedId,
  trackEvent: 'event',
  trackPass: TrackerVerbIds.PassedId,
  trackProgress: TrackerVerbIds.ProgressedId,
  trackView: TrackerVerbIds.ViewedId,
} as const;
export type RecordOperation = keyof typeof recordVerbs;
const operations = Object.keys(recordVerbs) as RecordOperation[];

/** A step of learning that the record store has not accepted yet */
export type OfflineRecord = {
  /** Id of the statement, the same for each try */
  id: string;
  verbId: string;
  bundle: TrackerType;
  uuid: string;
  /** Percent; null also stands for 0 */
  progress: number | null;
  brands: string | null;
  platform: string | null;
  /** Whether it was on its way before: from then on it is sent behind, and nobody has to wait for it */
  wasTried?: boolean;
};

/** What people learned and the record store has yet to be told */
export const offlineProgress = unsentWork<OfflineRecord>('progress');

/** Tells that a new record could not be sent. */
export const refusals = new EventSource();

/** Whether somebody learned something offline that nobody has tried to send */
export const hasUntriedRecords = async (owner: string): Promise<boolean> =>
  (await offlineProgress.read(owner)).some(({ wasTried }) => !wasTried);

/** Sends a queued record. It leaves the queue only when the record store has accepted it. */
export async function sendOfflineRecord(owner: string, tracker: LRSTracker, record: OfflineRecord): Promise<void> {
  const { id, verbId, bundle, uuid, progress, brands, platform } = record;
  const operation = operations.find((name) => recordVerbs[name] === verbId);
  if (operation === 'trackProgress') await tracker.trackProgress(bundle, uuid, progress ?? 0, brands, platform, id);
  else if (operation) await tracker[operation](bundle, uuid, brands, platform, id);
  await offlineProgress.remove(owner, [id]);
}

/** Sends records one after the other and gives those that failed. It stops early when the caller no longer wants it. */
async function sendAll(owner: string, tracker: LRSTracker, records: OfflineRecord[], isWanted: () => boolean): Promise<OfflineRecord[]> {
  const failed: OfflineRecord[] = [];
  for (const record of records) {
    if (!isWanted()) break;
    try {
      if (!record.wasTried) await offlineProgress.put(owner, { ...record, wasTried: true });
      await sendOfflineRecord(owner, tracker, record);
    } catch (error) {
      console.warn('A learning record stays in the queue', error);
      failed.push(record);
    }
  }
  return failed;
}

/** Sends once more what the record store has not accepted, while people go on, and says whether some of it is left. */
export async function resendRefused(owner: string, tracker: LRSTracker, isWanted: () => boolean): Promise<boolean> {
  const readRefused = async () => (await offlineProgress.read(owner)).filter(({ wasTried }) => wasTried);
  await sendAll(owner, tracker, await readRefused(), isWanted);
  return (await readRefused()).length > 0;
}

let lastReplay: Promise<unknown> = Promise.resolve();

/** Sends the whole queue and gives the records that failed. One replay runs at a time: the next one starts with what the last one left. */
export function replayOfflineProgress(owner: string, tracker: LRSTracker, isWanted: () => boolean): Promise<OfflineRecord[]> {
  const replay = lastReplay.then(async () => sendAll(owner, tracker, await offlineProgress.read(owner), isWanted));
  lastReplay = replay.catch(() => undefined);
  return replay;
}
