/*
 * Sizes a picture gallery and hands it to the carousel. `MediaBlock` works out its measures from
 * the screen's width and orientation, while `MediaBlockTablet` takes the column measures of
 * `useArticleParagraphStyle`. Both share the same carousel settings, so the limit of five items
 * and the test ID follow one rule.
 */
import { type ImageStyle, View, type ViewStyle } from 'react-native';
import { MediaCarousel } from '@/platform/components/video/MediaCarousel';
import type { MediaItem } from '@/platform/components/video/Poster';
import { platformConfigStore } from '@/platform/config/store';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { useArticleParagraphStyle } from './useArticleParagraphStyle';

type GalleryProps = { media?: readonly MediaItem[] | null; uuid?: string | null; testID?: string };

type Props = GalleryProps & {
  style?: ViewStyle & { accentColor?: string };
  fullWidth?: boolean;
  imageResizeMode?: ImageStyle['resizeMode'];
  posterStyle?: ImageStyle;
};

const { horizontalMargin } = platformConfigStore.platformConstants.paragraphs['media-block'];

const HEIGHT_SHARE = 0.78;
const LANDSCAPE_MARGIN = 128;

const gallery = (testID = '') => ({ maxMediaCount: 5, sliderName_AE: 'Gallery', testID: `${testID}-media-carousel` });

export function MediaBlock({ testID, style, media, uuid, fullWidth, imageResizeMode = 'contain', posterStyle }: Props) {
  const { isLandscape, screenWidth } = useOrientationContext();
  const landscapeWidth = screenWidth - 2 * LANDSCAPE_MARGIN;
  // A portrait screen 400 wide gives 400 * 0.78 = 312. A landscape screen 800 wide first loses 128
  // on either side, so 544 * 0.78 = 424.32 becomes 424.
  const height = Math.round((isLandscape ? landscapeWidth : screenWidth) * HEIGHT_SHARE);
  const portraitWidth = fullWidth ? screenWidth : screenWidth - 2 * horizontalMargin;
  // `posterStyle` is spread last, so a caller can replace any of these values, even with
  // undefined.
  const item: ImageStyle = {
    alignSelf: 'center',
    width: isLandscape ? landscapeWidth : portraitWidth,
    // A single picture takes its own height.
    height: media && media.length > 1 ? height : undefined,
    maxHeight: height,
    resizeMode: imageResizeMode,
    ...posterStyle,
  };
  const carousel = <MediaCarousel uuid={uuid} media={media} style={style} posterStyle={item} {...gallery(testID)} />;
  // `fullWidth` drops the wrapper's margin in both orientations, but widens the picture only in
  // portrait.
  return fullWidth ? carousel : <View style={{ marginStart: isLandscape ? LANDSCAPE_MARGIN : horizontalMargin }}>{carousel}</View>;
}

export function MediaBlockTablet({ testID, media, uuid }: GalleryProps) {
  const { imageStyle, containerStyle } = useArticleParagraphStyle();
  return <MediaCarousel uuid={uuid} media={media} style={containerStyle} posterStyle={imageStyle} {...gallery(testID)} />;
}
