/*
 * Shows a person's initials in a circle of the given size. Fonts, default colour and container
 * style come from the build's settings, and the props take precedence over them.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';

type Props = {
  size: number;
  firstName?: string | null;
  lastName?: string | null;
  /**
   * When absent, size decides: 30 and above takes the large font, anything below it the small one.
   */
  textType?: TextStyleKey;
  textColor?: ColorName;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const { username: smallFont, usernameLarge: largeFont = 'body-large' } = platformConfigStore.platformFonts.home.photo ?? {};
const { textColor: defaultColor = 'primary3' } = platformConfigStore.platformConstants['no-photo'] ?? {};
const { container } = platformConfigStore.platformStyles['no-photo'] ?? {};

/**
 * Array.from splits by code point, so a character such as 𠮷 stays whole where name[0] would halve
 * it. A missing or empty name gives no initial.
 */
const initialOf = (name?: string | null) => Array.from(name ?? '')[0]?.toUpperCase() ?? '';

/** The initials of someone who has no photo */
export function NoPhoto({ size, firstName, lastName, textType, textColor = defaultColor, style, testID }: Props) {
  return (
    <View style={[styles.circle, { width: size, height: size }, container, style]}>
      <Text
        type={textType ?? (size >= 30 ? largeFont : smallFont)}
        color={textColor}
        // The circle does not grow with the font.
        maxFontSizeMultiplier={1}
        testID={testID && `${testID}-title`}
      >
        {initialOf(firstName) + initialOf(lastName)}
      </Text>
    </View>
  );
}

/**
 * A radius of 100 keeps the shape round up to a size of 200.
 */
const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 100, backgroundColor: colors.primaryWhite },
});
