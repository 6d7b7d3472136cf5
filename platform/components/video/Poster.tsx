import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import type { Maybe } from '@/platform/api/generated/schema';
import { Image } from '@/platform/components/elementary/Image';
import { colors } from '@/platform/config/assets';
import type { Video } from '@/platform/constants/routeParams';
import { tryGetLocalURL } from '@/platform/offline/localFiles';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { DownloadButton, type DownloadOptions } from './DownloadButton';
import { VideoPreview } from './VideoPreview';

type Picture = { url?: Maybe<string>; caption?: Maybe<string> };

/** A picture or a video: the type says which. */
export type MediaItem = {
  id?: Maybe<string>;
  type?: Maybe<string>;
  image?: Maybe<Picture>;
  video?: Maybe<Video & { poster?: Maybe<Picture> }>;
};

type Props = {
  uuid?: Maybe<string>;
  media: MediaItem;
  download?: DownloadOptions;
  imageStyle?: StyleProp<ImageStyle>;
  testID?: string;
};

const addressOf = (picture: Maybe<Picture>) => picture?.url && tryGetLocalURL(picture.url).uri;

export function Poster({ uuid, media: { type, image, video }, download, imageStyle, testID = '' }: Props) {
  const { screenWidth } = useOrientationContext();
  const size = { width: screenWidth, height: Math.round(screenWidth * 0.56) };
  const given = StyleSheet.flatten(imageStyle);
  const button = download && download.options.length > 0 && <DownloadButton {...download} testID={testID} />;

  if (type === 'Video' && video) {
    const { poster, ...playable } = video;
    return (
      <View style={styles.ground}>
        <VideoPreview
          uuid={uuid}
          video={playable}
          previewUri={addressOf(poster)}
          screenType="unknown"
          style={{ ...size, ...given, height: given?.height ?? size.height }}
          testID={`${testID}-image`}
        />
        <View style={[styles.over, { width: given?.width ?? '100%' }]}>{button}</View>
      </View>
    );
  }
  if (type !== 'Image' || !image) return null;
  return (
    <Image uri={addressOf(image)} style={{ resizeMode: 'contain', ...size, ...given }} testID={testID}>
      {button}
    </Image>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.blackAbsolute },
  over: { position: 'absolute', top: 0, pointerEvents: 'box-none' },
});
