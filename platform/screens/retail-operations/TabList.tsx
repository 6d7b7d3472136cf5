import { useEffect, useEffectEvent } from 'react';
import { CardList } from '@/platform/components/listing/CardList';
import { FilterId } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import { RetailOperatonsTabKey } from '@/platform/constants/screens';
import { FiltersContextProvider } from '@/platform/filters/FiltersContext';
import { useFilters } from '@/platform/filters/useFilters';

/** The kinds of content in their order, and how each is listed */
export const retailTabs = {
  lessons: { filterId: FilterId.RetailOperationsLessons, titleKey: RetailOperatonsTabKey.lessons, showSorting: true, more: 'lessons-more' },
  resources: {
    filterId: FilterId.RetailOperationsResources,
    titleKey: RetailOperatonsTabKey.resources,
    showSorting: false,
    more: 'resources-more',
  },
  articles: {
    filterId: FilterId.RetailOperationsArticles,
    titleKey: RetailOperatonsTabKey.articles,
    showSorting: false,
    more: 'articles-more',
  },
  rsm: { filterId: FilterId.RetailOperationsRsm, titleKey: RetailOperatonsTabKey.RSM, showSorting: true, more: undefined },
} as const;
export type RetailTab = keyof typeof retailTabs;

/** What the shops need of one kind. Another kind is another list. */
export function TabList({ tab, testID }: { tab: RetailTab; testID: string }) {
  const { filterId, titleKey, showSorting, more } = retailTabs[tab];
  const filters = useFilters({ filterId, itemsPerPage: OFFSET });
  const { items, hasNextPage, dataLoading, loadNextPage, init } = filters;
  const begin = useEffectEvent(() => init({ retail_operations: true }));
  useEffect(() => begin(), []);
  return (
    <FiltersContextProvider data={filters}>
      <CardList
        items={items}
        hasNextPage={hasNextPage}
        isLoading={dataLoading}
        loadNextPage={loadNextPage}
        titleKey={titleKey}
        showCategories={false}
        showSorting={showSorting}
        analyticsID={more}
        testID={testID}
      />
    </FiltersContextProvider>
  );
}
