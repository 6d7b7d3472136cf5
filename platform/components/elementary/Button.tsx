/*
 * Draws a button with a centred label and an optional icon after it. `disabled` is turned into a
 * state, and type and state together pick the look of the box, the label and the icon, so the
 * three change as one. Most of that look comes from the platform config, which is read when the
 * module loads.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { withButtonAnalyticsContext } from '@/platform/analytics/wrappers/buttons';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import type { ButtonSize, ButtonType } from '@/platform/config/types/kitStyles';
import { Icon } from './Icon';
import { Text } from './Text';
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';

export type ButtonProps = Omit<TouchableOpacityProps, 'children'> & {
  label?: string;
  /**
   * `small` also extends the touch area by 10 above and below, unless the caller passes a
   * `hitSlop`.
   */
  size?: ButtonSize;
  type?: ButtonType;
  labelStyle?: StyleProp<TextStyle>;
  /** Name of a `ColorSVG` */
  icon?: ColorSVGName;
};

const fonts = platformConfigStore.platformFonts.elementary.button;
const { container, buttonMixins, labelMixins } = platformConfigStore.platformStyles.elementary.button;

/**
 * Stroke of the icon. The lookup has no fallback, so a new button type needs both states here.
 */
const iconColors = {
  primary: { active: colors.primaryWhite, inactive: colors.primaryWhite },
  secondary: { active: colors.primaryBlack, inactive: colors.inactive1 },
  tertiary: { active: colors.primaryWhite, inactive: colors.inactive1 },
};

/**
 * `props` is spread after the role and `hitSlop`, so a caller can replace those, but before
 * `testID`, `disabled` and `style`, which are set here.
 */
export function Button({ label, size = 'large', type = 'primary', disabled, style, labelStyle, icon, testID, ...props }: ButtonProps) {
  const state = disabled ? 'inactive' : 'active';
  // Later styles win. On an active button the caller's `style` comes after this look and can
  // change it; on a disabled one the look comes last, so a caller's background cannot hide the
  // state.
  const look = buttonMixins.type[type][state];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={size === 'small' ? { top: 10, bottom: 10 } : undefined}
      {...props}
      testID={testID}
      disabled={disabled}
      style={[styles.button, container, styles[size], buttonMixins.size?.[size], disabled ? [style, look] : [look, style]]}
    >
      <Text
        type={size === 'large' ? fonts.large.text : fonts.small.text}
        color="primaryWhite"
        style={[styles.label, labelMixins.type[type][state], labelStyle]}
        testID={testID && `${testID}-text`}
      >
        {label}
      </Text>
      {icon && (
        <View style={styles.icon}>
          <Icon.ColorSVG name={icon} style={{ width: 24, height: 24, stroke: iconColors[type][state] }} />
        </View>
      )}
    </TouchableOpacity>
  );
}

/** A button whose presses are reported */
export const ButtonAE = withButtonAnalyticsContext(Button);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  large: { paddingVertical: 8 },
  small: { paddingVertical: 4 },
  label: { textAlign: 'center', flexShrink: 1 },
  icon: { width: 24, marginStart: 8, alignItems: 'center' },
});
