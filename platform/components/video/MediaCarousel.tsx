import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CarouselAE } from '@/platform/components/carousels/Carousel';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { type OrientationState, useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { type MediaItem, Poster } from './Poster';

type Props = {
  /** Id of the content that the media belong to */
  uuid?: string | null;
  media?: readonly MediaItem[] | null;
  maxMediaCount?: number;
  /** Part of the screen's width that it has on a phone that lies on its side */
  share?: number;
  sliderName_AE?: string;
  sliderType_AE?: string;
  style?: ViewStyle & { accentColor?: string };
  /** Style of each picture */
  posterStyle?: StyleProp<ImageStyle>;
  testID?: string;
};

function sizeOf({ isLandscape, screenWidth }: OrientationState, share: number) {
  const [width, height] = isLandscape ? (IS_TABLET_SCREEN ? [0.44, 0.32] : [share, 0.78 * share]) : [1, 0.78];
  return { width: Math.round(screenWidth * width), height: Math.round(screenWidth * height) };
}

export function MediaCarousel({ uuid, media, maxMediaCount, share = 1, posterStyle, testID = '', ...props }: Props) {
  const size: ImageStyle = { ...sizeOf(useOrientationContext(), share), ...StyleSheet.flatten(posterStyle) };
  const { color } = platformConfigStore.platformStyles.paragraphs['media-caption'].text;
  const width = Number(size.width);
  return (
    <CarouselAE
      {...props}
      data={media?.slice(0, maxMediaCount)}
      itemWidth={width}
      testID={testID}
      renderItem={({ item, index }: { item: MediaItem; index: number }) => (
        <View>
          <Poster uuid={uuid} media={item} imageStyle={size} testID={`${testID}-image-${index}`} />
          {item.image?.caption && (
            <Text type="label-disclaimer" color={color} style={[styles.caption, { width }]} testID={`${testID}-title`}>
              {item.image.caption}
            </Text>
          )}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ caption: { textAlign: 'center', marginTop: 8, paddingHorizontal: 24 } });
