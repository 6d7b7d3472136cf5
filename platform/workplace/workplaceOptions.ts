import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { makeIgnoreTargetingContext, type OperationContext } from '@/platform/api/contexts';
import type { CitiesFiltersInput, DoorsFiltersInput, Maybe, RetailersFiltersInput } from '@/platform/api/generated/schema';
import { CitiesDocument, CountriesDocument, DoorsDocument, RetailersDocument } from '@/platform/api/operations';
import { isRegion } from '@/platform/utils/isRegion';

export const OPTIONS_PAGE_SIZE = 20;

type Location = { parent?: string | null };

/** Leaves out the regions, which stand in the same list. */
export const filterCountries = <Item extends Location>(locations: readonly Item[]): Item[] =>
  locations.filter((location) => !isRegion(location));
export const excludeRegions = (locations: ReadonlyArray<Location & { id: string }>): string[] =>
  filterCountries(locations).map(({ id }) => id);

type List<Item> = Maybe<{ items: Maybe<Item[]>; meta: Maybe<{ total: number }> }>;

/** Hears all items loaded so far, after each page. It ends the loading by throwing. */
type OnItems<Item> = (items: Item[]) => void;

type FetchPolicy = 'cache-first' | 'no-cache';
type Options<Item> = {
  filters?: object;
  onItems?: OnItems<Item>;
  pageSize?: number;
  context?: OperationContext;
  fetchPolicy?: FetchPolicy;
};

async function loadAll<Data, Item>(
  client: ApolloClient,
  name: string,
  query: TypedDocumentNode<Data, never>,
  pick: (data: Data) => List<Item>,
  { filters, onItems, pageSize = OPTIONS_PAGE_SIZE, context, fetchPolicy = 'cache-first' }: Options<Item> = {},
): Promise<Item[]> {
  const loaded: Item[] = [];
  for (;;) {
    console.debug(`Loading ${name}, current length`, loaded.length);
    const { data } = await client.query({
      query: query as TypedDocumentNode<Data, OperationVariables>,
      // A page may hold less than was asked for.
      variables: { page: { offset: loaded.length, limit: pageSize }, filters },
      fetchPolicy,
      context,
    });
    const list = data && pick(data as Data);
    if (!list?.items) throw new Error('The backend gives no list');
    loaded.push(...list.items);
    onItems?.([...loaded]);
    if (list.items.length === 0 || loaded.length >= (list.meta?.total ?? 0)) return loaded;
  }
}

export const loadAllCountries = async (client: ApolloClient, fetchPolicy?: FetchPolicy) =>
  filterCountries(await loadAll(client, 'countries', CountriesDocument, ({ countries }) => countries, { fetchPolicy }));

/** The countries of everybody, for their calling codes. Their page size keeps them apart from the user's own in the cache. */
export const loadPhoneCountries = async (client: ApolloClient) => {
  const options = { pageSize: 50, ...makeIgnoreTargetingContext() };
  const all = await loadAll(client, 'phone codes', CountriesDocument, ({ countries }) => countries, options);
  return all.filter(({ code }) => code);
};

/** Has the lists loaded again, which are asked for only once: their names are in another language now. */
export const forgetOptions = ({ cache }: ApolloClient): void =>
  ['countries', 'citiesBFF', 'retailers', 'doorsBFF'].forEach((fieldName) => void cache.evict({ fieldName }));

type City = { id: string; name: Maybe<string> };
type Retailer = City & { uuid: Maybe<string> };
type Door = Retailer & { retailer: Maybe<{ id: string }> };

export const loadAllCities = (client: ApolloClient, filters: CitiesFiltersInput = {}, onItems?: OnItems<City>) =>
  loadAll(client, `cities ${JSON.stringify(filters)}`, CitiesDocument, ({ cities }) => cities, { filters, onItems });

export const loadAllRetailers = (client: ApolloClient, filters: RetailersFiltersInput = {}, onItems?: OnItems<Retailer>) =>
  loadAll(client, 'retailers', RetailersDocument, ({ retailers }) => retailers, { filters, onItems });

export const loadAllDoors = (client: ApolloClient, filters: DoorsFiltersInput = {}, onItems?: OnItems<Door>) =>
  loadAll(client, 'doors', DoorsDocument, ({ doors }) => doors, { filters, onItems });
