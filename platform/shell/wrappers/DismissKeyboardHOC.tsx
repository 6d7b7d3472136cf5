import type { ComponentType } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { isPressInField } from '@/platform/device/userInput';

/** A press beside the fields of a screen puts the keyboard away. */
export const DismissKeyboardHOC = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenDismissingKeyboard(props: Props) {
    return (
      <Pressable style={styles.area} onPress={(press) => isPressInField(press) || Keyboard.dismiss()} accessible={false} tabIndex={-1}>
        <Screen {...props} />
      </Pressable>
    );
  };

const styles = StyleSheet.create({ area: { flex: 1 } });
