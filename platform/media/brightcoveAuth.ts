import { getSetting } from '@/platform/device/settings';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';

export type BrightcoveAuth = { access_token: string; token_type: string };

/** A token for the management interface of the video service */
export async function getBrightcoveAuth(clientId: string, secretKey: string): Promise<BrightcoveAuth> {
  const response = await fetchWhileConnected(getSetting('BRIGHTCOVE_OAUTH_URL') ?? 'https://oauth.brightcove.com/v4/access_token', {
    method: 'POST',
    headers: {
      accept: 'application/json',
      'content-type': 'application/x-www-form-urlencoded',
      authorization: `Basic ${btoa(`${clientId}:${secretKey}`)}`,
    },
    body: 'grant_type=client_credentials',
  });
  if (!response.ok) throw new Error(`The video service refuses a token with status ${response.status}`);
  return (await response.json()) as BrightcoveAuth;
}
