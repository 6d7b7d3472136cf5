import type { Facet, FacetItem, Meta, PageInput, SortBy, SortingInput } from '../../platform/api/generated/schema.ts';
import type { Terms } from './items.ts';
import { translate } from './language.ts';
import type { Term } from './terms.ts';

/** What a list can hold. Lists arrive with the most prominent entry first. */
export type Entry<Value> = {
  value: Value;
  title: string;
  created: Date;
  /** When it takes place. */
  date?: string | null;
  /** How well it fits a search; the best has the highest. */
  relevance?: number;
  terms: Terms;
  /** Counted but never served, as when somebody takes content away while others page through it. */
  isWithheld?: boolean;
};

export type FacetField = keyof Terms;

type Choice = { [field: string]: string[] | null | undefined };
type ListRequest = {
  facets?: Choice | null;
  page?: PageInput | null;
  sorting?: SortingInput | null;
  /** Whose alphabet the titles follow. */
  language?: string | null;
};
type Offer = {
  fields?: FacetField[];
  /** The values of the status facet, which are offered even where nothing is found under them. */
  statuses?: Term[];
};

export function list<Value>(entries: Entry<Value>[], request: ListRequest, { fields = [], statuses }: Offer = {}) {
  const chosen = chosenFacets(request.facets);
  const found = sort(
    entries.filter((entry) => fits(entry, chosen)),
    request,
  );
  const offset = Math.max(0, request.page?.offset ?? 0);
  const limit = Math.max(0, request.page?.limit ?? found.length);
  const meta: Meta = { __typename: 'Meta', offset, limit, total: found.length };
  const served = found.slice(offset, offset + limit).filter((entry) => !entry.isWithheld);
  const facets = [
    ...(statuses ? [facet(entries, 'BFF_FACET', chosen, statuses)] : []),
    ...fields.map((field) => facet(entries, field, chosen, termsOf(entries, field))),
  ];
  return { items: served.map(({ value }) => value), facets, meta };
}

/** A page of something that has neither facets nor an order to choose. */
export function pageOf<Value>(all: Value[], page?: PageInput | null) {
  const offset = Math.max(0, page?.offset ?? 0);
  const limit = Math.max(0, page?.limit ?? all.length);
  return { items: all.slice(offset, offset + limit), meta: { offset, limit, total: all.length } satisfies Meta };
}

type Chosen = [field: FacetField, ids: string[]][];

const chosenFacets = (facets?: Choice | null) => Object.entries(facets ?? {}).filter(([, ids]) => ids && ids.length > 0) as Chosen;

const fits = (entry: Entry<unknown>, chosen: Chosen) => chosen.every(([field, ids]) => ids.some((id) => holds(entry, field, id)));

const holds = (entry: Entry<unknown>, field: FacetField, id: string) =>
  entry.terms[field]?.some((term) => term.id === id || term.parent?.id === id) ?? false;

/** All others have a text of the app's. */
const labels: Partial<Record<FacetField, string>> = {
  BFF_FACET: 'facets.lessonStatus.label',
  freeOf: 'Free of',
  usage: 'Usage',
  articleCategory: 'Article category',
  topic: 'Topic',
  clientelingCategory: 'Occasion',
  leadership: 'Leadership',
};

/** Counts tell what a value would show beside the choices made under all other fields. */
function facet(entries: Entry<unknown>[], field: FacetField, chosen: Chosen, values: Term[]): Facet {
  const candidates = entries.filter((entry) =>
    fits(
      entry,
      chosen.filter(([other]) => other !== field),
    ),
  );
  const active = chosen.find(([one]) => one === field)?.[1] ?? [];
  const toItem = (term: Term): FacetItem => ({
    __typename: 'FacetItem',
    id: term.id,
    uuid: term.uuid ?? null,
    name: term.name,
    sourceName: term.name,
    translationKey: term.translationKey ?? null,
    count: candidates.filter((entry) => holds(entry, field, term.id)).length,
    active: active.includes(term.id),
    children: values.filter(({ parent }) => parent?.id === term.id).map(toItem),
  });
  return {
    __typename: 'Facet',
    field,
    label: labels[field] ?? `facets.${field}.label`,
    items: values.filter(({ parent }) => !parent).map(toItem),
  };
}

/** Every value that some entry has, parents included, in the order of the vocabulary. */
function termsOf(entries: Entry<unknown>[], field: FacetField): Term[] {
  const found = new Map<string, Term>();
  for (const term of entries.flatMap((entry) => entry.terms[field] ?? [])) {
    if (term.parent) found.set(term.parent.id, term.parent);
    found.set(term.id, term);
  }
  return [...found.values()].sort((one, other) => Number(one.id) - Number(other.id) || 0);
}

const byValue: Partial<Record<SortBy, (one: Entry<unknown>, other: Entry<unknown>, language?: string | null) => number>> = {
  Title: (one, other, language) => translate(one.title, language).localeCompare(translate(other.title, language), 'en'),
  Created: (one, other) => one.created.getTime() - other.created.getTime(),
  Recent: (one, other) => one.created.getTime() - other.created.getTime(),
  Date: (one, other) => (one.date ?? '').localeCompare(other.date ?? ''),
  SearchApiRelevance: (one, other) => (one.relevance ?? 0) - (other.relevance ?? 0),
};

/** All other orders are ranks, of which the lists already have the order: arrangement counts up, promotion counts down. */
function sort<Value>(entries: Entry<Value>[], { sorting, language }: ListRequest): Entry<Value>[] {
  const { by, dir } = sorting ?? {};
  if (!by) return entries;
  const compare = byValue[by];
  if (compare) return entries.toSorted((one, other) => (dir === 'DESC' ? compare(other, one, language) : compare(one, other, language)));
  const isTopFirst = by === 'Arrangement' ? dir !== 'DESC' : dir !== 'ASC';
  return isTopFirst ? entries : entries.toReversed();
}
