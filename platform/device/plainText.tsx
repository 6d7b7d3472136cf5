import { Text, type TextProps } from 'react-native';

export type PlainTextProps = Pick<
  TextProps,
  'children' | 'style' | 'numberOfLines' | 'ellipsizeMode' | 'accessibilityRole' | 'accessibilityLabel' | 'testID'
>;

/** A text that nobody presses, that stands in no other text and holds none */
export const drawText = (props: PlainTextProps) => <Text {...props} />;
