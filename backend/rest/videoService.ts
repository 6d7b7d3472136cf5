/*
 * Stands in for a video service: it gives out access tokens and describes the files, images and
 * playback of a video. `forVideo` wraps the three video routes; it checks access, finds the film
 * for the id and lets `tell` shape the answer. The sources need a token from the first route,
 * playback needs the policy key, and images need neither.
 */
import { randomUUID } from 'node:crypto';
import { filmOf, lengthOf } from '../content/media.ts';
import { json, type Route, type RouteCall } from '../routes.ts';
import { sampleVideoAccount } from '../videoAccount.ts';

const { clientId, secretKey, policyKey } = sampleVideoAccount;

/** Answers for a known video with what `tell` makes of its files' address, without their endings. */
const forVideo =
  (tell: (file: string, id: string) => unknown, isAllowed: (request: Request) => boolean = () => true) =>
  ({ request, params, state }: RouteCall) => {
    // Access comes before the lookup, so a caller without it gets a 401 even for an unknown video.
    if (!isAllowed(request)) return json([{ error_code: 'UNAUTHORIZED' }], 401);
    const film = filmOf(params.id!);
    return film ? json(tell(`${state.address}/videos/${film}`, params.id!)) : json([{ error_code: 'RESOURCE_NOT_FOUND' }], 404);
  };

const sources = (file: string) => [{ container: 'MP4', codec: 'H264', type: 'video/mp4', src: `${file}.mp4`, width: 960, height: 540 }];
const images = (file: string) => ({ poster: { src: `${file}.jpg` }, thumbnail: { src: `${file}.jpg` } });

/** Tokens that this service gave out need no memory: they carry their mark. */
const mark = 'sample-video-';
const hasToken = (request: Request) => request.headers.get('authorization')?.startsWith(`Bearer ${mark}`) ?? false;
/**
 * The key may come as `pk=` within the accept header or alone in a header of its own.
 */
const hasPolicy = (request: Request) =>
  request.headers.get('accept')?.includes(`pk=${policyKey}`) || request.headers.get('bcov-policy') === policyKey;

/**
 * In the playback answer, `duration` is the film's length times 1000, so 90 becomes 90000. Its
 * `filmOf` can't come back empty there, because `forVideo` calls `tell` only after finding the
 * film.
 */
export const videoRoutes: Route[] = [
  {
    method: 'POST',
    path: '/video/access_token',
    handle: ({ request }) => {
      // Basic authentication: id and secret, joined by a colon, in base64.
      const expected = `Basic ${Buffer.from(`${clientId}:${secretKey}`).toString('base64')}`;
      if (request.headers.get('authorization') !== expected) return json({ error: 'invalid_client' }, 401);
      return json({ access_token: mark + randomUUID(), token_type: 'Bearer', expires_in: 300 });
    },
  },
  { method: 'GET', path: '/video/accounts/:account/videos/:id/sources', handle: forVideo(sources, hasToken) },
  // Posters are there for everyone.
  { method: 'GET', path: '/video/accounts/:account/videos/:id/images', handle: forVideo(images) },
  {
    method: 'GET',
    path: '/video/playback/accounts/:account/videos/:id',
    handle: forVideo(
      (file, id) => ({
        id,
        duration: 1000 * lengthOf(filmOf(id)!),
        poster: `${file}.jpg`,
        thumbnail: `${file}.jpg`,
        sources: sources(file),
      }),
      hasPolicy,
    ),
  },
];
