import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Fading } from './Fading';

type Props = {
  visible: boolean;
  /** Distance above its place that the bar comes from */
  slide?: number;
  statusBarColor?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Lies over the top of a screen's content, clear of the phone's status bar. */
export const FloatingBar = ({ visible, slide, statusBarColor: backgroundColor, style, children }: Props) => (
  <Fading visible={visible} slide={slide} style={[styles.bar, style]}>
    <View style={{ height: useSafeAreaInsets().top, backgroundColor }} />
    {children}
  </Fading>
);

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 20 } });
