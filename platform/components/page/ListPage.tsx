import { type ComponentProps, type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { HEADER_HEIGHT } from './constants';
import { Fading } from './Fading';
import { getHeaderByType } from './headers/getHeaderByType';
import { headerThemeOf, type PageHeaderProps } from './headers/headerTheme';
import { ListPageContextProvider } from './ListPageContext';
import { LoadFailure } from './LoadFailure';
import { NoInternet } from './NoInternet';
import { PageRefreshControl } from './PageRefreshControl';
import { StatusBarStrip } from './StatusBarStrip';
import { useNewPageAtTop } from './useNewPageAtTop';
import { type ListLoaders, usePagedList } from './usePagedList';
import { useSafeAreaStyles } from './useSafeAreaStyles';
import { useScrollOffset } from './useScrollOffset';

/** What a screen may ask of its page */
export type ListPageHandle = {
  setPageLoader: (isOn: boolean) => void;
  reload: (argument?: unknown) => Promise<void>;
  refresh: () => Promise<void>;
};

export type ListPageProps<Item> = PageHeaderProps &
  ListLoaders<Item> &
  Pick<ComponentProps<typeof FlatList<Item>>, 'renderItem' | 'onViewableItemsChanged'> & {
    enableRefresh?: boolean;
    /** In place of the link under the list */
    enableLoadMoreOnEndReached?: boolean;
    pageLoading?: boolean;
    emptyStateLabel?: string;
    emptyStateContainerStyle?: StyleProp<ViewStyle>;
    emptyStateSubtitleComponent?: ReactElement;
    heroImageComponent?: ReactElement;
    screenBackgroundColor?: string;
    disableBounces?: boolean;
    /** A page that is sent to other content keeps its place. */
    disableScrollToTop?: boolean;
    onFocus?: () => unknown;
    onBlur?: () => unknown;
    ref?: Ref<ListPageHandle>;
  };

/** The frame of a screen that is one long list: its headers, pages and refresh */
export function ListPage<Item extends { id: string }>(props: ListPageProps<Item>) {
  const { renderItem, onViewableItemsChanged, enableRefresh, enableLoadMoreOnEndReached, pageLoading, onFocus, onBlur, ref } = props;
  const { emptyStateLabel, emptyStateContainerStyle, emptyStateSubtitleComponent, heroImageComponent } = props;
  const { screenBackgroundColor, disableBounces, disableScrollToTop, testID = '' } = props;
  const { headerBackgroundColor } = headerThemeOf(props);
  const { topHeaderComponent, floatingComponent, stickyComponent } = getHeaderByType(props);
  const { f } = useTranslations();

  const page = useRef<FlatList<Item>>(null);
  const { items, hasNextPage, activity, isMissing, reload, refresh, loadMore } = usePagedList(props);
  const [isLoaderOn, setPageLoader] = useState(false);
  useImperativeHandle(ref, () => ({ setPageLoader, reload, refresh }));
  const { showFloating, handleScroll } = useScrollOffset({});
  useFocusedScreen(onFocus, onBlur);
  useNewPageAtTop(() => {
    if (!disableScrollToTop) page.current?.scrollToOffset({ offset: 0, animated: true });
  });
  const { statusBarAbsoluteView } = useSafeAreaStyles();

  const isLoading = activity === 'first load' || activity === 'next page' || isLoaderOn || Boolean(pageLoading);
  const isEmpty = items.length === 0 && !isLoading && !isMissing;
  return (
    <ListPageContextProvider initialLoading={reload}>
      <View style={[styles.screen, { backgroundColor: screenBackgroundColor }]}>
        <StatusBarStrip {...props} isRefreshing={activity === 'refresh'} testID={testID} />
        <FlatList
          ref={page}
          data={items}
          keyExtractor={({ id }) => id}
          renderItem={renderItem}
          onViewableItemsChanged={onViewableItemsChanged}
          contentContainerStyle={styles.content}
          bounces={!disableBounces}
          overScrollMode={disableBounces ? 'never' : 'auto'}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          onScroll={floatingComponent ? handleScroll : undefined}
          scrollEventThrottle={50}
          // More cards at once would hold up a frame.
          maxToRenderPerBatch={2}
          onEndReached={enableLoadMoreOnEndReached && hasNextPage ? () => void loadMore() : undefined}
          refreshControl={
            enableRefresh ? (
              <PageRefreshControl
                refreshing={activity === 'refresh'}
                onRefresh={() => void refresh()}
                testID={`${testID}-refresh-control`}
              />
            ) : undefined
          }
          ListHeaderComponent={
            <>
              <View style={[styles.beyondTop, { backgroundColor: headerBackgroundColor }]} />
              {topHeaderComponent}
              {heroImageComponent}
              {stickyComponent && <View style={styles.belowSticky} testID={`${testID}-sticky-header-placeloder`} />}
            </>
          }
          ListFooterComponent={
            <View testID={`${testID}-footer`}>
              {hasNextPage && !enableLoadMoreOnEndReached && (
                <LinkAE
                  label={f('common.lists.loadMore')}
                  analyticsID="listing-more"
                  onPress={() => void loadMore()}
                  containerStyle={styles.more}
                  testID={`${testID}-more-results-button`}
                />
              )}
              {isMissing && !isLoading && <LoadFailure onRetry={() => void reload()} testID={`${testID}-load-failure`} />}
              {isEmpty && Boolean(emptyStateLabel) && (
                <View style={[styles.empty, emptyStateContainerStyle]}>
                  <Text type="body-large" color="primary3" style={styles.emptyText} testID={`${testID}-no-content`}>
                    {emptyStateLabel}
                  </Text>
                  {emptyStateSubtitleComponent}
                </View>
              )}
            </View>
          }
        />
        {(floatingComponent || stickyComponent) && (
          <Fading visible={showFloating || Boolean(stickyComponent)} slide={HEADER_HEIGHT} style={styles.overlay}>
            <View style={[statusBarAbsoluteView, { backgroundColor: headerBackgroundColor }]} />
            {stickyComponent}
            {floatingComponent}
          </Fading>
        )}
        {isLoading && <LoadingOverlay backgroundColor={headerBackgroundColor} testID={testID} />}
        <NoInternet style={styles.noInternet} testID={`${testID}-no-internet`} />
      </View>
    </ListPageContextProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1 },
  beyondTop: { position: 'absolute', bottom: '100%', left: 0, right: 0, height: 1000 },
  belowSticky: { height: HEADER_HEIGHT },
  more: { alignSelf: 'center', marginVertical: 24 },
  empty: { width: '100%', alignItems: 'center', justifyContent: 'center', padding: 24 },
  emptyText: { textAlign: 'center' },
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 20 },
  noInternet: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 30 },
});
