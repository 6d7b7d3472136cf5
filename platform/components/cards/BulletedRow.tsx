import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { drawTextInfo } from '@/platform/components/elementary/TextInfo';
import type { ColorName } from '@/platform/config/types/palette';
import { BULLET_SYMBOL } from '@/platform/constants/limits';
import { Box } from '@/platform/device/box';

type Props = {
  children: ReactNode;
  /** Colour of the bullets, whose text style is `style` */
  colorName?: ColorName;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Facts on one line, with bullets between those that there are; where a line breaks, the bullet is left out */
export function BulletedRow({ children, colorName, style, containerStyle, testID = '' }: Props) {
  const facts = Children.toArray(children).filter((child) => child !== '' && child !== 0);
  return (
    <Box style={[styles.frame, containerStyle]} testID={`${testID}-metadata`}>
      <Box style={styles.row}>
        {facts.map((fact, index) => (
          <Box key={index} style={styles.fact}>
            {drawTextInfo({ color: colorName, style: [style, styles.bullet], children: index > 0 && BULLET_SYMBOL })}
            <Box style={styles.text}>{fact}</Box>
          </Box>
        ))}
      </Box>
    </Box>
  );
}

const BULLET_WIDTH = 12;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // The places before the first facts of all lines lie outside of the frame.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4, marginStart: -BULLET_WIDTH },
  fact: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  bullet: { width: BULLET_WIDTH, textAlign: 'center' },
  text: { flexShrink: 1 },
});
