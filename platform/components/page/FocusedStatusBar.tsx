import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarStyle } from 'react-native';

/** Colours the icons of the phone's status bar while the screen is in front, so that covered screens have no say. */
export function FocusedStatusBar({ barStyle }: { barStyle?: StatusBarStyle }) {
  return useIsFocused() && barStyle ? <StatusBar barStyle={barStyle} animated /> : null;
}
