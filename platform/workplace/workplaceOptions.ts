import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  CitiesDocument,
  type CitiesFiltersInput,
  CountriesDocument,
  DoorsDocument,
  type DoorsFiltersInput,
  RetailersDocument,
  type RetailersFiltersInput,
} from '@/platform/api/operations';
import { allPagesLoader } from '@/platform/utils/loading';

export const OPTIONS_PAGE_SIZE = 20;

type Location = { parent?: string | null };
const isCountry = ({ parent }: Location): boolean => parent !== '0';

/** Leaves out the regions, which stand in the same list. */
export const filterCountries = <Item extends Location>(locations: readonly Item[]): Item[] => locations.filter(isCountry);
export const excludeRegions = (locations: ReadonlyArray<Location & { id: string }>): string[] =>
  filterCountries(locations).map(({ id }) => id);

type List<Item> = { items: Item[] | null; meta: { total: number } | null } | null;

async function loadAll<Data, Item>(
  client: ApolloClient,
  name: string,
  query: TypedDocumentNode<Data, never>,
  pick: (data: Data) => List<Item>,
  filters?: object,
): Promise<Item[]> {
  const { items } = await allPagesLoader(OPTIONS_PAGE_SIZE, async (page) => {
    console.debug(`Loading ${name}, current length`, page.offset);
    const { data } = await client.query({
      query: query as TypedDocumentNode<Data, OperationVariables>,
      variables: { page, filters },
      fetchPolicy: 'cache-first',
      errorPolicy: 'all',
    });
    const list = data && pick(data as Data);
    if (!list?.items) throw new Error('The backend gives no list');
    return { items: list.items, meta: { total: list.meta?.total ?? 0 } };
  });
  return items;
}

export const loadAllCountries = async (client: ApolloClient) =>
  filterCountries(await loadAll(client, 'countries', CountriesDocument, ({ countries }) => countries));

export const loadAllCities = (client: ApolloClient, filters: CitiesFiltersInput = {}) =>
  loadAll(client, `cities ${JSON.stringify(filters)}`, CitiesDocument, ({ cities }) => cities, filters);

export const loadAllRetailers = (client: ApolloClient, filters: RetailersFiltersInput = {}) =>
  loadAll(client, 'retailers', RetailersDocument, ({ retailers }) => retailers, filters);

export const loadAllDoors = (client: ApolloClient, filters: DoorsFiltersInput = {}) =>
  loadAll(client, 'doors', DoorsDocument, ({ doors }) => doors, filters);
