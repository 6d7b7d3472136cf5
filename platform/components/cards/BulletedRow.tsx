import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { TextInfo } from '@/platform/components/elementary/TextInfo';
import type { ColorName } from '@/platform/config/types/palette';
import { BULLET_SYMBOL } from '@/platform/constants/limits';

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
    <View style={[styles.frame, containerStyle]} testID={`${testID}-metadata`}>
      <View style={styles.row}>
        {facts.map((fact, index) => (
          <View key={index} style={styles.fact}>
            <View style={styles.bullet}>
              {index > 0 && (
                <TextInfo color={colorName} style={style}>
                  {BULLET_SYMBOL}
                </TextInfo>
              )}
            </View>
            <View style={styles.text}>{fact}</View>
          </View>
        ))}
      </View>
    </View>
  );
}

const BULLET_WIDTH = 12;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // The places before the first facts of all lines lie outside of the frame.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4, marginStart: -BULLET_WIDTH },
  fact: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  bullet: { width: BULLET_WIDTH, alignItems: 'center' },
  text: { flexShrink: 1 },
});
