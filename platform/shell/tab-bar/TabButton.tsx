import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { NotificationIndicator } from '@/platform/components/notifications/NotificationIndicator';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { SVGName } from '@/platform/config/types/drawings';
import { tabs } from '@/platform/constants/routes';
import { useNotificationsContext } from '@/platform/notifications/NotificationsContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { IS_ANDROID, IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { NewFeaturesTooltip } from './NewFeaturesTooltip';

type IconTable = Partial<Record<string, string>>;
/** The names of the drawings by tab */
export type TabIcons = { regular: IconTable; active: IconTable; disabled?: IconTable };

type TabOptions = BottomTabNavigationOptions & { tabBarTestID?: string };

const { tabFontType } = platformConfigStore.platformFonts.dashboard;
const { moreTabTitleKey } = platformConfigStore.platformConstants.dashboard;
const indicatorStyle = platformConfigStore.platformStyles['notification-bell']?.indicator;

function labelKeyOf(tab: string): string {
  if (tab === tabs.MORE_TAB) return moreTabTitleKey;
  const word = tab.replaceAll(/\s/g, '');
  return `navigation.items.${word.charAt(0).toLowerCase()}${word.slice(1)}`;
}

type Props = {
  name: string;
  options: TabOptions;
  icons: TabIcons;
  isCurrent: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export function TabButton({ name, options, icons, isCurrent, onPress, style }: Props) {
  const { t } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const { tabBarTestID: testID = '', tabBarAccessibilityLabel } = options;
  const isDisabled = name === tabs.SOCIAL && !isInternetReachable;

  const { regular, active, disabled } = icons;
  const drawing = (isDisabled && disabled?.[name]) || (isCurrent ? active[name] : regular[name]);
  // A tab with half a pair would lose its icon, or get one, on being opened.
  const icon = regular[name] && active[name] && (
    <Icon.SVG name={drawing as SVGName} style={{ color: isDisabled ? colors.primary3 : colors.primaryWhite }} />
  );
  return (
    <TouchableOpacity
      onPress={onPress}
      disabled={isDisabled}
      accessibilityRole="tab"
      aria-selected={isCurrent}
      accessibilityLabel={tabBarAccessibilityLabel}
      style={[styles.button, IS_TABLET_SCREEN && styles.tabletButton, style]}
      testID={testID}
    >
      {name === tabs.MORE_TAB ? <MoreIcon testID={testID}>{icon}</MoreIcon> : icon}
      <Text
        type={IS_TABLET_SCREEN ? (isCurrent ? 'body-small-bold' : 'body-small') : tabFontType}
        color={isDisabled ? 'primary3' : 'primaryWhite'}
        numberOfLines={1}
        style={IS_TABLET_SCREEN ? styles.tabletLabel : isCurrent ? labelActive : label}
      >
        {t(labelKeyOf(name))}
      </Text>
    </TouchableOpacity>
  );
}

const featuresOfMore = ['notificationCenter'] as const;

/** The notifications are behind "More", and so is what is new. */
function MoreIcon({ children, testID }: { children: ReactNode; testID: string }) {
  const { unreadCount } = useNotificationsContext();
  return (
    <NewFeaturesTooltip featuresId={featuresOfMore} placement="top" testID={`${testID}-feature-tooltip`}>
      <View>
        {children}
        {unreadCount > 0 && <NotificationIndicator style={[styles.unread, indicatorStyle]} testID={`indicator-${testID}`} />}
      </View>
    </NewFeaturesTooltip>
  );
}

const plainLabel = { lineHeight: 12, letterSpacing: -0.24, textAlign: 'center', fontWeight: '400' } as const;
const { label = plainLabel, labelActive = { ...plainLabel, fontWeight: '700' } } = platformConfigStore.platformStyles.dashboard ?? {};

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  tabletButton: { flexDirection: 'row', gap: 8, maxWidth: 110 },
  unread: { bottom: 16, end: -5 },
  tabletLabel: { marginTop: IS_ANDROID ? 8 : 4 },
});
