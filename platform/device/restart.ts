import { reloadAppAsync } from 'expo';
import { leaveLaunchLinkBehind } from './links';

export async function restartApp(): Promise<void> {
  await leaveLaunchLinkBehind();
  await reloadAppAsync();
}
