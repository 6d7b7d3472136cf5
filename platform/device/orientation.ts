/*
 * Locks and unlocks the screen's direction, and reports its turns under names of the app's own.
 * Each request resolves to whether it was taken instead of rejecting, so callers need no catch. A
 * listener gets its name through `names`, and whoever adds one must keep the returned function to
 * end the subscription.
 */
import { addOrientationChangeListener, lockAsync, Orientation, OrientationLock, unlockAsync } from 'expo-screen-orientation';

export type OrientationName = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT' | 'UNKNOWN';

/**
 * As a full `Record`, it fails to compile when an orientation of the library has no name.
 */
const names: Record<Orientation, OrientationName> = {
  [Orientation.UNKNOWN]: 'UNKNOWN',
  [Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [Orientation.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};

/** Whether the device took the request: browsers turn the screen only in full screen, and many not at all. */
const asked = (request: Promise<void>): Promise<boolean> =>
  request.then(
    () => true,
    () => false,
  );

export const lockToPortrait = (): Promise<boolean> => asked(lockAsync(OrientationLock.PORTRAIT));
export const lockToLandscape = (): Promise<boolean> => asked(lockAsync(OrientationLock.LANDSCAPE));
export const unlockOrientation = (): Promise<boolean> => asked(unlockAsync());

export const addOrientationListener = (listener: (name: OrientationName) => void): (() => void) => {
  const subscription = addOrientationChangeListener(({ orientationInfo }) => listener(names[orientationInfo.orientation]));
  return () => subscription.remove();
};
