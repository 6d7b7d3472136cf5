import type { TextStyle } from 'react-native';

export type TextStyleKey =
  | 'display'
  | `heading-${'xl' | 'l' | 'm' | 's' | 'xs' | 'xxs'}`
  | 'subtitle'
  | `body-large${'' | '-bold'}`
  | 'body-medium'
  | `body${'' | '-italic' | '-bold' | '-bold-caps'}`
  | `body-small${'' | '-bold' | '-bold-caps'}`
  | `all-caps${'' | '-large'}`
  | 'label-disclaimer'
  | 'navigation'
  | `hero-header${'' | '-s'}`
  | `hero-title${'' | '-mobile'}`
  | 'hero-subtitle-mobile';

/** How a text is set; its colour comes from elsewhere. */
export type TextStyleRecord = Pick<
  TextStyle,
  | 'fontFamily'
  | 'fontSize'
  | 'lineHeight'
  | 'fontWeight'
  | 'fontVariant'
  | 'letterSpacing'
  | 'textTransform'
  | 'paddingVertical'
  | 'marginVertical'
>;

export type TextStyles = Record<TextStyleKey, TextStyleRecord> & {
  /** Style that hidden passwords have on top */
  'secure-input'?: TextStyle;
};
