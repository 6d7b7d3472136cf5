import { Bundle, type Maybe } from '@/platform/api/generated/schema';
import { getItemKind } from '@/platform/content/bundles';
import { type LocalFirst, tryGetLocalURL } from './localFiles';

export type PictureSize = 'sm' | 'md' | 'lg' | 'xl';

/** A picture as the backend returns it, with its renditions */
export type Picture = { url?: Maybe<string>; style?: Maybe<Partial<Record<PictureSize, Maybe<string>>>> };

type Video = { brightcoveId?: Maybe<string>; poster?: Maybe<Picture>; thumbnail?: Maybe<Picture> };

/** A picture itself, or a picture or video inside its record */
export type MediaRecord = Picture & { image?: Maybe<Picture>; video?: Maybe<Video> };

type Downloadable = { bundle?: Maybe<string>; preview?: Maybe<MediaRecord> };

/** Whether people may load an item down from its card */
export const isDownload = ({ bundle, preview }: Downloadable): boolean =>
  Boolean(getItemKind(bundle)?.isLesson || bundle === Bundle.Video || (bundle === Bundle.Resource && preview?.video?.brightcoveId));

/** The picture that stands for a media record */
export function getPreviewBff(media: Maybe<MediaRecord>): Picture | undefined {
  if (media?.style) return media;
  const video = media?.video;
  return (video?.poster?.url ? video.poster : video?.thumbnail) ?? media?.image ?? undefined;
}

/** The rendition of a picture, or the picture itself where there is none: its downloaded copy first */
export function getImageOrThumbnailBffUri(picture: Maybe<Picture>, size?: PictureSize): LocalFirst | undefined {
  const address = (size && picture?.style?.[size]) || picture?.url;
  return address ? tryGetLocalURL(address) : undefined;
}
