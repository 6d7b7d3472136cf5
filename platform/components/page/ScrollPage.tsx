import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DASHBOARD_HEIGHT } from '@/platform/constants/limits';
import { vibrate } from '@/platform/device/haptics';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { useOnChange } from '@/platform/utils/useOnChange';
import { HEADER_HEIGHT } from './constants';
import { LoadFailure } from './LoadFailure';
import { PageFrame, type PageFrameProps } from './PageFrame';
import { PageItemContext } from './PageItemContext';
import { PageLoadingContext } from './PageLoadingContext';
import { ScrollIntoViewProvider } from './ScrollIntoView';
import { usePageInit } from './usePageInit';
import { useSafeAreaStyles } from './useSafeAreaStyles';
import type { PageHandlers } from './useScrollPageHandlersRef';

type ScrollPageProps = PageFrameProps &
  PageHandlers & {
    /** Content held at the bottom while a sticky or floating header is in view */
    footer?: ReactNode;
    /** Style of the content */
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
  };

/** The frame of a scrolling screen: its headers, first load, refresh and footer */
export function ScrollPage({ onInit, onRefresh, footer, style, children, ...frame }: ScrollPageProps) {
  const { screenBackgroundColor, testID = '' } = frame;
  const page = useRef<ScrollViewInstance>(null);
  const { stage, retry, settle } = usePageInit(onInit);
  const [isLoading, setLoading] = useState(false);
  const [item, setItem] = useState<PageFrameProps['headerContent']>();
  const { isRefreshing, refresh } = useRefresh(onRefresh, settle);
  // The same screen may be sent to another item: that begins at its top.
  useOnChange(frame.headerContent?.id, () => page.current?.scrollTo({ y: 0, animated: true }));

  const { statusBarAbsoluteView, contentView } = useSafeAreaStyles();
  const minHeight = useOrientationContext().screenHeight - useSafeAreaInsets().bottom - HEADER_HEIGHT - DASHBOARD_HEIGHT;
  const setPageLoading = (isOn: boolean) => {
    console.debug(`[ScrollPage] set page loading: ${isOn}`);
    setLoading(isOn);
  };

  return (
    <PageFrame
      {...frame}
      headerContent={item ?? frame.headerContent}
      isLoading={stage === 'loading' || isLoading}
      isRefreshing={isRefreshing}
      refresh={refresh}
      footer={footer && <View style={[styles.footer, { top: minHeight, backgroundColor: screenBackgroundColor }]}>{footer}</View>}
    >
      {({ scrolling, top, isBelowSticky }) => (
        <ScrollView
          {...scrolling}
          ref={page}
          style={[styles.page, footer ? { maxHeight: minHeight - statusBarAbsoluteView.height } : undefined]}
          contentContainerStyle={styles.fullHeight}
        >
          {top}
          <View style={[styles.fullHeight, contentView, isBelowSticky && styles.belowSticky, style]}>
            {stage === 'failed' && <LoadFailure onRetry={retry} testID={`${testID}-load-failure`} />}
            <PageLoadingContext value={setPageLoading}>
              <PageItemContext value={setItem}>
                <ScrollIntoViewProvider page={page}>{children}</ScrollIntoViewProvider>
              </PageItemContext>
            </PageLoadingContext>
          </View>
        </ScrollView>
      )}
    </PageFrame>
  );
}

function useRefresh(onRefresh: PageHandlers['onRefresh'], onDone: () => void) {
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    vibrate();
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

const styles = StyleSheet.create({
  page: { flex: 1 },
  fullHeight: { flexGrow: 1 },
  belowSticky: { paddingTop: HEADER_HEIGHT },
  footer: { position: 'absolute', left: 0, right: 0, height: 500, paddingTop: 24 },
});
