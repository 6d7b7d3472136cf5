import { chunk, union } from 'es-toolkit/array';
import { getOwner } from '@/platform/storage/owner';
import { unsentWork } from '@/platform/storage/unsentWork';
import { EventSource } from '@/platform/utils/EventSource';
import { type LRSTracker, MalformedError } from './LRSTracker';
import { today } from './visits';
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
  /** Days on which the store called it malformed */
  refusedOn?: string[];
};

/** What people learned and the record store has yet to be told */
export const offlineProgress = unsentWork<OfflineRecord>('progress');

/** Tells that a record could not be sent. */
export const refusals = new EventSource();

/** What failed is sent again soon, but what was called malformed only once somebody comes back, maybe on another network. */
export const noteFailure = (error: unknown): void => {
  if (!(error instanceof MalformedError)) refusals.notify();
};

/** Whether somebody learned something offline that nobody has tried to send */
export const hasUntriedRecords = async (owner: string): Promise<boolean> =>
  (await offlineProgress.read(owner)).some(({ wasTried }) => !wasTried);

/** From now on, all that waits is sent behind what people do. */
export async function sendBehind(owner: string): Promise<void> {
  const untried = (await offlineProgress.read(owner)).filter(({ wasTried }) => !wasTried);
  await offlineProgress.put(owner, ...untried.map((record) => ({ ...record, wasTried: true })));
}

export async function sendRecord(tracker: LRSTracker, record: OfflineRecord): Promise<void> {
  const { id, verbId, bundle, uuid, progress, brands, platform } = record;
  const operation = operations.find((name) => recordVerbs[name] === verbId);
  if (operation === 'trackProgress') await tracker.trackProgress(bundle, uuid, progress ?? 0, brands, platform, id);
  else if (operation) await tracker[operation](bundle, uuid, brands, platform, id);
}

/** So many sent records leave the queue at once: it is a single text, and who sends one twice does no harm. */
const BATCH = 50;

/** On so many days, the store may call a record malformed before it is given up. */
const DAYS = 7;

/** After so many refusals, it may be the network that makes records malformed. */
const TRIES = 5;

/** Sends what waits. Until one record has passed, only some of those that were refused today are sent again. */
async function sendAll(owner: string, tracker: LRSTracker, hasPassed = false): Promise<OfflineRecord[]> {
  const waiting = (await offlineProgress.read(owner)).filter(({ wasTried }) => wasTried);
  const left = new Set(waiting);
  let isReached = true;
  let failures = 0;
  let hasSkipped = false;
  for (const batch of chunk(waiting, BATCH)) {
    const done: string[] = [];
    const refused: OfflineRecord[] = [];
    for (const record of batch) {
      // Somebody else may have signed in.
      if (!isReached || getOwner() !== owner) break;
      // The oldest may be such as the store itself never takes, so a few of the others are tried, too, each time different ones.
      if (!hasPassed && failures >= TRIES && record.refusedOn?.includes(today()) && Math.random() * waiting.length > TRIES) {
        left.delete(record);
        hasSkipped = true;
        continue;
      }
      try {
        await sendRecord(tracker, record);
        hasPassed = true;
        done.push(record.id);
        left.delete(record);
      } catch (error) {
        console.warn('A learning record stays in the queue', error);
        if (error instanceof MalformedError) {
          failures += 1;
          const refusedOn = union(record.refusedOn ?? [], [today()]);
          if (refusedOn.length < DAYS) refused.push({ ...record, refusedOn });
          else done.push(record.id);
          left.delete(record);
        }
        // A store that is silent about one record would be so about the next.
        isReached = !(error instanceof TypeError);
      }
    }
    await offlineProgress.put(owner, ...refused);
    if (done.length > 0) await offlineProgress.remove(owner, done).catch((error: unknown) => console.warn('Sent records stay', error));
  }
  if (hasPassed && hasSkipped) return sendAll(owner, tracker, true);
  if (left.size > 0) refusals.notify();
  return [...left];
}

let lastRun: Promise<unknown> = Promise.resolve();

/** Sends what waits behind, in order, and gives what is left. One run goes at a time: the next starts with what the last one left. */
export function sendWaiting(owner: string, tracker: LRSTracker): Promise<OfflineRecord[]> {
  const run = lastRun.then(() => sendAll(owner, tracker));
  lastRun = run.catch(() => undefined);
  return run;
}
