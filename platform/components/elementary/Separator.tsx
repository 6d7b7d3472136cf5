import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';

const { separator } = platformConfigStore.platformStyles.elementary;

export const Separator = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.line, separator, style]} />;

const styles = StyleSheet.create({ line: { height: 1, maxHeight: 1, flexGrow: 1 } });
