import type { ReactNode } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Animated, { FadeOut } from 'react-native-reanimated';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { HEADER_HEIGHT, scrollSettings } from './constants';
import { FloatingBar } from './FloatingBar';
import { followScroll } from './followScroll';
import { getHeaderByType } from './headers/getHeaderByType';
import { headerThemeOf, type PageHeaderProps } from './headers/headerTheme';
import { PageRefreshControl } from './PageRefreshControl';
import { ScreenFrame } from './ScreenFrame';
import { StatusBarStrip } from './StatusBarStrip';
import { useScrollOffset } from './useScrollOffset';

/** What pages that scroll have in common */
export type PageFrameProps = PageHeaderProps & {
  screenBackgroundColor?: string;
  disableBounces?: boolean;
  enableRefresh?: boolean;
  onFocus?: () => unknown;
  onBlur?: () => unknown;
};

type Scroller = {
  scrolling: ScrollViewProps;
  /** Header that scrolls above the content */
  top: ReactNode;
  /** Whether the content begins below a header that stays */
  isBelowSticky: boolean;
};

type Props = PageFrameProps & {
  isLoading: boolean;
  isRefreshing: boolean;
  refresh: () => void;
  onEndReached?: () => unknown;
  /** Content that comes and goes with the floating headers */
  footer?: ReactNode;
  /** Draws the scrolling content. */
  children: (scroller: Scroller) => ReactNode;
};

/** The headers of a page, its refresh and its veil around whatever scrolls in it */
export function PageFrame({ isLoading, isRefreshing, refresh, onEndReached, footer, children, ...page }: Props) {
  const { screenBackgroundColor, disableBounces, enableRefresh, onFocus, onBlur, testID = '' } = page;
  const { headerBackgroundColor } = headerThemeOf(page);
  const { topHeaderComponent, floatingComponent, stickyComponent } = getHeaderByType(page);
  // Whoever waits can still leave by a bar that stays.
  const { top: statusBarHeight } = useSafeAreaInsets();
  const { showFloating, handleScroll } = useScrollOffset({ onEndReached });
  useFocusedScreen(
    () => void tell(onFocus),
    () => void tell(onBlur),
  );

  const scrolling: ScrollViewProps = {
    ...scrollSettings,
    bounces: !disableBounces,
    overScrollMode: disableBounces ? 'never' : 'auto',
    ...(floatingComponent && followScroll(handleScroll)),
    refreshControl: enableRefresh ? (
      <PageRefreshControl refreshing={isRefreshing} onRefresh={refresh} testID={`${testID}-refresh-control`} />
    ) : undefined,
  };
  const top = (
    <>
      <View style={[styles.beyondTop, { backgroundColor: headerBackgroundColor }]} />
      {topHeaderComponent}
    </>
  );
  const float = (content: ReactNode) => (
    <FloatingBar visible={showFloating || Boolean(stickyComponent)} slide={HEADER_HEIGHT} statusBarColor={headerBackgroundColor}>
      {content}
    </FloatingBar>
  );

  return (
    <ScreenFrame style={{ backgroundColor: screenBackgroundColor }} testID={testID}>
      <StatusBarStrip {...page} isRefreshing={isRefreshing} testID={testID} />
      {/* A title that stays is read first, one that comes with scrolling last. */}
      {stickyComponent && float(stickyComponent)}
      {children({ scrolling, top, isBelowSticky: Boolean(stickyComponent) })}
      {floatingComponent && float(floatingComponent)}
      {footer && float(footer)}
      {isLoading && (
        <Animated.View exiting={FadeOut} style={[styles.veil, stickyComponent && { top: HEADER_HEIGHT + statusBarHeight }]}>
          <LoadingOverlay backgroundColor={headerBackgroundColor} testID={testID} />
        </Animated.View>
      )}
    </ScreenFrame>
  );
}

async function tell(listener?: () => unknown) {
  try {
    await listener?.();
  } catch (error) {
    console.warn('A page failed on coming to the front or leaving it', error);
  }
}

const styles = StyleSheet.create({
  beyondTop: { position: 'absolute', bottom: '100%', left: 0, right: 0, height: 1000 },
  veil: { ...StyleSheet.absoluteFill, zIndex: 25 },
});
