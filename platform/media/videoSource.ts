import { getSetting } from '@/platform/device/settings';
import { playsStreams } from '@/platform/device/videoView';
import { secureUri } from '@/platform/utils/text';
import { getVideoSecrets, type VideoAccount } from './videoSecrets';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';

type Source = { src?: string; type?: string; container?: string; width?: number };

/** More is wasted on a phone. */
const LARGEST_WIDTH = 1280;

function chooseFile(sources: Source[]): string | undefined {
  const files = sources.filter(({ container }) => container === 'MP4').sort((one, other) => (other.width ?? 0) - (one.width ?? 0));
  return (files.find(({ width = 0 }) => width <= LARGEST_WIDTH) ?? files.at(-1))?.src;
}

async function fetchSources({ accountId, policyKey }: VideoAccount, videoId: string, isResent = false): Promise<Source[]> {
  const service = getSetting('BRIGHTCOVE_PLAYBACK_URL') ?? 'https://edge.api.brightcove.com/playback/v1';
  const address = `${service}/accounts/${encodeURIComponent(accountId)}/videos/${encodeURIComponent(videoId)}`;
  const response = await fetchWhileConnected(address, { headers: { accept: `application/json;pk=${policyKey}` } }, { isResent });
  if (!response.ok) throw new Error(`The video service refuses a video with status ${response.status}`);
  return ((await response.json()) as { sources?: Source[] }).sources ?? [];
}

/** Asks the video service where a video plays from. */
export async function getVideoSource(account: VideoAccount, videoId: string): Promise<string> {
  const sources = await fetchSources(account, videoId);
  const stream = playsStreams && sources.find(({ type }) => type === 'application/x-mpegURL');
  const source = (stream && stream.src) || chooseFile(sources);
  if (!source) throw new Error('The video service has no source that plays here');
  return secureUri(source);
}

/**
 * The address of a video's file, which can be kept on the device; null where there is only a stream. A download that fails waits
 * until the app comes back to the front or online.
 */
export const getOfflineVideoUrl = async (videoId: string, accountId?: string | null): Promise<string | null> =>
  secureUri(chooseFile(await fetchSources(getVideoSecrets(accountId), videoId, true))) ?? null;
