/*
 * Draws a round icon with a title below it, as one button of a grid of social networks. Fonts and
 * tablet styles come from the platform config, the colours from the theme, and the width from the
 * screen. What a press does is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenSized } from '@/platform/utils/responsive/useScreenOriented';

type Props = { type: string; iconName?: ColorSVGName; onPress: () => void; themed?: Themed; testID?: string };

/**
 * Read once as the module loads, so the config has to be in the store before this file is first
 * imported.
 */
const { iconTitleFont } = platformConfigStore.platformFonts['social-button'];
/**
 * Applied on tablets alone. The landscape part comes after the tablet part, so it wins where both
 * set the same property.
 */
const look = platformConfigStore.platformStyles.home?.['connect-section']?.iconTouchable;

/** A social network that a brand is on */
export function SocialButton({ type, iconName, onPress, themed, testID }: Props) {
  const { isLandscape } = useOrientationContext();
  // The division sets how many buttons fit in a row: three by default, six on tablets. At a width
  // of 390 a button gets 390 / 3 - 24 = 106, and its margins of 4 on both sides make 114, so three
  // take 342.
  const width = useScreenSized(({ screenWidth }) => ({ small: 104, default: screenWidth / 3 - 24, tablet: screenWidth / 6 - 24 }));
  // Without a theme all four are undefined, and the styles fall back to their defaults.
  const { connectIconBackground, connectIconBorder, connectIconStroke, connectIconTitle } = themed?.colors ?? {};
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.button, { width }, IS_TABLET_SCREEN && [look?.tablet, isLandscape && look?.landscape]]}
      testID={testID}
    >
      <View style={[styles.circle, { backgroundColor: connectIconBackground, borderColor: connectIconBorder }]}>
        <Icon.ColorSVG name={iconName} style={{ stroke: connectIconStroke }} />
      </View>
      <Text type={iconTitleFont} colorValue={connectIconTitle}>
        {type}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 16, marginHorizontal: 4, marginBottom: 40 },
  circle: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 24 },
});
