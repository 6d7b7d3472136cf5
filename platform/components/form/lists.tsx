import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ComponentProps, ReactElement, Ref } from 'react';
import { FlatList, SectionList } from 'react-native';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { BaseListForm } from './BaseListForm';
import { type ListFormProps, useListForm } from './useListForm';

/** Everything that the containers settle themselves is left out of the list's own settings. */
type Settings<List> = Partial<Omit<List, 'data' | 'sections' | 'renderItem' | 'keyExtractor' | 'onScroll' | 'ref'>>;

type ItemsProps<Item, List, Handle> = ListFormProps & {
  items?: readonly Item[];
  renderItem?: (info: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  flatListProps?: Settings<List>;
  /** Stands in for the items where there are none */
  noContentComponent?: ReactElement;
  ref?: Ref<Handle>;
};

/** What the two lists of plain items share */
function useItemsForm<Item, List extends object, Handle>(props: ItemsProps<Item, List, Handle>) {
  const { items = [], renderItem, keyExtractor, flatListProps, noContentComponent, ref, ...form } = props;
  // A pull refreshes them only where the bar can show it.
  const refreshable = form.refreshBarParams ? form : { ...form, handleRefreshData: undefined };
  const { listProps, showFloatingHeader } = useListForm(refreshable, flatListProps);
  return {
    form: { ...form, showFloatingHeader },
    list: {
      ...flatListProps,
      ...listProps,
      ref,
      data: items,
      renderItem,
      keyExtractor,
      ListEmptyComponent: form.loading ? undefined : noContentComponent,
    },
  };
}

export function FlatListForm<Item>(props: ItemsProps<Item, ComponentProps<typeof FlatList<Item>>, FlatList<Item>>) {
  const { form, list } = useItemsForm(props);
  return <BaseListForm {...form} content={<FlatList {...list} initialNumToRender={IS_TABLET_SCREEN ? 10 : 4} />} />;
}

export function FlashListForm<Item>(props: ItemsProps<Item, FlashListProps<Item>, FlashListRef<Item>>) {
  const { form, list } = useItemsForm(props);
  return <BaseListForm {...form} content={<FlashList {...list} />} />;
}

type SectionListProps<Item, Section> = ComponentProps<typeof SectionList<Item, Section>>;

type SectionsProps<Item, Section> = ListFormProps &
  Partial<Pick<SectionListProps<Item, Section>, 'renderItem' | 'renderSectionHeader' | 'keyExtractor'>> & {
    data?: SectionListProps<Item, Section>['sections'];
    sectionListProps?: Settings<SectionListProps<Item, Section>>;
  };

export function SectionListForm<Item, Section>(props: SectionsProps<Item, Section>) {
  const { data = [], renderItem, renderSectionHeader, keyExtractor, sectionListProps, ...form } = props;
  const { listProps, showFloatingHeader } = useListForm(form, sectionListProps, { marginVertical: 16 });
  return (
    <BaseListForm
      {...form}
      showFloatingHeader={showFloatingHeader}
      content={
        <SectionList
          {...sectionListProps}
          {...listProps}
          sections={data}
          renderItem={renderItem}
          renderSectionHeader={renderSectionHeader}
          keyExtractor={keyExtractor}
        />
      }
    />
  );
}
