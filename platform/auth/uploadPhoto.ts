import type { ApolloClient } from '@apollo/client';
import { appendJpeg } from '@/platform/device/jpegUpload';
import { getSetting } from '@/platform/device/settings';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { renewToken } from './renewal';
import { getAccessTokenHeader } from './tokenStore';

type PhotoType = 'avatar' | 'hero';

/** Replaces the picture of the signed-in user, or the one at the top of the profile. */
export async function uploadPhoto(
  client: ApolloClient,
  photo: { path: string } | null | undefined,
  type: PhotoType = 'avatar',
): Promise<void> {
  await renewToken(client, false);
  if (!photo) return;
  const form = new FormData();
  await appendJpeg(form, 'image', photo.path, type === 'avatar' ? 'avatar.jpg' : 'hero.jpg');
  form.append('type', type);
  const response = await fetch(`${getSetting('API_BFF_URL') ?? ''}/upload/user-photo`, {
    method: 'POST',
    headers: {
      email: sessionStorage.getItem('email') ?? '',
      language: sessionStorage.getItem('language') ?? '',
      Authorization: await getAccessTokenHeader(),
    },
    body: form,
  });
  // The picture is there, whatever becomes of the token.
  await renewToken(client, true).catch((error: unknown) => console.warn('The token is not renewed after an upload', error));
  if (response.ok) return;

  const answer = JSON.stringify({ status: response.status, body: await response.text() });
  console.error('PHOTO ERROR', answer);
  throw new Error(answer);
}
