import { persistentStore } from '@/platform/device/persistentStore';

const FIRST_LAUNCH = 'firstLaunch';

/** At its first launch, the app takes what it finds on the device for an earlier installation's. */
export const isFirstLaunch = async (): Promise<boolean> => !(await persistentStore.getItem(FIRST_LAUNCH));

/** Says whether this was the first launch until now. */
export async function markFirstLaunch(): Promise<boolean> {
  if (!(await isFirstLaunch())) return false;
  await persistentStore.setItem(FIRST_LAUNCH, String(Date.now()));
  return true;
}
