import type { TextStyle, ViewStyle } from 'react-native';

const textProperty = /^(font|line|letter|color|text)/;
const pick = (style: TextStyle, isText: boolean) =>
  Object.fromEntries(Object.entries(style).filter(([name]) => textProperty.test(name) === isText));

/** The part of a style that sets letters */
export const textOnly = (style: TextStyle): TextStyle => pick(style, true);
/** The part of a style that places a block */
export const layoutOnly = (style: TextStyle): ViewStyle => pick(style, false);
