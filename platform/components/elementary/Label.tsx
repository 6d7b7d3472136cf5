import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { drawText, type PlainTextProps } from '@/platform/device/plainText';
import { textSide } from './textSide';

export type LabelProps = PlainTextProps & { type?: TextStyleKey; color?: ColorName };

/** Draws a `Label` without a component of its own. */
export const drawLabel = ({ type, color, style, ...props }: LabelProps) =>
  drawText({
    ...props,
    style: [textSide(), type && platformConfigStore.textStyles[type], color && { color: colors[color] }, style],
  });

/** A text of its own that nobody presses, for what is drawn in great numbers. All else is a `Text`. */
export const Label = (props: LabelProps) => drawLabel(props);
