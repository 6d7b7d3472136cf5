import { camelCase } from 'es-toolkit/string';
import type { FacetDataFragment } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { CategoryUUID } from '@/platform/constants/categories';
import { COLLECTIONS_FACET, FilterId, FilterItems, type SelectedFacets } from '@/platform/constants/filters';
import { listings } from './listings';

export type Facet = FacetDataFragment;
export type FacetItem = NonNullable<Facet['items']>[number];
type Facets = readonly Facet[] | null | undefined;

/** A chosen filter, as people see it and take it away */
export type FilterTag = { id: string; label: string; facetId: string; labelKey?: string | null };

const { applicationType, platformConstants } = platformConfigStore;
const { isMonobrand, isZaqBrand, monobrandKey } = applicationType;

const { Brand, Collection, FragranceFamily, Formulation, ConsumerConcern, Coverage, Finish, Skintype, PreferredIngredient, WearTime } =
  FilterItems;
const makeUp = [ConsumerConcern, Coverage, Finish, Skintype, PreferredIngredient, Formulation, WearTime];

/** What each product category can be filtered by, in the order that it is offered in */
const productFields: Partial<Record<string, string[]>> = {
  '-1': [
    Brand,
    ConsumerConcern,
    Formulation,
    PreferredIngredient,
    FilterItems.FragranceType,
    FragranceFamily,
    Coverage,
    Finish,
    Skintype,
    WearTime,
    Collection,
    FilterItems.MakeupType,
    FilterItems.BathbodyType,
    FilterItems.HairCare,
    FilterItems.HomeType,
    FilterItems.BrushesAndTools,
  ],
  [CategoryUUID.BathAndBody]: [Brand, FilterItems.BathbodyType, FragranceFamily, Formulation],
  [CategoryUUID.Fragrance]: [Brand, FilterItems.FragranceType, FragranceFamily, Formulation],
  [CategoryUUID.Haircare]: [Brand, FilterItems.HairCare],
  [CategoryUUID.Home]: [Brand, FilterItems.HomeType, FragranceFamily],
  [CategoryUUID.Makeup]: [Brand, FilterItems.MakeupType, ...makeUp],
  [CategoryUUID.Skincare]: [Brand, FilterItems.SkincareType, ConsumerConcern, Formulation, PreferredIngredient, Skintype],
  [CategoryUUID.BrushesAndTools]: [Brand, FilterItems.BrushesAndTools, ...makeUp],
};

const offersProductCollections = Boolean(platformConstants.filter.collections[FilterId.ProductCategories]);

/** What an answer says is chosen. A chosen parent stands for all its children. */
export function getSelectedFacets(facets: Facets): SelectedFacets {
  const chosen = (facets ?? []).map(({ field, items }) => {
    const ids = (items ?? []).flatMap(({ id, active, children }) => {
      const childIds = (children ?? []).filter((child) => active || child.active).map((child) => child.id);
      return active ? [...childIds, id] : childIds;
    });
    return [field, ids] as const;
  });
  return Object.fromEntries(chosen.filter(([, ids]) => ids.length > 0));
}

/** The same groups with another choice marked in them */
export const withSelection = (facets: readonly Facet[], selection: SelectedFacets): Facet[] =>
  facets.map((facet) => {
    const mark = <Item extends { id: string }>(item: Item) => ({ ...item, active: Boolean(selection[facet.field]?.includes(item.id)) });
    return { ...facet, items: facet.items && facet.items.map((item) => mark({ ...item, children: item.children?.map(mark) ?? null })) };
  });

/** What is chosen stays on show, counting nothing, where a new answer leaves it out. */
export function mergeFacets(known: Facets, incoming: Facets, selection: SelectedFacets = {}): Facet[] | undefined {
  return incoming?.map((facet) => {
    const items = facet.items ?? [];
    const kept = (known?.find(({ field }) => field === facet.field)?.items ?? []).filter(
      ({ id, name, active }) => active && selection[facet.field]?.includes(id) && !items.some((item) => item.name === name),
    );
    return kept.length > 0 ? { ...facet, items: [...items, ...kept.map((item) => ({ ...item, count: 0 }))] } : facet;
  });
}

const toPlain = (field: string) => camelCase(field).toLowerCase();

/** Backends write the same field as `skintype` and as `skinType`. */
export const isMatchedFacets = (one: string, other?: string): boolean => other !== undefined && toPlain(one) === toPlain(other);

const hasItems = ({ items }: Facet) => Boolean(items?.length);

function filterFacetsByPage(filterId: FilterId, facets: readonly Facet[], categoryUuid?: string | null): string[] {
  const ofCategory = () => {
    if (!categoryUuid) return undefined;
    if (filterId === FilterId.ProductCategories) return productFields[categoryUuid];
    return filterId === FilterId.ArticleCategories ? [Brand, FilterItems.Topics] : undefined;
  };
  const fields = ofCategory() ?? facets.filter(hasItems).map(({ field }) => field);
  const hidesCollections = filterId === FilterId.ProductCategories && !offersProductCollections;
  return fields.filter((field) => !(hidesCollections && field === COLLECTIONS_FACET));
}

function isVisibleFacet(field: string, filterId: FilterId): boolean {
  const { categoryField, hiddenField, fixedFacets } = listings[filterId];
  if (fixedFacets?.[field]) return false;
  const knowsOneBrand = isMonobrand && !isZaqBrand;
  return !isMatchedFacets(field, categoryField) && !isMatchedFacets(field, hiddenField) && !(knowsOneBrand && field === Brand);
}

/** What the filter page offers for a list */
export function getVisibleFacets(facets: Facets, filterId: FilterId): Facet[] {
  if (!facets) return [];
  const { categoryField } = listings[filterId];
  const category = facets.find(({ field }) => field === categoryField)?.items?.find(({ active }) => active);
  const fields = filterFacetsByPage(filterId, facets, category?.uuid);
  const isTamsel = monobrandKey === 'Tamsel';
  return fields.flatMap((name) => {
    const facet = facets.find((candidate) =>
      isTamsel ? candidate.field === name && name !== Brand : hasItems(candidate) && isMatchedFacets(candidate.field, name),
    );
    return facet && isVisibleFacet(facet.field, filterId) ? [facet] : [];
  });
}

/** The visible facets that still lead to something */
export const getCountedFacets = (facets: Facets, filterId: FilterId): Facet[] =>
  (facets ?? []).filter(({ field, items }) => isVisibleFacet(field, filterId) && items?.some(({ count }) => count));

export function getFilterTags(facets: Facets, filterId: FilterId): FilterTag[] {
  return (facets ?? [])
    .filter(({ field }) => isVisibleFacet(field, filterId))
    .flatMap(({ field, items }) =>
      (items ?? [])
        .flatMap((item) => (item.active ? [item] : (item.children ?? []).filter(({ active }) => active)))
        .map(({ id, name, translationKey }) => ({ id, label: name ?? '', facetId: field, labelKey: translationKey })),
    );
}

/** The collection that a list is narrowed to is shown as its title, not as one of its filters. */
export const withoutCollections = (tags: readonly FilterTag[]): FilterTag[] =>
  tags.filter(({ facetId }) => !isMatchedFacets(facetId, COLLECTIONS_FACET));
