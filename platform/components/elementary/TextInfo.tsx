import { Text as NativeText } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { TextProps } from './Text';

export type TextInfoProps = Omit<TextProps, 'colorValue'>;

/** Small print about a thing: its kind, duration, points or likes */
export function TextInfo({ type, color, style, ...props }: TextInfoProps) {
  const { platformStyles, platformFonts, textStyles } = platformConfigStore;
  return (
    <NativeText
      accessibilityRole="text"
      {...props}
      style={[platformStyles['text-info'], textStyles[type ?? platformFonts['text-info']], color && { color: colors[color] }, style]}
    />
  );
}
