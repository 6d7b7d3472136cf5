/*
 * Draws the black bar at the top of a screen, with a back button, the caller's content and a
 * search button in a row. It runs up under the phone's status bar by adding the safe area to both
 * its height and its top padding. A ground placed above the bar continues its colour when the
 * screen is pulled down too far.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { colors } from '@/platform/config/assets';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import { platformConfigStore } from '@/platform/config/store';
import { OUTSIDE_UNREACHABLE_MARGIN } from '@/platform/constants/limits';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { BackButtonAE } from './BackButton';
import { SearchButton } from './SearchButton';

/** Height of the black bar below the phone's status bar */
export const HEADER_HEIGHT = screenSized({ default: 56, tablet: 76 });

/**
 * A brand may leave this entry out; the text colour then falls back to white and the bar keeps its
 * own look.
 */
const { textStyle, containerStyle: brandStyle } = platformConfigStore.platformStyles.header['black-header'] ?? {};
// Unlike the styles, this value stands outside the headers' group.
const maskColor = platformConfigStore.platformConstants['black-header']?.outsideBlackMaskBGColor ?? colors.blackAbsolute;

type Props = {
  onBackPress?: () => void;
  onSearchPress?: () => void;
  /**
   * When false, an empty box of 24 by 24 takes the button's place, so the row still spreads its
   * content between two sides.
   */
  showBack?: boolean;
  color?: string;
  /** Whether to leave out the ground that over-scrolling shows above the bar */
  hideBlackMaskOutside?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Wins over `color` for the back button, which spreads this style after its own colours and
   * size.
   */
  backButtonStyle?: DrawingProps;
  testID?: string;
  /** Content between the two buttons */
  children?: ReactNode;
};

export function BlackHeader({
  onBackPress,
  onSearchPress,
  showBack = true,
  color = textStyle?.color ?? colors.primaryWhite,
  hideBlackMaskOutside = false,
  containerStyle,
  backButtonStyle,
  testID = '',
  children,
}: Props) {
  // With an inset of 40 on a phone, the bar is 56 + 40 = 96 high and its content keeps the 56
  // below the padding. A height in the brand's style or in `containerStyle` would replace that
  // sum.
  const { top } = useSafeAreaInsets();
  return (
    <View>
      {!hideBlackMaskOutside && <View style={styles.mask} />}
      <View style={[styles.bar, { height: HEADER_HEIGHT + top, paddingTop: top }, brandStyle, containerStyle]}>
        {showBack ? (
          <BackButtonAE onPress={onBackPress} colorValue={color} style={backButtonStyle} testID={`${testID}-back-button`} />
        ) : (
          <View style={styles.placeholder} testID={`${testID}-placeholder`} />
        )}
        {children}
        <SearchButton onPress={onSearchPress} color={color} testID={testID} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mask: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    height: OUTSIDE_UNREACHABLE_MARGIN,
    backgroundColor: maskColor,
  },
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    backgroundColor: colors.blackAbsolute,
    zIndex: 200,
    ...commonStyles.headerBottomBorder,
  },
  placeholder: { width: 24, height: 24 },
});
