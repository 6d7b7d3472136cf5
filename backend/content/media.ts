import { statSync } from 'node:fs';
import { extname } from 'node:path';
import type { BrightcoveVideo, MediaContent } from '../../platform/api/generated/schema.ts';
import { uuidOf } from './identity.ts';
import { picture } from './pictures.ts';

/** The sample films; `workshop` lasts longer than an hour. */
export const films = [
  'serum-ritual',
  'lipstick-turn',
  'workshop',
  'counter',
  'candle',
  'vanity',
  'fragrance',
  'palette',
  'gifts',
  'brushes',
  'night-balm',
  'serum-ritual-tall',
] as const;
export type Film = (typeof films)[number];

const unusualLengths: Partial<Record<Film, number>> = { 'serum-ritual': 5, 'serum-ritual-tall': 5, 'lipstick-turn': 5, workshop: 3723 };
/** Full seconds that a sample film lasts */
export const lengthOf = (film: Film) => unusualLengths[film] ?? 6;

function tellTime(seconds: number) {
  const [hours, minutes, rest] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  const twoDigits = (number: number) => String(number).padStart(2, '0');
  return hours ? `${hours}:${twoDigits(minutes)}:${twoDigits(rest)}` : `${minutes}:${twoDigits(rest)}`;
}

/** The film that shows the same as a picture */
export const filmLike: Partial<Record<string, Film>> = {
  'products/serum-dropper.jpg': 'serum-ritual',
  'products/lipstick-rose.jpg': 'lipstick-turn',
  'products/lipstick-trio.jpg': 'lipstick-turn',
  'products/face-cream.jpg': 'workshop',
  'products/candle.jpg': 'candle',
  'products/perfume-amber.jpg': 'fragrance',
  'products/perfume-blush.jpg': 'fragrance',
  'products/eyeshadow-palette.jpg': 'palette',
  'products/gift-set.jpg': 'gifts',
  'products/brush-set.jpg': 'brushes',
  'products/night-balm.jpg': 'night-balm',
};

const firstVideo = 6_300_000_000_000;
/** Each film has room for so many videos, so that a video's id tells its film. */
const videosOfFilm = 10_000;

/** The sample file, without its ending, that plays for a video of the video service. */
export function filmOf(brightcoveId: string): Film | undefined {
  const number = Number(brightcoveId) - firstVideo;
  return number > 0 ? films[Math.floor(number / videosOfFilm)] : undefined;
}

export function video(number: number, name: string, film: Film, posterPath = `videos/${film}.jpg`): BrightcoveVideo {
  const poster = picture(posterPath);
  return {
    __typename: 'BrightcoveVideo',
    id: `video-${number}`,
    uuid: uuidOf(`video ${number}`),
    name,
    type: 'Video',
    duration: tellTime(lengthOf(film)),
    brightcoveId: String(firstVideo + films.indexOf(film) * videosOfFilm + number),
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

export const videoMedia = (number: number, name: string, film: Film, posterPath?: string): MediaContent => ({
  __typename: 'MediaContent',
  id: `media-video-${number}`,
  type: 'Video',
  name,
  video: video(number, name, film, posterPath),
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
