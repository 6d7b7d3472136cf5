import type { LocationDto, UserBff } from '../../platform/api/generated/schema.ts';
import { cities, countries, doors, retailers, type SampleCountry } from '../content/locations.ts';

export type Workplace = Pick<UserBff, 'location' | 'state' | 'city' | 'retailer' | 'door'>;

const byId = <Kind extends { id: string }>(list: Kind[], id: number | string | null) => list.find((one) => one.id === String(id)) ?? null;

/** Ids as the app sends them; null clears, and what is not sent stays as it is. */
type WorkplaceIds = {
  location?: number[] | null;
  state?: number | null;
  city?: number | null;
  retailer?: number | null;
  door?: number | null;
};

export function workplaceFrom({ location, state, city, retailer, door }: WorkplaceIds): Workplace {
  return {
    ...(location !== undefined && { location: locationsOf((location ?? []).flatMap((id) => byId(countries, id) ?? [])) }),
    ...(state !== undefined && {
      state: byId(
        countries.flatMap(({ states }) => states),
        state,
      ),
    }),
    ...(city !== undefined && { city: byId(cities, city) }),
    ...(retailer !== undefined && { retailer: byId(retailers, retailer) }),
    ...(door !== undefined && { door: byId(doors, door) }),
  };
}

/** Whoever works in a country also belongs to its region. */
function locationsOf(chosen: SampleCountry[]): LocationDto[] {
  const regions = countries.filter(({ id }) => chosen.some(({ parent }) => parent === id));
  return [...regions, ...chosen].map(({ id, uuid, name, parent, code, phoneCode }) => ({
    __typename: 'LocationDTO',
    ...{ id, uuid, name, parent, code, phoneCode },
    sourceName: name,
    bundle: 'Location',
  }));
}

export const isRegion = ({ parent }: { parent?: string | null }) => parent === '0';
export const countryOf = ({ location }: UserBff) => location?.find((one) => !isRegion(one));

/** A shop of a country, another one for each place; a country without shops has nothing but itself. */
export function workplaceIn(code: string, place: number): Workplace {
  const country = countries.find((one) => one.code === code)!;
  const shops = doors.filter(({ city }) => city.country === country);
  const door = shops[place % shops.length];
  return {
    location: locationsOf([country]),
    state: door?.city.state ?? null,
    city: door?.city ?? null,
    retailer: door?.retailer ?? null,
    door: door ?? null,
  };
}
