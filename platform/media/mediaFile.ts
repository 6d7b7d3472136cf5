import { type MediaRecord, type PictureSize } from '@/platform/offline/media';
import { getSetting } from '@/platform/device/settings';
import { getOfflineVideoUrl } from './videoSource';

const sizes: PictureSize[] = ['xl', 'lg', 'md', 'sm'];

/** The largest rendition of a picture */
export function getMediaDownloadImgUrl({ image }: MediaRecord): string | undefined {
  const size = sizes.find((name) => image?.style?.[name]);
  return size && (image?.style?.[size] ?? undefined);
}

/** The file of a hosted video; a second account is asked where the first refuses. */
export async function findVideoFile(videoId: string): Promise<string | null> {
  try {
    return await getOfflineVideoUrl(videoId);
  } catch (error) {
    const fallback = getSetting('BRIGHTCOVE_FALLBACK_ACCOUNT_ID');
    if (!fallback) throw error;
    return getOfflineVideoUrl(videoId, fallback);
  }
}

const endings: Partial<Record<string, string>> = { Image: 'jpg', Video: 'mp4' };

/** What stands after the last dot of a file's name; for a name without one, what such media usually have */
export function getFileExtension(url: string, mediaType: string): string {
  const name = url.split(/[?#]/)[0]!.split('/').at(-1)!;
  return /\.([a-z\d]{1,5})$/i.exec(name)?.[1] ?? endings[mediaType] ?? 'jpg';
}
