import { type LocalFirst, tryGetLocalURL } from './localFiles';

type Maybe<Value> = Value | null | undefined;

export type PictureSize = 'sm' | 'md' | 'lg' | 'xl';

/** A picture as the backend returns it, with its renditions */
export type Picture = { url?: Maybe<string>; style?: Maybe<Partial<Record<PictureSize, Maybe<string>>>> };

type Video = { brightcoveId?: Maybe<string>; poster?: Maybe<Picture>; thumbnail?: Maybe<Picture> };

/** A picture itself, or a picture or video inside its record */
export type MediaRecord = Picture & { image?: Maybe<Picture>; video?: Maybe<Video> };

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
