import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { DASHBOARD_HEIGHT } from '@/platform/constants/limits';
import { tapLightly } from '@/platform/device/haptics';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { HEADER_HEIGHT } from './constants';
import { Fading } from './Fading';
import { getHeaderByType } from './headers/getHeaderByType';
import { headerThemeOf, type PageHeaderProps } from './headers/headerTheme';
import { LoadFailure } from './LoadFailure';
import { NoInternet } from './NoInternet';
import { PageLoadingContext } from './PageLoadingContext';
import { PageRefreshControl } from './PageRefreshControl';
import { ScrollIntoViewProvider } from './ScrollIntoView';
import { StatusBarStrip } from './StatusBarStrip';
import { useNewPageAtTop } from './useNewPageAtTop';
import { usePageInit } from './usePageInit';
import { useSafeAreaStyles } from './useSafeAreaStyles';
import { useScrollOffset } from './useScrollOffset';
import type { PageHandlers } from './useScrollPageHandlersRef';

export type ScrollPageProps = PageHeaderProps &
  PageHandlers & {
    screenBackgroundColor?: string;
    disableBounces?: boolean;
    enableRefresh?: boolean;
    /** Held at the bottom, while a sticky or floating header is in view */
    footer?: ReactNode;
    /** Of the content */
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
  };

/** The frame of a scrolling screen: its headers, first load, refresh and footer */
export function ScrollPage(props: ScrollPageProps) {
  const {
    screenBackgroundColor,
    disableBounces,
    enableRefresh,
    onInit,
    onRefresh,
    onFocus,
    onEndReached,
    footer,
    style,
    testID = '',
  } = props;
  const { headerBackgroundColor } = headerThemeOf(props);
  const { topHeaderComponent, floatingComponent, stickyComponent } = getHeaderByType(props);

  const page = useRef<ScrollViewInstance>(null);
  const { stage, retry, settle } = usePageInit(onInit);
  const [isLoading, setLoading] = useState(false);
  const { isRefreshing, refresh } = useRefresh(onRefresh, settle);
  const { showFloating, handleScroll } = useScrollOffset({ onEndReached });
  useFocusCall(onFocus);
  useNewPageAtTop(() => page.current?.scrollTo({ y: 0, animated: true }));

  const { statusBarAbsoluteView: statusBarStrip, contentView } = useSafeAreaStyles();
  const minHeight = useOrientationContext().screenHeight - HEADER_HEIGHT - DASHBOARD_HEIGHT;
  const setPageLoading = (isOn: boolean) => {
    console.debug(`[ScrollPage] set page loading: ${isOn}`);
    setLoading(isOn);
  };

  return (
    <View style={[styles.screen, { backgroundColor: screenBackgroundColor }]}>
      <StatusBarStrip {...props} isRefreshing={isRefreshing} testID={testID} />
      <ScrollView
        ref={page}
        style={[styles.page, footer ? { maxHeight: minHeight - statusBarStrip.height } : undefined]}
        contentContainerStyle={styles.fullHeight}
        bounces={!disableBounces}
        overScrollMode={disableBounces ? 'never' : 'auto'}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        onScroll={floatingComponent ? handleScroll : undefined}
        scrollEventThrottle={50}
        refreshControl={
          enableRefresh ? (
            <PageRefreshControl refreshing={isRefreshing} onRefresh={refresh} testID={`${testID}-refresh-control`} />
          ) : undefined
        }
      >
        <View style={[styles.beyondTop, { backgroundColor: headerBackgroundColor }]} />
        {topHeaderComponent}
        <View style={[styles.fullHeight, contentView, stickyComponent && styles.belowSticky, style]}>
          {stage === 'failed' && <LoadFailure onRetry={retry} testID={`${testID}-load-failure`} />}
          <PageLoadingContext value={setPageLoading}>
            <ScrollIntoViewProvider page={page}>{props.children}</ScrollIntoViewProvider>
          </PageLoadingContext>
        </View>
      </ScrollView>
      {(floatingComponent || stickyComponent) && (
        <Fading visible={showFloating || Boolean(stickyComponent)} slide={HEADER_HEIGHT} style={styles.overlay}>
          <View style={[statusBarStrip, { backgroundColor: headerBackgroundColor }]} />
          {footer && <View style={[styles.footer, { top: minHeight, backgroundColor: screenBackgroundColor }]}>{footer}</View>}
          {stickyComponent}
          {floatingComponent}
        </Fading>
      )}
      {(stage === 'loading' || isLoading) && (
        <Animated.View exiting={FadeOut} style={styles.veil}>
          <LoadingOverlay backgroundColor={headerBackgroundColor} testID={testID} />
        </Animated.View>
      )}
      <NoInternet style={styles.noInternet} testID={`${testID}-no-internet`} />
    </View>
  );
}

function useRefresh(onRefresh: PageHandlers['onRefresh'], onDone: () => void) {
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    tapLightly();
    try {
      await onRefresh?.();
      onDone();
    } catch (error) {
      console.warn('A page failed to refresh', error);
    }
    setRefreshing(false);
  };
  return { isRefreshing, refresh: () => void refresh() };
}

function useFocusCall(onFocus: PageHandlers['onFocus']) {
  const navigation = use(NavigationContext);
  const call = useEffectEvent(async () => {
    try {
      await onFocus?.();
    } catch (error) {
      console.warn('A page failed on coming to the front', error);
    }
  });
  useEffect(() => navigation?.addListener('focus', () => void call()), [navigation]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  page: { flex: 1 },
  fullHeight: { flexGrow: 1 },
  belowSticky: { paddingTop: HEADER_HEIGHT },
  beyondTop: { position: 'absolute', top: -1000, left: 0, right: 0, height: 1000 },
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 20 },
  footer: { position: 'absolute', left: 0, right: 0, height: 500 },
  veil: { ...StyleSheet.absoluteFill, zIndex: 25 },
  noInternet: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 30 },
});
