/*
 * Covers its parent with a translucent veil and a spinner whose shade contrasts with the veil's
 * colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Loading } from '@/platform/components/elementary/Loading';
import { colors } from '@/platform/config/assets';

type Props = { backgroundColor?: string; style?: StyleProp<ViewStyle>; testID?: string };

/**
 * Short forms such as "#fff", names and colours with alpha do not match and fall back to white,
 * because isDark reads exactly three pairs of digits.
 */
const sixDigits = /^#[\da-f]{6}$/i;

const isDark = (color: string): boolean => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16));
  // Weighted brightness on a scale of 0 to 255. "#336699" gives 15.2 + 59.9 + 17.4 = 92.6, below
  // 128, so it is dark and gets the light spinner.
  return 0.299 * red + 0.587 * green + 0.114 * blue < 128;
};

/** A veil over what is loading. Pages hand it the colour of their header, which may be "transparent": then it is white. */
export function LoadingOverlay({ backgroundColor = '', style, testID = '' }: Props) {
  const color = sixDigits.test(backgroundColor) ? backgroundColor : colors.primaryWhite;
  return (
    <View aria-busy style={[styles.veil, { backgroundColor: colors.opacity(color, 85) }, style]}>
      <Loading color={isDark(color) ? 'light-content' : 'dark-content'} testID={`${testID}-loading-overlay`} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 25,
  },
});
