import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import { OrderRTLElement, ScaleRTLElement } from '@/platform/components/elementary/RTLElements';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import { type OrientationState, useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { HomeScreenConstants } from './HomeScreenConstants';

type Props = {
  title: string;
  description: string;
  image?: string | null;
  onPress: () => void;
  /** Number of tiles that share the row */
  trapdoorsCount: number;
  useFixedSizeImages: boolean;
  testID: string;
};

const { PADDING_HORIZONTAL, SIDES_PADDING_HORIZONTAL } = HomeScreenConstants;
const { tabletPaddingHorizontal } = platformConfigStore.platformConstants.home['trapdoor-section'] ?? {};
const titleFont = platformConfigStore.platformFonts.home['trapdoor-section']?.title ?? 'heading-xs';
const { marginTop, fontColor, stroke, arrowHeight, imageBorderRadius = 4 } = platformConfigStore.platformStyles.home['trapdoor-section'];

function getWidth({ screenWidth, isLandscape }: OrientationState, count: number, isFixed: boolean): number {
  if (!IS_TABLET_SCREEN) return screenWidth - 2 * PADDING_HORIZONTAL;
  if (isFixed) return (screenWidth - 2 * SIDES_PADDING_HORIZONTAL - 6 * PADDING_HORIZONTAL) / 3;
  const padding = tabletPaddingHorizontal?.(isLandscape) ?? PADDING_HORIZONTAL;
  return (screenWidth - 2 * (SIDES_PADDING_HORIZONTAL - padding) - 2 * padding * count) / count;
}

/** A picture over a title with an arrow */
export function TrapdoorSection({ title, description, image, onPress, trapdoorsCount, useFixedSizeImages, testID }: Props) {
  const orientation = useOrientationContext();
  const width = getWidth(orientation, trapdoorsCount, useFixedSizeImages);
  // On upright tablets, where three tiles share a row, titles would break.
  const isNarrow = width < 240;
  const height = IS_TABLET_SCREEN && !orientation.isLandscape ? width : 0.9 * width;
  return (
    <TouchableOpacity onPress={onPress} style={{ width }} testID={testID}>
      <Image uri={image} style={{ width, height, borderRadius: imageBorderRadius }} testID={`${testID}-image`} />
      <View style={[styles.heading, { marginTop, maxWidth: isNarrow ? width : width - 28 }]}>
        <OrderRTLElement>
          <Text type={isNarrow ? 'heading-xxs' : titleFont} colorValue={fontColor} style={styles.title} testID={`${testID}-title`}>
            {title}
          </Text>
          <View style={styles.arrow}>
            <ScaleRTLElement>
              <Icon.ColorSVG name="ArrowAction" style={{ stroke, height: arrowHeight }} testID={`${testID}-arrow-icon`} />
            </ScaleRTLElement>
          </View>
        </OrderRTLElement>
      </View>
      <Text type="body" colorValue={fontColor} testID={`${testID}-description`}>
        {description}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 8 },
  title: { flexShrink: 1 },
  arrow: { alignSelf: 'flex-start', marginStart: 8 },
});
