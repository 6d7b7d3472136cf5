/*
 * Turns a container's settings into the props that a list spreads onto itself, and tells whether
 * its floating header is due. One scroll handler feeds both the refresh bar and the threshold
 * check. The bar needs the latest offset before the finger lifts, because the release carries no
 * position of its own. `loading` swaps the footer for a spinner and also drives the refresh
 * control.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Loading } from '@/platform/components/elementary/Loading';
import { scrollSettings } from '@/platform/components/page/constants';
import { followScroll } from '@/platform/components/page/followScroll';
import { colors } from '@/platform/config/assets';
import { RefreshControl } from '@/platform/device/refreshControl';
import type { FormProps } from './Form';
import { type ScrollEvent, useScrollDirectionChange } from './useScrollDirection';

export type ListFormProps = FormProps & {
  loading?: boolean;
  /** Draws a header that scrolls with the items. */
  renderHeader?: () => ReactNode;
  renderFooter?: () => ReactNode;
  /** Called when the list is pulled down */
  handleRefreshData?: () => unknown;
};

/**
 * These two are merged with the container's own styles. `FlatListForm` and `SectionListForm`
 * spread `listProps` after the caller's settings, so other keys found in both are taken from here.
 */
type Look = { style?: StyleProp<ViewStyle>; contentContainerStyle?: StyleProp<ViewStyle> };

/** What every kind of list takes from its container */
export function useListForm(
  {
    loading,
    renderHeader,
    renderFooter,
    handleRefreshData,
    renderFloatingHeader,
    floatingHeaderThreshold,
    refreshBarParams,
    testID = '',
  }: ListFormProps,
  { style, contentContainerStyle }: Look = {},
  footerStyle?: StyleProp<ViewStyle>,
) {
  // Without a floating header the detection is off, so `active` stays false and scrolling causes
  // no render here.
  const { active, onScroll } = useScrollDirectionChange(Boolean(renderFloatingHeader), floatingHeaderThreshold);
  // Catches a throw as well as a rejection. The refresh control drops the promise, so an error let
  // through would surface as an unhandled rejection.
  const refresh = async () => {
    try {
      await handleRefreshData?.();
    } catch (error) {
      console.warn('A list failed to refresh', error);
    }
  };

  return {
    showFloatingHeader: active,
    listProps: {
      ...scrollSettings,
      ListHeaderComponent: <>{renderHeader?.()}</>,
      ListFooterComponent: loading ? (
        <Loading style={[styles.loading, footerStyle]} testID={`${testID}-loading`} />
      ) : (
        <>{renderFooter?.()}</>
      ),
      ...followScroll((event: ScrollEvent) => {
        refreshBarParams?.setOffsetY(event.nativeEvent.contentOffset.y);
        onScroll(event);
      }),
      onResponderRelease: () => refreshBarParams?.onResponderRelease(),
      refreshControl: handleRefreshData && (
        <RefreshControl refreshing={Boolean(loading)} onRefresh={() => void refresh()} tintColor={colors.transparent} />
      ),
      style: [styles.list, style],
      contentContainerStyle: [styles.content, contentContainerStyle],
    },
  };
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, backgroundColor: colors.primaryWhite },
  // Without the basis, browsers give it no height: half of the ring would lie beneath a sticky header.
  loading: { flex: 0, flexBasis: 'auto' },
});
