import { getConnectivity } from '@/platform/device/connectivity';
import { within } from '@/platform/utils/within';

/** What to tell somebody whose request to the backend came to nothing */
export async function getFailureKey() {
  const connectivity = await within(1000, getConnectivity()).catch(() => undefined);
  return connectivity?.isInternetReachable === false ? 'common.info.noInternet' : 'errors.default';
}
