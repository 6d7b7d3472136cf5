import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import { Icon } from '@/platform/components/elementary/Icon';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { homeRoutes } from '@/platform/constants/routes';
import { useNotificationsContext } from '@/platform/notifications/NotificationsContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { NotificationIndicator } from './NotificationIndicator';

const { indicator } = platformConfigStore.platformStyles['notification-bell'] ?? {};

/** Opens the notification centre, and says whether anything waits there. */
export function NotificationBell({ testID = '' }: { testID?: string }) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
  const { unreadCount } = useNotificationsContext();
  const { f } = useTranslations();

  const open = () => {
    void sendAE_NavigationUsed(homeRoutes.NOTIFICATIONS, null, { navigation_type: 'notification' });
    navigation.navigate(homeRoutes.NOTIFICATIONS);
  };
  const news = unreadCount > 0 && f('navigation.items.notifications.badge', { notifications: unreadCount });
  return (
    <TouchableOpacity
      onPress={open}
      accessibilityLabel={[f('navigation.items.notifications'), news].filter(Boolean).join(', ')}
      hitSlop={10}
      testID={`${testID}-notification-bell`}
    >
      <Icon.SVG name="Bell" style={{ color: colors.primaryWhite }} />
      {unreadCount > 0 && <NotificationIndicator style={[styles.indicator, indicator]} testID={`${testID}-notification-indicator`} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ indicator: { top: 1, end: -1 } });
