import { type ComponentProps, type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOnChange } from '@/platform/utils/useOnChange';
import { HEADER_HEIGHT } from './constants';
import { ListPageContextProvider } from './ListPageContext';
import { LoadFailure } from './LoadFailure';
import { PageFrame, type PageFrameProps } from './PageFrame';
import { type ListLoaders, usePagedList } from './usePagedList';

/** What a screen may ask of its page */
export type ListPageHandle = {
  setPageLoader: (isOn: boolean) => void;
  reload: (argument?: unknown) => Promise<void>;
  refresh: () => Promise<void>;
};

export type ListPageProps<Item> = PageFrameProps &
  ListLoaders<Item> &
  Pick<ComponentProps<typeof FlatList<Item>>, 'renderItem' | 'onViewableItemsChanged'> & {
    /** Whether the end of the list loads more by itself, without a link to press */
    enableLoadMoreOnEndReached?: boolean;
    pageLoading?: boolean;
    emptyStateLabel?: string;
    emptyStateContainerStyle?: StyleProp<ViewStyle>;
    emptyStateSubtitleComponent?: ReactElement;
    heroImageComponent?: ReactElement;
    /** Whether the page keeps its scroll position when it is sent to other content */
    disableScrollToTop?: boolean;
    ref?: Ref<ListPageHandle>;
  };

/** The frame of a screen that is one long list: its headers, pages and refresh */
export function ListPage<Item extends { id: string }>(props: ListPageProps<Item>) {
  const { onInit, onRefresh, onLoadMore, renderItem, onViewableItemsChanged, enableLoadMoreOnEndReached, pageLoading, ...others } = props;
  const { emptyStateLabel, emptyStateContainerStyle, emptyStateSubtitleComponent, heroImageComponent, disableScrollToTop, ref, ...frame } =
    others;
  const { testID = '' } = frame;
  const { f } = useTranslations();

  const page = useRef<FlatList<Item>>(null);
  const { items, hasNextPage, activity, isMissing, reload, refresh, loadMore } = usePagedList({
    onInit,
    onRefresh,
    onLoadMore,
  });
  const [isVeiled, setPageLoader] = useState(false);
  useImperativeHandle(ref, () => ({ setPageLoader, reload, refresh }));
  // The same screen may be sent to another item: that begins at its top.
  useOnChange(frame.headerContent?.id, () => {
    if (!disableScrollToTop) page.current?.scrollToOffset({ offset: 0, animated: true });
  });

  const isLoading = activity === 'first load' || activity === 'next page' || isVeiled || Boolean(pageLoading);
  const isEmpty = items.length === 0 && !isLoading && !isMissing;
  return (
    <ListPageContextProvider initialLoading={reload}>
      <PageFrame {...frame} isLoading={isLoading} isRefreshing={activity === 'refresh'} refresh={() => void refresh()}>
        {({ scrolling, top, isBelowSticky }) => (
          <FlatList
            {...scrolling}
            ref={page}
            data={items}
            keyExtractor={({ id }) => id}
            renderItem={renderItem}
            onViewableItemsChanged={onViewableItemsChanged}
            contentContainerStyle={styles.content}
            // More cards at once would hold up a frame.
            maxToRenderPerBatch={2}
            onEndReached={enableLoadMoreOnEndReached && hasNextPage ? () => void loadMore() : undefined}
            ListHeaderComponent={
              <>
                {top}
                {heroImageComponent}
                {isBelowSticky && <View style={styles.belowSticky} testID={`${testID}-sticky-header-placeloder`} />}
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
        )}
      </PageFrame>
    </ListPageContextProvider>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  belowSticky: { height: HEADER_HEIGHT },
  more: { alignSelf: 'center', marginVertical: 24 },
  empty: { width: '100%', alignItems: 'center', justifyContent: 'center', padding: 24 },
  emptyText: { textAlign: 'center' },
});
