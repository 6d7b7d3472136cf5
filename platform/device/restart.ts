import { reloadAppAsync } from 'expo';
import { leaveLaunchLinkBehind } from './links';

export async function restartApp(): Promise<void> {
  // On a full device, the link opens once more; whoever walked away must be out all the same.
  await leaveLaunchLinkBehind().catch((error: unknown) => console.warn('The link that launched the app stays', error));
  await reloadAppAsync();
}

/** A phone's app holds nothing that only a restart ends. */
export const restartIfDue = (): Promise<void> => Promise.resolve();

/** A phone has all scripts of its build. */
export const restartIfReplaced = (): Promise<void> => Promise.resolve();
