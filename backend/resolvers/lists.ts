/*
 * Shared helpers that look up one item by id and narrow a list by its fixed filters.
 */
import { GraphQLError } from 'graphql';
import type { BlogFiltersInput, FiltersInput } from '../../platform/api/generated/schema.ts';
import type { Item } from '../content/items.ts';

/**
 * Accepts the id or the uuid and returns the first match. It throws instead of returning
 * undefined, so callers can use the result without a check.
 */
export function found<Kind extends Item>(items: Kind[], id: string): Kind {
  const item = items.find(({ teaser }) => teaser.id === id || teaser.uuid === id);
  if (!item) throw new GraphQLError(`Nothing has the id ${id}`, { extensions: { code: '404' } });
  return item;
}

/** What the fixed filters of a list let through. */
export const filtered = <Kind extends Item>(items: Kind[], filters?: FiltersInput | BlogFiltersInput | null): Kind[] => {
  // Filters that are missing or empty let everything through, and the rest must all fit. Once
  // brands are chosen, an item without a brand drops out.
  const { brand, bundle, retail_operations: isForRetail } = filters ?? {};
  const target = filters && 'target' in filters ? filters.target : undefined;
  return items.filter(
    ({ teaser, targets, retailOperations }) =>
      (!brand?.length || (teaser.brand && brand.includes(teaser.brand.id))) &&
      (!bundle || teaser.bundle === bundle) &&
      (!isForRetail || retailOperations) &&
      (!target || targets?.includes(target)),
  );
};
