import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ColorSVGName, SVGName } from '@/platform/config/types/drawings';
import { Box } from '@/platform/device/box';
import { Icon, type IconProps } from './Icon';
import { drawTextInfo, type TextInfoProps } from './TextInfo';

type Variant = Pick<IconProps<SVGName | ColorSVGName>, 'name' | 'style'>;

type Props = {
  icon: { active?: Variant; inactive?: Variant; disabled?: Variant };
  isActive?: boolean;
  disabled?: boolean;
  /** Whether the icon is a `SVG`, not a `ColorSVG` */
  isSimpleSvg?: boolean;
  text?: TextInfoProps;
  /** What screen readers say in place of a bare number */
  label?: string;
  textCustom?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

export function IconTextInfo({
  icon,
  isActive = true,
  disabled,
  isSimpleSvg,
  text,
  label,
  textCustom,
  containerStyle,
  testID,
  children,
}: Props) {
  const variant = (disabled && icon.disabled) || (isActive ? icon.active : icon.inactive);
  const drawIcon = (isSimpleSvg ? Icon.SVG : Icon.ColorSVG) as (icon: Variant) => ReactNode;
  return (
    <Box {...(label && { accessible: true, accessibilityRole: 'image', accessibilityLabel: label })} style={[styles.row, containerStyle]}>
      {drawIcon({ ...variant })}
      {drawTextInfo({ ...text, numberOfLines: 1, style: [styles.text, textCustom], testID, children })}
    </Box>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, text: { flexShrink: 1 } });
