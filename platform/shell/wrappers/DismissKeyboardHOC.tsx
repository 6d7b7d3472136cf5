import type { ComponentType } from 'react';
import { Keyboard, Platform, Pressable, StyleSheet } from 'react-native';

// In browsers, the area takes the focus from the field by itself, and even a press in a field rises to it.
const dismiss = Platform.OS === 'web' ? undefined : Keyboard.dismiss;

/** A press beside the fields of a screen puts the keyboard away. */
export const DismissKeyboardHOC = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenDismissingKeyboard(props: Props) {
    return (
      <Pressable style={styles.area} onPress={dismiss} accessible={false} tabIndex={-1}>
        <Screen {...props} />
      </Pressable>
    );
  };

const styles = StyleSheet.create({ area: { flex: 1 } });
