import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { drawText } from '@/platform/device/plainText';
import type { LabelProps } from './Label';

export type TextInfoProps = LabelProps;

/** Draws a `TextInfo` without a component of its own, for the many that each card has. */
export function drawTextInfo({ type, color, style, ...props }: TextInfoProps) {
  const { platformStyles, platformFonts, textStyles } = platformConfigStore;
  const font = type ?? platformFonts['text-info'];
  return drawText({
    accessibilityRole: 'text',
    ...props,
    style: [platformStyles['text-info'], font && textStyles[font], color && { color: colors[color] }, style],
  });
}

/** Small print about a thing: its kind, duration, points or likes */
export const TextInfo = (props: TextInfoProps) => drawTextInfo(props);
