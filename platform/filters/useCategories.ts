import { useEffect, useEffectEvent } from 'react';
import { platformConfigStore } from '@/platform/config/store';
import { BFF_FACET } from '@/platform/constants/filters';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import type { FacetItem } from './facets';
import { useFiltersContext } from './FiltersContext';
import { AllId } from './useFilters';

export type Category = Pick<FacetItem, 'id' | 'name' | 'count' | 'active'> & Partial<FacetItem>;

const eventCategories: Partial<Record<string, string>> = platformConfigStore.platformConstants.filter.categories['event-categories'] ?? {};

/** The category chips of the list around; none are known before its first answer. */
export function useCategories(initialId: string = AllId, allName = '', isReset = false) {
  const { facetsData, categoryField = '', selectedFacets, updateCategory } = useFiltersContext();
  const isKnown = facetsData.length > 0;
  const items = facetsData.find(({ field }) => field === categoryField)?.items ?? [];
  const isEventList = categoryField === BFF_FACET;

  const chosen = isEventList ? items.find(({ active }) => active)?.id : selectedFacets?.[categoryField]?.[0];
  const selected = chosen ?? AllId;

  const categories = isEventList
    ? items.map((item) => ({ ...item, name: eventCategories[item.id] ?? null }))
    : withAll(items, selected, allName);

  const hasChoice = isKnown && !isEventList;
  // The chosen category may have gone with the filters.
  const isLost = hasChoice && selected !== AllId && !categories.some(({ active }) => active);
  const isAway = hasChoice && isReset && selected !== initialId && categories.some(({ id }) => id === initialId);
  const hasChips = categories.length > 0;
  const choose = useEffectEvent(updateCategory);
  useEffect(() => {
    if (isAway) return afterInteractions(() => choose(initialId));
    if (!isLost) return;
    if (hasChips) return afterInteractions(() => choose(AllId));
    choose(AllId);
  }, [isAway, isLost, hasChips, initialId]);

  return { categories: isKnown ? categories : undefined, selected, update: updateCategory };
}

function withAll(items: readonly FacetItem[], selected: string, name: string): Category[] {
  if (items.length < 2) return [];
  const categories = items.map((item) => ({ ...item, active: item.id === selected }));
  if (items[0]?.id === AllId) return categories;
  const count = items.reduce((sum, item) => sum + (item.count ?? 0), 0);
  return [{ id: AllId, name, count, active: selected === AllId }, ...categories];
}
