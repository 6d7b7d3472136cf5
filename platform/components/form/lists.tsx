import type { ComponentProps, ReactElement, Ref } from 'react';
import { FlatList, SectionList } from 'react-native';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { BaseListForm } from './BaseListForm';
import { type ListFormProps, useListForm } from './useListForm';

/** Everything that the containers settle themselves is left out of the list's own settings. */
type Settings<List> = Partial<Omit<List, 'data' | 'sections' | 'renderItem' | 'keyExtractor' | 'onScroll' | 'ref'>>;

type ItemsProps<Item> = ListFormProps & {
  items?: readonly Item[];
  renderItem?: (info: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  flatListProps?: Settings<ComponentProps<typeof FlatList<Item>>>;
  /** Stands in for the items where there are none */
  noContentComponent?: ReactElement;
  ref?: Ref<FlatList<Item>>;
};

export function FlatListForm<Item>(props: ItemsProps<Item>) {
  const { items = [], renderItem, keyExtractor, flatListProps, noContentComponent, ref, ...form } = props;
  // A pull refreshes them only where the bar can show it.
  const refreshable = form.refreshBarParams ? form : { ...form, handleRefreshData: undefined };
  const { listProps, showFloatingHeader } = useListForm(refreshable, flatListProps);
  return (
    <BaseListForm
      {...form}
      showFloatingHeader={showFloatingHeader}
      content={
        <FlatList
          {...flatListProps}
          {...listProps}
          ref={ref}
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
