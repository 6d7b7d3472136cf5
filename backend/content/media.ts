import { statSync } from 'node:fs';
import { extname } from 'node:path';
import type { BrightcoveVideo, MediaContent } from '../../platform/api/generated/schema.ts';
import { uuidOf } from './identity.ts';
import { picture } from './pictures.ts';

const films = ['serum-ritual', 'lipstick-turn'] as const;
const firstVideo = 6_300_000_000_000;
/** One film lasts longer than an hour. */
const WORKSHOP = 1006;

/** The sample file, without its ending, that plays for a video of the video service. */
export function filmOf(brightcoveId: string): string | undefined {
  const number = Number(brightcoveId) - firstVideo;
  if (number === WORKSHOP) return 'workshop';
  return number > 0 && number < 10_000 ? films[number % films.length] : undefined;
}

export function video(number: number, name: string, posterPath?: string): BrightcoveVideo {
  const brightcoveId = String(firstVideo + number);
  const poster = picture(posterPath ?? `videos/${filmOf(brightcoveId)}.jpg`);
  return {
    __typename: 'BrightcoveVideo',
    id: `video-${number}`,
    uuid: uuidOf(`video ${number}`),
    name,
    type: 'Video',
    duration: '0:12',
    brightcoveId,
    poster,
    thumbnail: poster,
  };
}

export const pictureMedia = (path: string, caption?: string): MediaContent => ({
  __typename: 'MediaContent',
  id: caption ? `${path} ${caption}` : path,
  type: 'Image',
  name: caption ?? null,
  image: picture(path, caption),
});

export const videoMedia = (number: number, name: string, posterPath?: string): MediaContent => ({
  __typename: 'MediaContent',
  id: `media-video-${number}`,
  type: 'Video',
  name,
  video: video(number, name, posterPath),
});

/** `file` is a document in `backend/files`, with its ending. */
export const documentMedia = (file: string, name: string): MediaContent => ({
  __typename: 'MediaContent',
  id: `documents/${file} ${name}`,
  type: 'File',
  name,
  document: {
    __typename: 'DocumentDTO',
    id: `documents/${file} ${name}`,
    type: 'File',
    name: name + extname(file),
    size: statSync(new URL(`../files/documents/${file}`, import.meta.url)).size,
    url: `/documents/${file}`,
  },
});
