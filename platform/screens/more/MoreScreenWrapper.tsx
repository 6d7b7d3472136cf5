import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { useDashboardAnalytics } from '@/platform/analytics/useUserAnalytics';
import type { PageHandlers } from '@/platform/components/page/useScrollPageHandlersRef';
import { useTabNavigation } from '@/platform/shell/tab-bar/tabScroll';
import { useFocusedScreen, useReloadAfterOutage } from '@/platform/utils/screenFocus';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { MoreContextProvider } from './MoreContext';
import { useMoreData } from './useMoreData';

/** Milliseconds after which the rows are there to press though some may still come */
const PATIENCE = 3000;

/** Loads what the menu needs to know for the page around and the rows inside. */
export function MoreScreenWrapper({ ref, children }: { ref?: Ref<PageHandlers>; children: ReactNode }) {
  const menu = useRef<HostInstance>(null);
  useTabNavigation(menu, true);
  const { refetch, isMissing, ...data } = useMoreData();
  useDashboardAnalytics();
  useImperativeHandle(ref, () => ({
    onInit: () => Promise.race([refetch(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]),
  }));
  useReloadAfterOutage(refetch);
  // The menu works without its data, but rows are missing until it comes.
  useFocusedScreen(() => isMissing && void refetch());
  return (
    <View ref={menu} collapsable={false} style={styles.menu}>
      <MoreContextProvider {...data}>{children}</MoreContextProvider>
    </View>
  );
}

// The developers' row and the version stand in the space below the menu.
const styles = StyleSheet.create({
  menu: { flexGrow: 1, padding: screenSized({ tablet: 48, default: 24 }), paddingBottom: 70 },
});
