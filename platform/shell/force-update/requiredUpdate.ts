import { Platform } from 'react-native';
import { appInfo } from '@/platform/device/appInfo';
import { getConnectivity } from '@/platform/device/connectivity';
import { persistentStore } from '@/platform/device/persistentStore';
import { getSetting } from '@/platform/device/settings';
import { parseRecord } from '@/platform/storage/secureStorage';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';
import { within } from '@/platform/utils/within';

type Release = { version: number | string; url: string };
type Releases = { android?: Release; ios?: Release };
type VersionsFile = { [key: string]: VersionsFile | Releases };

const LAST_CHECK = 'force-update-prev-check-date';
const LAST_ANSWER = 'force-update-answer';
const HOUR = 60 * 60_000;
const REQUEST_TIMEOUT = 5_000;
/** A network that leads nowhere takes much longer to be found out, and the check runs again once there is internet. */
const CONNECTIVITY_PATIENCE = 3_000;

/** Builds up to this many after the named one are still too old. */
const MARGIN = 10;

/** The newest release that people must have, as the last answer told it; nothing where the app may go on as it is */
export async function findRequiredUpdate(): Promise<Release | undefined> {
  const isDue = await isCheckDue();
  const known = await readRequiredUpdate();
  // Most starts need no network, and must not wait for it.
  if (!isDue && !known) return undefined;

  const connectivity = await within(CONNECTIVITY_PATIENCE, getConnectivity()).catch(() => undefined);
  if (!connectivity?.isInternetReachable) return undefined;
  if (!isDue) return known;
  await check();
  return readRequiredUpdate();
}

async function readRequiredUpdate(): Promise<Release | undefined> {
  const release = parseRecord<Release>(await persistentStore.getItem(LAST_ANSWER));
  return Number(release.version) + MARGIN > Number(appInfo.buildNumber) ? release : undefined;
}

async function isCheckDue(): Promise<boolean> {
  const lastCheck = await persistentStore.getItem(LAST_CHECK);
  if (!lastCheck) return true;
  console.debug('Prev forceupdate check: ', lastCheck);
  // A clock that was set back must not put the checks off for ever.
  return !(Math.abs(Date.now() - Date.parse(lastCheck)) <= HOUR);
}

/** Keeps the answer, so that whoever must update still must when the app is opened again. */
async function check(): Promise<void> {
  await persistentStore.setItem(LAST_CHECK, String(new Date()));
  try {
    console.debug('[ForceUpdate] fetch versions.json');
    const release = findRelease(await within(REQUEST_TIMEOUT, fetchVersions()));
    if (release) await persistentStore.setItem(LAST_ANSWER, JSON.stringify(release));
    else await persistentStore.removeItem(LAST_ANSWER);
  } catch (error) {
    console.warn('[ForceUpdate] no versions', error instanceof Error ? error.message : error);
  }
}

async function fetchVersions(): Promise<VersionsFile> {
  const response = await fetchWhileConnected(getSetting('VERSIONS_URL') ?? '', { headers: { accept: 'application/json' } });
  if (!response.ok) throw new Error(`The versions file answers ${response.status}`);
  return (await response.json()) as VersionsFile;
}

function findRelease(file: VersionsFile): Release | undefined {
  const { bundleId } = appInfo;
  const path = file[bundleId] ?? bundleId.split('.').reduce<VersionsFile | undefined>((level, key) => level?.[key] as VersionsFile, file);
  if (!path) console.warn('[ForceUpdate] unknown app', bundleId);
  return (path as Releases | undefined)?.[Platform.OS === 'android' ? 'android' : 'ios'];
}
