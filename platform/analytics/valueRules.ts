import { EmptyValue_AE } from '@/platform/constants/limits';
import { moreRoutes } from '@/platform/constants/routes';

/** The most characters that the analytics keep of a value */
export const ANALYTIC_VALUE_LIMIT = 36;

export type TextParams = Record<string, string>;

/** Joins texts while they fit together, and goes on under the next name when they don't. A text is never cut. */
function joinWithin(limit: number, texts: readonly string[], firstSlot: number, nameOf: (slot: number) => string): TextParams {
  const params: TextParams = {};
  let slot = firstSlot;
  for (const text of texts) {
    const present = params[nameOf(slot)];
    const joined = present ? `${present}, ${text}` : text;
    if (joined.length <= limit) params[nameOf(slot)] = joined;
    else params[nameOf(++slot)] = text;
  }
  return params;
}

/** Spreads texts over `name`, `name1`, `name2` … */
export function splitEventValues(
  name: string,
  values: readonly (string | null | undefined)[] | null | undefined,
  limit = ANALYTIC_VALUE_LIMIT,
): TextParams {
  const texts = (values ?? []).filter((value) => !!value) as string[];
  if (!texts.length) return { [name]: EmptyValue_AE };
  return joinWithin(limit, texts, 0, (slot) => (slot ? `${name}${slot}` : name));
}

/** Spreads items over `name1`, `name2` … Without a field the items themselves are the texts. An empty list gives no property at all. */
export function formatUserProperty(
  name: string,
  items: readonly (string | { [field: string]: unknown })[] | null | undefined,
  field: string | null = 'id',
  limit = ANALYTIC_VALUE_LIMIT,
): TextParams {
  if (!items) return { [`${name}1`]: EmptyValue_AE };
  const texts = items.map((item) => (typeof item === 'string' || !field ? item : item[field])).filter((text) => !!text);
  return joinWithin(limit, texts.map(String), 1, (slot) => `${name}${slot}`);
}

/** Cuts a text that is too long into `name1`, `name2` … */
export function formatFieldValue(value: string, name: string, limit = ANALYTIC_VALUE_LIMIT): TextParams {
  if (value.length <= limit) return { [name]: value };
  const pieces = Array.from({ length: Math.ceil(value.length / limit) }, (_, index) => value.slice(index * limit, (index + 1) * limit));
  return Object.fromEntries(pieces.map((piece, index) => [`${name}${index + 1}`, piece]));
}

/** `LearningPath` becomes "Learning Path". */
export function formatScreenType(text: string | null | undefined): string {
  const words = text?.replace(/['’]/g, '').match(/\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|\p{Lo}+|\p{Nd}+/gu) ?? [];
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()).join(' ');
}

export const formatScreenTitle = (text: string): string => text.slice(0, ANALYTIC_VALUE_LIMIT);

const menuNames: Partial<Record<string, string>> = {
  [moreRoutes.PRODUCT_LANDING]: 'Products',
  [moreRoutes.RESOURCES_LANDING]: 'Resources',
  [moreRoutes.TRENDS_LANDING]: 'Tamseltrends',
  [moreRoutes.MY_LIBRARY_LANDING]: moreRoutes.MY_LIBRARY,
};

export const formatMenuName = (name: string): string => menuNames[name] ?? name;
