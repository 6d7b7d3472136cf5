import { getSetting } from '@/platform/device/settings';
import { playsStreams } from '@/platform/device/videoView';
import type { VideoSecrets } from '@/platform/media/videoSecrets';
import { secureUri } from '@/platform/utils/text';

type Source = { src?: string; type?: string; container?: string; width?: number };

/** More is wasted on a phone. */
const LARGEST_WIDTH = 1280;

function choose(sources: Source[]): string | undefined {
  const stream = playsStreams && sources.find(({ type }) => type === 'application/x-mpegURL');
  const files = sources.filter(({ container }) => container === 'MP4').sort((one, other) => (other.width ?? 0) - (one.width ?? 0));
  return (stream || files.find(({ width = 0 }) => width <= LARGEST_WIDTH) || files.at(-1))?.src;
}

/** Asks the video service where a video plays from. */
export async function getVideoSource({ accountId, policyKey }: VideoSecrets, videoId: string): Promise<string> {
  const service = getSetting('BRIGHTCOVE_PLAYBACK_URL') ?? 'https://edge.api.brightcove.com/playback/v1';
  const response = await fetch(`${service}/accounts/${encodeURIComponent(accountId)}/videos/${encodeURIComponent(videoId)}`, {
    headers: { accept: `application/json;pk=${policyKey}` },
  });
  if (!response.ok) throw new Error(`The video service refuses a video with status ${response.status}`);
  const source = choose(((await response.json()) as { sources?: Source[] }).sources ?? []);
  if (!source) throw new Error('The video service has no source that plays here');
  return secureUri(source);
}
