import { Bundle } from '@/platform/api/generated/schema';
import { ResourceCategory } from '@/platform/constants/categories';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { getItemKind } from '@/platform/content/bundles';
import { EVENT_LIVE, EVENT_VIRTUAL } from './eventTypes';
import { splitEventValues, type TextParams } from './valueRules';

type Named = { name?: string | null };
type OfMaterial = { materials?: (Named & { uuid?: string | null }) | null };

/** What the analytics read of an item of content */
export type ContentItem = OfMaterial & {
  id?: string | null;
  name?: string | null;
  sourceName?: string | null;
  bundle?: string | null;
  brand?: Named | null;
  brands?: readonly Named[] | null;
  collection?: readonly Named[] | null;
  categories?: readonly Named[] | null;
  category?: { sourceName?: string | null } | null;
  videoCategory?: readonly Named[] | null;
  relatedLearning?: readonly (OfMaterial & { id?: string | null })[] | null;
  displayOptions?: readonly string[] | null;
};

const namesOf = (items: readonly Named[] | null | undefined) => (items ?? []).map(({ name }) => name);

export const getEventBrands = (name: string, item: ContentItem | null | undefined): TextParams =>
  item?.brand?.name ? { [name]: item.brand.name } : splitEventValues(name, namesOf(item?.brands));

export const getEventCollection = (name: string, item: ContentItem | null | undefined): TextParams =>
  splitEventValues(name, namesOf(item?.collection));

export function getCurrentSubcategory(item: ContentItem): (string | null | undefined)[] | string {
  if (item.bundle === Bundle.Video) return namesOf(item.videoCategory === undefined ? item.categories : item.videoCategory);
  if (item.categories?.length) return namesOf(item.categories);
  return item.category?.sourceName || EmptyValue_AE;
}

type CategoryParams = { category: string; subcategory?: string; screen_subtype?: string };

function getResourceCategory(item: ContentItem): string {
  const kinds = [item, ...(item.relatedLearning ?? [])].map(({ materials }) => ResourceCategory[materials?.uuid ?? '']);
  return kinds.find((kind) => kind) ?? Bundle.Resource;
}

export function categoryBasedParams(item: ContentItem, screenSubtype?: string | null): CategoryParams {
  if (item.bundle === Bundle.Resource) return { subcategory: screenSubtype || EmptyValue_AE, category: getResourceCategory(item) };

  const names = getCurrentSubcategory(item);
  const subcategories = typeof names === 'string' ? { subcategory: names } : splitEventValues('subcategory', names);
  const event = getItemKind(item.bundle)?.event;
  if (event) return { ...subcategories, category: event === 'live' ? EVENT_LIVE : EVENT_VIRTUAL };

  const subtype = screenSubtype || (typeof names === 'string' && names);
  return {
    ...subcategories,
    category: item.bundle === Bundle.LearningPath ? 'Learning Path' : item.bundle || EmptyValue_AE,
    ...(subtype && { screen_subtype: subtype }),
  };
}

/** What the event of a like or a bookmark says of the item that it is on */
export function describeMarked(mark: 'like' | 'bookmark', item: ContentItem, screenSubtype?: string | null) {
  const { category, subcategory } = categoryBasedParams(item, screenSubtype);
  const subtypes = getCurrentSubcategory(item);
  return {
    [`${mark}_id`]: item.id,
    [`${mark}_category`]: category,
    [`${mark}_subcategory`]: subcategory,
    ...(typeof subtypes === 'string' ? { [`${mark}_subtype`]: subtypes } : splitEventValues(`${mark}_subtype`, subtypes)),
    ...getEventCollection(`${mark}_collection`, item),
    ...getEventBrands(`${mark}_brand`, item),
  };
}

/** Articles and videos go by where they are displayed, if that is one special place. */
export function getRelatedType(bundle: string | null | undefined, displayOptions?: readonly string[] | null): string {
  if (bundle !== Bundle.Article && bundle !== Bundle.Video) return getItemKind(bundle)?.relatedType ?? EmptyValue_AE;
  const [place, ...others] = displayOptions ?? [];
  return place && !others.length && !place.includes('Display in Content section') ? place : bundle;
}
