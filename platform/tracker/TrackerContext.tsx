import { createContext, type ReactNode, use } from 'react';
import type { GetTokens } from './LRSTracker';
import { missingTracker, type Tracker } from './trackers';
import { useSessionTracker } from './useSessionTracker';

const TrackerContext = createContext<Tracker>(missingTracker);

export const useTracker = (): Tracker => use(TrackerContext);

/** Records what people learn, for whoever is signed in. */
export const TrackerProvider = ({ getTokens, children }: { getTokens: GetTokens; children: ReactNode }) => (
  <TrackerContext value={useSessionTracker(getTokens)}>{children}</TrackerContext>
);
