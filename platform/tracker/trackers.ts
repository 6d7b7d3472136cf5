import { randomUUID, uuidOf } from '@/platform/device/uuid';
import { getOwner } from '@/platform/storage/owner';
import type { LRSTracker } from './LRSTracker';
import {
  noteFailure,
  offlineProgress,
  type OfflineRecord,
  type RecordOperation,
  recordVerbs,
  refusals,
  sendRecord,
} from './offlineProgress';
import { today } from './visits';
import { type TrackerType, typeIri } from './vocabulary';

/** The content's uuid, its brand's id (several joined by a comma) and its platform */
type Content = [uuid: string, brand?: string | null, platform?: string | null];
type Operation = (type: TrackerType, ...content: Content) => Promise<void>;

/** Records what the user learns. Each step is done once the device has the record, which is sent behind, now or later. */
export type Tracker = {
  isInitialized: boolean;
  /** Whether learning goes straight to the record store, not only into the queue of this device */
  isOnlineTracker: boolean;
  trackView: Operation;
  trackProgress: (type: TrackerType, uuid: string, progress: number, brand?: string | null, platform?: string | null) => Promise<void>;
  trackPass: Operation;
  trackEvent: Operation;
  launchLesson: Operation;
  /** Tracker that sends what waits in the queue */
  lrsTracker?: LRSTracker;
};

function makeOperations(findLearner: () => string | undefined, keep: (owner: string, record: OfflineRecord) => Promise<void>) {
  // Steps keep their order, though the id of a launch takes a moment.
  let lastId: Promise<unknown> = Promise.resolve();
  const record =
    (operation: RecordOperation) =>
    async (bundle: TrackerType, uuid: string, brands?: string | null, platform?: string | null, progress?: number) => {
      typeIri(bundle, operation);
      const owner = findLearner();
      if (!owner) return console.warn('Email is empty');
      // A lesson counts as not begun until the backend has heard of its launch: till then, every opening tells of the same one.
      const makeId = () => (operation === 'launchLesson' ? uuidOf(`launch ${owner} ${uuid} ${today()}`) : randomUUID());
      const id = lastId.then(makeId);
      lastId = id;
      const content = { bundle, uuid, progress: progress || null, brands: brands ?? null, platform: platform ?? null };
      await keep(owner, { id: await id, verbId: recordVerbs[operation], ...content });
    };
  const trackProgress = record('trackProgress');
  return {
    launchLesson: record('launchLesson'),
    trackEvent: record('trackEvent'),
    trackPass: record('trackPass'),
    trackProgress: (type, uuid, progress, brand, platform) => trackProgress(type, uuid, brand, platform, progress),
    trackView: record('trackView'),
  } satisfies Partial<Tracker>;
}

const refuse = async () => {
  throw new Error('There is no tracker here');
};
const ignore = async () => undefined;
const every = (operation: () => Promise<never> | Promise<undefined>) => ({
  isInitialized: false,
  isOnlineTracker: false,
  trackView: operation,
  trackProgress: operation,
  trackPass: operation,
  trackEvent: operation,
  launchLesson: operation,
});

/** Outside the provider */
export const missingTracker: Tracker = every(refuse);
/** While nobody is signed in */
export const idleTracker: Tracker = every(ignore);

/** Keeps everything on the device until the record store can be reached. */
export const offlineTracker: Tracker = {
  isInitialized: true,
  isOnlineTracker: false,
  ...makeOperations(getOwner, offlineProgress.put),
};

/** The same for whoever is online, while the record store is not known yet: that needs nobody's patience. */
export const waitingTracker: Tracker = {
  ...offlineTracker,
  ...makeOperations(getOwner, async (owner, record) => {
    await offlineProgress.put(owner, { ...record, wasTried: true });
    // What waits may have been sent just before this was kept.
    refusals.notify();
  }),
};

/** Sends at once, but keeps each record on the device until the store has accepted it. */
export function getOnlineTracker(owner: string, lrsTracker: LRSTracker): Tracker {
  const send = async (record: OfflineRecord) => {
    try {
      await sendRecord(lrsTracker, record);
      await offlineProgress.remove(owner, [record.id]);
    } catch (error) {
      console.warn('A learning record waits to be sent again', error);
      noteFailure(error);
    }
  };
  const keep = async (_: string, record: OfflineRecord) => {
    // First, for the app may end while the record is on its way.
    await offlineProgress.put(owner, { ...record, wasTried: true });
    void send(record);
  };
  return { isInitialized: true, isOnlineTracker: true, lrsTracker, ...makeOperations(() => owner, keep) };
}
