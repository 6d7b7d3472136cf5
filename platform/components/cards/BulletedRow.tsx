import { Children, Fragment, type ReactNode } from 'react';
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

/** Facts on one line, with bullets between those that there are */
export function BulletedRow({ children, colorName, style, containerStyle, testID = '' }: Props) {
  const facts = Children.toArray(children).filter((child) => child !== '' && child !== 0);
  return (
    <View style={[styles.row, containerStyle]} testID={`${testID}-metadata`}>
      {facts.map((fact, index) => (
        <Fragment key={index}>
          {index > 0 && (
            <TextInfo color={colorName} style={style}>
              {BULLET_SYMBOL}
            </TextInfo>
          )}
          {fact}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 } });
