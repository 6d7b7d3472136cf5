/*
 * Fetches the pictures of a hosted video and returns the parsed body under data. The poster and
 * its src are optional, so callers must expect either to be absent.
 */
import { getSetting } from '@/platform/device/settings';
import { getTokenFromAuth } from '@/platform/utils/text';
import type { BrightcoveAuth } from './brightcoveAuth';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';

type Answer = { data: { poster?: { src?: string } } };

/** A video that people have just sent has no poster yet. */
export async function getBrightcoveVideoImages(accountId: string, videoId: string, auth?: BrightcoveAuth): Promise<Answer> {
  const service = getSetting('BRIGHTCOVE_API_URL') ?? 'https://cms.api.brightcove.com/v1';
  // Encoding the ids keeps a slash or question mark in them from changing the path. Without auth
  // the spread adds nothing, and no authorization header is sent.
  const response = await fetchWhileConnected(
    `${service}/accounts/${encodeURIComponent(accountId)}/videos/${encodeURIComponent(videoId)}/images`,
    { headers: { accept: 'application/json', ...(auth && { authorization: getTokenFromAuth(auth) }) } },
  );
  // A refusal throws here, before its body could be taken for a list of pictures.
  if (!response.ok) throw new Error(`The video service refuses the pictures with status ${response.status}`);
  return { data: (await response.json()) as Answer['data'] };
}
