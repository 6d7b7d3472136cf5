import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { appNewFeatures } from './appNewFeatures';
import { addShownFeatures, getShownFeatures } from './shownFeatures';

/** The features whose hints wait to be shown. The first one is on the screen. */
export const newFeatureQueueVar = makeVar<readonly string[]>([]);

export const useNewFeaturesQueue = (): readonly string[] => useReactiveVar(newFeatureQueueVar);

const reportFailure = (error: unknown) => console.warn('The announced features are out of reach', error);

/** Queues the hints that the user has not seen yet. */
export async function addNextVisible(userKey: string, features: readonly string[]): Promise<void> {
  try {
    const shown = await getShownFeatures(userKey);
    const announced = appNewFeatures();
    const added = features.filter((feature) => announced.includes(feature) && !shown.includes(feature));
    if (added.length > 0) newFeatureQueueVar([...new Set([...newFeatureQueueVar(), ...added])]);
  } catch (error) {
    reportFailure(error);
  }
}

export const removeVisible = (features: readonly string[]): void =>
  void newFeatureQueueVar(newFeatureQueueVar().filter((feature) => !features.includes(feature)));

/** The user has seen the hints, and never sees them again on this device. */
export async function markAsShown(userKey: string, features: readonly string[]): Promise<void> {
  try {
    await addShownFeatures(userKey, features);
    removeVisible(features);
  } catch (error) {
    reportFailure(error);
  }
}
