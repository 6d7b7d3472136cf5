import { Platform } from 'react-native';
import type { TextStyleRecord, TextStyles } from '@/platform/config/types/textStyles';
import { Optima, OptimaDisplay } from './faces';

/** The headings' face is so much higher than its letters' size. */
const FACE_HEIGHT = 1.26;

function heading(fontSize: number, lineHeight: number): TextStyleRecord {
  // Android cuts off what leaves a text's box, as the letters of tight lines do: the foot of a "g", the accent of an "É".
  const beyond = Platform.OS === 'android' ? Math.max(0, Math.ceil((FACE_HEIGHT * fontSize - lineHeight) / 2)) : 0;
  return { fontSize, lineHeight, fontFamily: Optima.Regular, ...(beyond > 0 && { paddingVertical: beyond, marginVertical: -beyond }) };
}

// The sans face's own digits go below the line like old-style ones: fine in prose, restless in points, dates and times.
const fontVariant: TextStyleRecord['fontVariant'] = ['lining-nums'];
const light = { fontVariant, fontFamily: OptimaDisplay.Light, fontWeight: '300' } satisfies TextStyleRecord;
const book = { fontVariant, fontFamily: OptimaDisplay.Book, fontWeight: '400' } satisfies TextStyleRecord;
// Letters that the face lacks, such as Korean ones, come from the system's font in this weight; the face itself has only one.
const bold = { ...book, fontWeight: '600' } satisfies TextStyleRecord;
const caps = { ...bold, letterSpacing: 1.16, textTransform: 'uppercase' } satisfies TextStyleRecord;

const textStyles: TextStyles = {
  display: { fontSize: 72, lineHeight: 80, ...book, fontWeight: '500' },
  'heading-xl': heading(64, 66),
  'heading-l': heading(56, 64),
  'heading-m': heading(48, 56),
  'heading-s': heading(40, 48),
  'heading-xs': heading(32, 38),
  'heading-xxs': heading(24, 32),
  // These two set no size, only the face, without which the system's own font would show.
  subtitle: { fontFamily: OptimaDisplay.Light },
  navigation: { fontFamily: OptimaDisplay.Light },

  'body-large': { fontSize: 24, lineHeight: 32, fontFamily: Optima.Regular },
  'body-large-bold': { fontSize: 24, lineHeight: 32, fontVariant, fontFamily: Optima.Bold, fontWeight: '600' },
  'body-medium': { fontSize: 20, lineHeight: 24, fontFamily: Optima.Regular },
  body: { fontSize: 16, lineHeight: 24, ...light },
  'body-italic': { fontSize: 16, lineHeight: 24, ...light },
  'body-bold': { fontSize: 16, lineHeight: 24, ...bold },
  'body-bold-caps': { fontSize: 14, lineHeight: 16, ...caps },
  'body-small': { fontSize: 12, lineHeight: 16, ...light },
  'body-small-bold': { fontSize: 12, lineHeight: 16, ...light, fontWeight: '400' },
  'body-small-bold-caps': { fontSize: 12, lineHeight: 16, ...caps },

  'all-caps-large': { fontSize: 14, lineHeight: 16, ...caps },
  'all-caps': { fontSize: 12, lineHeight: 16, ...caps },
  'label-disclaimer': { fontSize: 10, lineHeight: 16, ...book },

  'hero-header': heading(27, 35.1),
  'hero-header-s': heading(22, 28.6),
  'hero-title': { ...heading(72, 86.4), fontWeight: '700' },
  'hero-title-mobile': { ...heading(48, 57.6), fontWeight: '700' },
  'hero-subtitle-mobile': { ...heading(14, 16.8), fontWeight: '400' },
};

export default textStyles;
