/*
 * Draws a small round dot over the corner of whatever holds it; the caller decides when to show
 * it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

/**
 * Read once when the module loads, so later changes to the configuration don't reach the dot.
 */
const { notificationBubbleColor = colors.secondary2 } = platformConfigStore.platformConstants['notification-indicator'] ?? {};

/** The dot that says that there is something unread */
export const NotificationIndicator = ({ style, testID }: { style?: StyleProp<ViewStyle>; testID?: string }) => (
  <View style={[styles.dot, { backgroundColor: notificationBubbleColor }, style]} testID={testID} />
);

const styles = StyleSheet.create({ dot: { position: 'absolute', top: 0, end: 0, width: 8, height: 8, borderRadius: 4 } });
