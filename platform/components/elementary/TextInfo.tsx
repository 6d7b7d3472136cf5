import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { drawText } from '@/platform/device/plainText';
import type { LabelProps } from './Label';

export type TextInfoProps = LabelProps;

/** Small print about a thing: its kind, duration, points or likes */
export function TextInfo({ type, color, style, ...props }: TextInfoProps) {
  const { platformStyles, platformFonts, textStyles } = platformConfigStore;
  return drawText({
    accessibilityRole: 'text',
    ...props,
    style: [platformStyles['text-info'], textStyles[type ?? platformFonts['text-info']], color && { color: colors[color] }, style],
  });
}
