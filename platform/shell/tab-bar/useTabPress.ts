import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, StackActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { homeRoutes, moreRoutes, NAV_OVERLAYS, socialRoutes, tabs } from '@/platform/constants/routes';
import { bottomTabListener } from './bottomTabListener';

/** Milliseconds until a stack out of sight has gone back to its first screen */
const POP_TIME = 250;

const rootScreens: Partial<Record<string, string>> = {
  [tabs.HOME]: homeRoutes.HOME,
  [tabs.MORE_TAB]: moreRoutes.MORE,
  [tabs.SOCIAL]: socialRoutes.SOCIAL_FEED,
};

type Bar = Pick<BottomTabBarProps, 'state' | 'navigation'>;
type TabRoute = Bar['state']['routes'][number];

/** Gives what a press on a tab's button does. */
export function useTabPress({ state, navigation }: Bar): (tab: TabRoute) => void {
  const switching = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(switching.current), []);

  const open = ({ key, name, state: stack }: TabRoute) => {
    clearTimeout(switching.current);
    const overlay = NAV_OVERLAYS[name];
    if (overlay) return navigation.dispatch(CommonActions.navigate(overlay));

    const isCurrent = state.routes[state.index]?.key === key;
    const rootScreen = rootScreens[name];
    // Screens scroll to their top when the tab that shows them is pressed.
    if (navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true }).defaultPrevented) return;
    if (rootScreen && (isCurrent || name === tabs.MORE_TAB)) {
      return navigation.navigate(name, { screen: rootScreen, params: { scrollToTop: true }, pop: true });
    }
    if (!stack?.index) return navigation.navigate(name);
    navigation.dispatch({ ...StackActions.popToTop(), target: stack.key });
    switching.current = setTimeout(() => navigation.navigate(name), POP_TIME);
  };

  return (tab) => bottomTabListener.notifyListeners(() => open(tab), tab.name);
}
