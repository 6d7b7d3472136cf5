import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { withButtonAnalyticsContext } from '@/platform/analytics/wrappers/buttons';
import { colors } from '@/platform/config/assets';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { Icon } from './Icon';
import { Text, type TextProps } from './Text';
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';

export type LinkProps = Omit<TouchableOpacityProps, 'children'> & {
  label?: string;
  fontType?: TextStyleKey;
  color?: ColorName;
  disabledColor?: ColorName;
  /** Ground that the icon lies on: dark for "primary" */
  type?: 'primary' | 'secondary';
  /** Name of a `ColorSVG` */
  icon?: ColorSVGName;
  iconStyle?: DrawingProps;
  /** Style of the block that holds text, underline and icon */
  style?: StyleProp<ViewStyle>;
  /** Style of the pressable area */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textProps?: TextProps;
  numberOfLines?: number;
  /** Number of characters that longer labels are cut to */
  maxLength?: number;
  hideTextDecorationLine?: boolean;
};

const defaultFont = platformConfigStore.platformFonts.elementary.link.default;
const { defaultColor } = platformConfigStore.platformStyles.elementary.link;

const shorten = (label?: string, maxLength?: number) =>
  label && maxLength && label.length > maxLength ? `${label.slice(0, maxLength).trim()}...` : label;

export function Link({
  label,
  fontType = defaultFont,
  color = defaultColor,
  disabledColor = 'inactive1',
  disabled,
  type = 'primary',
  icon,
  iconStyle,
  style,
  containerStyle,
  textStyle,
  textProps,
  numberOfLines,
  maxLength,
  hideTextDecorationLine,
  testID,
  ...props
}: LinkProps) {
  const linkColor = disabled ? disabledColor : color;
  const colorValue = linkColor && colors[linkColor];
  const iconColor = disabled ? colors.inactive1 : colors.primaryBlack;
  return (
    <TouchableOpacity
      accessibilityRole="link"
      hitSlop={{ top: 10, bottom: 10, left: 6, right: 6 }}
      testID={testID}
      {...props}
      style={containerStyle}
      disabled={disabled}
    >
      <View style={style}>
        <Text
          type={fontType}
          color={linkColor}
          style={[textStyle, disabled && { color: colorValue }]}
          numberOfLines={numberOfLines}
          testID={testID && `${testID}-text`}
          {...textProps}
        >
          {shorten(label, maxLength)}
        </Text>
        {!hideTextDecorationLine && <View style={[styles.underline, { backgroundColor: colorValue }]} />}
        {icon && (
          <View style={styles.icon}>
            <Icon.ColorSVG
              name={icon}
              style={{ width: 24, height: 24, stroke: type === 'primary' ? colors.primaryWhite : iconColor, ...iconStyle }}
            />
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

/** A link whose presses are reported */
export const LinkAE = withButtonAnalyticsContext(Link);

const styles = StyleSheet.create({
  underline: { width: '100%', height: 1 },
  icon: { width: 24, marginStart: 8 },
});
