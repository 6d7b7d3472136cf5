import { Platform, type TextStyle } from 'react-native';
import type { ElementType } from '@/platform/components/markdown/parseMarkdown';

/** The text around a run */
export type Flow = {
  style: TextStyle;
  isHeading: boolean;
  /** Whether its size is that of a style for italic letters */
  isItalic?: boolean;
  /** Inline styles around the text, such as italic around bold */
  runs: readonly ElementType[];
};

const round = (value: number) => Math.round(value * 10) / 10;

/** Small letters for superscripts. Phones stand an embedded view on the line, which raises its text; browsers align the letters. */
export function raisedStyle({ style, isHeading, isItalic }: Flow): TextStyle {
  const { fontSize = 16, lineHeight = 24, fontFamily, fontWeight, color } = style;
  const size = round(fontSize * (isHeading ? 0.77 : 0.8));
  const raise =
    Platform.OS === 'web'
      ? // Firefox would lower the box by as much as its text has a `top`.
        { transform: [{ translateY: round(-0.35 * fontSize) }] }
      : { top: isItalic ? 0 : round(-0.03 * lineHeight) };
  // Taller letters would push the lines apart.
  return { fontSize: size, lineHeight: round(size * 1.2), fontFamily, fontWeight, color, ...raise };
}
