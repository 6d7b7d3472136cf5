import { reloadAppAsync } from 'expo';
import { leaveLaunchLinkBehind } from './links';

export async function restartApp(): Promise<void> {
  await leaveLaunchLinkBehind();
  await reloadAppAsync();
}

/** A phone has all scripts of its build. */
export const restartIfReplaced = (): Promise<void> => Promise.resolve();
