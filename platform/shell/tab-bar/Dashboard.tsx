import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsNavigationContext } from '@/platform/analytics/AnalyticsNavigationContext';
import { colors } from '@/platform/config/assets';
import { DASHBOARD_HEIGHT } from '@/platform/constants/limits';
import { tabs } from '@/platform/constants/routes';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_ANDROID, IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useKeyboardShown } from '@/platform/utils/useKeyboardShown';
import { useTabBarVisible } from './tabBarVisible';
import { TabButton, type TabIcons } from './TabButton';
import { useTabPress } from './useTabPress';

type Props = Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> & { icons: TabIcons };

/** The tab bar */
export function Dashboard({ state, descriptors, navigation, icons }: Props) {
  const isVisible = useTabBarVisible();
  // Android would lift the bar onto the keyboard.
  const isCovered = useKeyboardShown() && IS_ANDROID;
  const { isLandscape, screenWidth } = useOrientationContext();
  const press = useTabPress({ state, navigation });

  const { updateActiveTab } = useAnalyticsNavigationContext();
  const currentTab = state.routes[state.index]!;
  useEffect(() => updateActiveTab(currentTab.name), [updateActiveTab, currentTab.name]);

  if (!isVisible) return null;
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, IS_TABLET_SCREEN && (isLandscape ? styles.centred : styles.spread), isCovered && styles.covered]}
    >
      {state.routes
        .filter(({ name }) => name !== tabs.SEARCH_RESULTS)
        .map((route) => (
          <TabButton
            key={route.key}
            name={route.name}
            options={descriptors[route.key]!.options}
            icons={icons}
            isCurrent={route === currentTab}
            onPress={() => press(route)}
            // A desk's window that is zoomed has no room for that.
            style={isLandscape && screenWidth >= 850 && styles.apart}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: DASHBOARD_HEIGHT, backgroundColor: colors.blackAbsolute },
  spread: { justifyContent: 'space-evenly' },
  centred: { justifyContent: 'center' },
  apart: { marginHorizontal: 30 },
  covered: { display: 'none' },
});
