import { type ComponentProps, type ReactElement, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, type ScrollViewProps, SectionList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { stickBelow } from '@/platform/device/stickyHeaders';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { BaseListForm } from './BaseListForm';
import { type ListFormProps, useListForm } from './useListForm';

/** Everything that the containers settle themselves is left out of the list's own settings. */
type Settings<List> = Partial<Omit<List, 'data' | 'sections' | 'renderItem' | 'keyExtractor' | 'onScroll' | 'ref'>>;

/** More items at once, or more screens around the visible one, would hold up frames while a long list scrolls. */
const lazily = { maxToRenderPerBatch: 2, windowSize: 11 };

/** Whoever filters a list far down begins it anew. Else it would stand where its head ends, without a way back in sight. */
function useNewItemsAtTop(isEmpty: boolean, scrollToTop: () => unknown) {
  const scroll = useEffectEvent(scrollToTop);
  useEffect(() => {
    if (isEmpty) scroll();
  }, [isEmpty]);
}

type ItemsProps<Item> = ListFormProps & {
  items?: readonly Item[];
  renderItem?: (info: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  flatListProps?: Settings<ComponentProps<typeof FlatList<Item>>>;
  /** Content shown where there are no items */
  noContentComponent?: ReactElement;
  /** Whether the list stays where it is while others take the place of its items: what chooses them stands far down its head */
  keepsPlace?: boolean;
  ref?: Ref<FlatList<Item>>;
};

export function FlatListForm<Item>(props: ItemsProps<Item>) {
  const { items = [], renderItem, keyExtractor, flatListProps, noContentComponent, keepsPlace, ref, ...form } = props;
  // A pull refreshes them only where the bar can show it.
  const refreshable = form.refreshBarParams ? form : { ...form, handleRefreshData: undefined };
  const { listProps, showFloatingHeader } = useListForm(refreshable, flatListProps);
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => list.current!);
  useNewItemsAtTop(items.length === 0 && !keepsPlace, () => {
    if (showFloatingHeader) list.current?.scrollToOffset({ offset: 0, animated: false });
  });
  return (
    <BaseListForm
      {...form}
      showFloatingHeader={showFloatingHeader}
      content={
        <FlatList
          {...lazily}
          {...flatListProps}
          {...listProps}
          ref={list}
          data={items}
          renderItem={renderItem}
          keyExtractor={keyExtractor}
          ListEmptyComponent={form.loading ? undefined : noContentComponent}
          initialNumToRender={IS_TABLET_SCREEN ? 10 : 4}
        />
      }
    />
  );
}

type SectionListProps<Item, Section> = ComponentProps<typeof SectionList<Item, Section>>;

type StickySettings = Pick<ScrollViewProps, 'style' | 'contentContainerStyle' | 'StickyHeaderComponent'>;

type SectionsProps<Item, Section> = ListFormProps &
  Partial<Pick<SectionListProps<Item, Section>, 'renderItem' | 'renderSectionHeader' | 'keyExtractor'>> & {
    data?: SectionListProps<Item, Section>['sections'];
    sectionListProps?: Settings<SectionListProps<Item, Section>>;
  };

export function SectionListForm<Item, Section>(props: SectionsProps<Item, Section>) {
  const { data = [], renderItem, renderSectionHeader, keyExtractor, sectionListProps, ...form } = props;
  const { listProps, showFloatingHeader } = useListForm(form, sectionListProps, { marginVertical: 16 });
  const list = useRef<SectionList<Item, Section>>(null);
  useNewItemsAtTop(data.length === 0, () => showFloatingHeader && list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false }));
  const [barHeight, setBarHeight] = useState(0);
  const { top } = useSafeAreaInsets();
  const { style, contentContainerStyle, ...sticky }: StickySettings = stickBelow(barHeight && barHeight + top);
  const { renderFloatingHeader } = form;
  return (
    <BaseListForm
      {...form}
      renderFloatingHeader={
        renderFloatingHeader &&
        (() => (
          // It has no height while it is hidden.
          <View onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setBarHeight(layout.height)}>{renderFloatingHeader()}</View>
        ))
      }
      showFloatingHeader={showFloatingHeader}
      content={
        <SectionList
          {...lazily}
          {...sectionListProps}
          {...listProps}
          {...sticky}
          ref={list}
          style={[listProps.style, style]}
          contentContainerStyle={[listProps.contentContainerStyle, contentContainerStyle]}
          sections={data}
          renderItem={renderItem}
          renderSectionHeader={renderSectionHeader}
          keyExtractor={keyExtractor}
        />
      }
    />
  );
}
