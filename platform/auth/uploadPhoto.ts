import type { ApolloClient } from '@apollo/client';
import { appendJpeg } from '@/platform/device/jpegUpload';
import { getSetting } from '@/platform/device/settings';
import { checkLogin, getLogin } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';
import { getServingTokens, renewToken } from './renewal';
import { getAccessTokenHeader } from './tokenStore';

/** A large picture takes its time on a slow line. */
const TIMEOUT = 120_000;

type PhotoType = 'avatar' | 'hero';

/** A network that wants a login first answers with a page of its own. */
function hasId(body: string): boolean {
  try {
    return Boolean((JSON.parse(body) as { id?: string } | null)?.id);
  } catch {
    return false;
  }
}

/** Replaces the picture of the signed-in user, or the one at the top of the profile. It never becomes that of whoever signs in meanwhile. */
export async function uploadPhoto(
  client: ApolloClient,
  photo: { path: string } | null | undefined,
  type: PhotoType = 'avatar',
): Promise<void> {
  const login = getLogin();
  await getServingTokens(client, false);
  if (!photo) return;
  const form = new FormData();
  await appendJpeg(form, 'image', photo.path, type === 'avatar' ? 'avatar.jpg' : 'hero.jpg');
  form.append('type', type);
  const send = async () => {
    const authorization = await getAccessTokenHeader();
    checkLogin(login);
    return fetchWhileConnected(
      `${getSetting('API_BFF_URL') ?? ''}/upload/user-photo`,
      {
        method: 'POST',
        headers: {
          email: sessionStorage.getItem('email') ?? '',
          language: sessionStorage.getItem('language') ?? '',
          Authorization: authorization,
        },
        body: form,
      },
      { timeout: TIMEOUT },
    );
  };
  let response = await send();
  if (response.status === 401) {
    // The token has ended before its time.
    await renewToken(client, true);
    response = await send();
  }
  // The picture is there, whatever becomes of the token.
  await renewToken(client, true).catch((error: unknown) => console.warn('The token is not renewed after an upload', error));
  const body = await response.text();
  if (response.ok && hasId(body)) return;

  const answer = JSON.stringify({ status: response.status, body });
  console.error('PHOTO ERROR', answer);
  throw new Error(answer);
}
