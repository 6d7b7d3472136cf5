import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

const { notificationBubbleColor = colors.secondary2 } = platformConfigStore.platformConstants['notification-indicator'] ?? {};

/** The dot that says that there is something unread */
export const NotificationIndicator = ({ style, testID }: { style?: StyleProp<ViewStyle>; testID?: string }) => (
  <View style={[styles.ring, style]} testID={testID}>
    <View style={[styles.dot, { backgroundColor: notificationBubbleColor }]} />
  </View>
);

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    end: -3,
    bottom: 6,
    width: 10,
    height: 10,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
