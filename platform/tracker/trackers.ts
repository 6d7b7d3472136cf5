import type { ApolloClient } from '@apollo/client';
import { randomUUID } from '@/platform/device/uuid';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import type { LRSTracker } from './LRSTracker';
import { addOfflineRecord, EVENT_RECORD, type OfflineRecord, sendOfflineRecord } from './offlineProgress';
import { type TrackerType, TrackerVerbIds, typeIri } from './vocabulary';

/** The content's uuid, its brand's id (several joined by a comma) and its platform */
type Content = [uuid: string, brand?: string | null, platform?: string | null];
type Operation = (type: TrackerType, ...content: Content) => Promise<void>;

/** Records what the user learns. Nobody has to wait for it: a record that can't be sent now is sent later. */
export type Tracker = {
  isInitialized: boolean;
  /** Learning goes straight to the record store, not only into the queue of this device. */
  isOnlineTracker: boolean;
  trackView: Operation;
  trackProgress: (type: TrackerType, uuid: string, progress: number, brand?: string | null, platform?: string | null) => Promise<void>;
  trackPass: Operation;
  trackEvent: Operation;
  launchLesson: Operation;
  /** Sends what waits in the queue. */
  lrsTracker?: LRSTracker;
};

function makeOperations(keep: (record: OfflineRecord) => Promise<void>) {
  const record =
    (operation: string, verbId: string) =>
    async (bundle: TrackerType, uuid: string, brand?: string | null, platform?: string | null, progress?: number) => {
      typeIri(bundle, operation);
      await keep({ id: randomUUID(), verbId, bundle, uuid, progress: progress || null, brands: brand ?? null, platform: platform ?? null });
    };
  const trackProgress = record('trackProgress', TrackerVerbIds.ProgressedId);
  return {
    launchLesson: record('launchLesson', TrackerVerbIds.LaunchedId),
    trackEvent: record('trackEvent', EVENT_RECORD),
    trackPass: record('trackPass', TrackerVerbIds.PassedId),
    trackProgress: (type, uuid, progress, brand, platform) => trackProgress(type, uuid, brand, platform, progress),
    trackView: record('trackView', TrackerVerbIds.ViewedId),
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
export const getOfflineTracker = (client: ApolloClient): Tracker => ({
  isInitialized: true,
  isOnlineTracker: false,
  ...makeOperations(async (record) => {
    const email = sessionStorage.getItem('email');
    if (email) addOfflineRecord(client, email, record);
    else console.warn('Email is empty');
  }),
});

/** Sends at once, but keeps each record on the device until the store has accepted it. */
export const getOnlineTracker = (client: ApolloClient, email: string, lrsTracker: LRSTracker): Tracker => ({
  isInitialized: true,
  isOnlineTracker: true,
  lrsTracker,
  ...makeOperations(async (record) => {
    addOfflineRecord(client, email, record);
    await sendOfflineRecord(client, email, lrsTracker, record).catch((error: unknown) =>
      console.warn('A learning record waits to be sent again', error),
    );
  }),
});
