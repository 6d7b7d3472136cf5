import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import type { Maybe } from '@/platform/api/generated/schema';
import { otherOption, useOtherOption } from './otherOption';
import { loadAllCities, loadAllCountries, loadAllDoors, loadAllRetailers } from './workplaceOptions';
import type { WorkPlaceFormValues } from './workplaceValues';

export type WorkPlaceOption = { id: string; name: Maybe<string>; /** Retailer of a shop */ retailer?: { id: string } | null };
type Country = WorkPlaceOption & { states?: readonly WorkPlaceOption[] | null };

type Field<Option = WorkPlaceOption> = {
  disabled?: boolean;
  /** Options offered in place of those that the backend lists */
  prefilled?: readonly Option[];
};

/** What a registration code says of the fields */
export type WorkPlaceFieldProps = Record<'city' | 'retailer' | 'door', Field> & {
  country: Field<Country>;
  /** State of the field for states; without it, the cities are those of the whole country */
  state: { hidden?: boolean; disabled?: boolean };
};

type OptionList = {
  data: readonly WorkPlaceOption[];
  /** Choices that the options belong to */
  of?: string;
  /** Whether more options are on their way */
  isLoading?: boolean;
  /** Whether options are missing because the loading failed */
  isBroken?: boolean;
};

/** Each depends on what is chosen in those before it. */
const lists = ['cities', 'retailers', 'doors'] as const;
type LoadedList = (typeof lists)[number];
export type WorkPlaceData = { countries: readonly Country[]; states: readonly WorkPlaceOption[] } & Record<LoadedList, OptionList>;

/** Milliseconds between two looks of a growing list: drawing thousands of options anew for each page would hold up the pages. */
const GROWTH_PAUSE = 500;

const empty: OptionList = { data: [] };
export const initialWorkPlaceData: WorkPlaceData = { countries: [], states: [], cities: empty, retailers: empty, doors: empty };

/** What is chosen already, by name: its page may come late. */
export type KnownOptions = Partial<Record<LoadedList, WorkPlaceOption | null>>;

type Load = (onItems: (items: readonly WorkPlaceOption[]) => void) => Promise<readonly WorkPlaceOption[]>;

/** The options that each choice of a workplace leaves for the next ones */
export function useWorkPlaceData(retailersBrands: readonly string[], fieldProps?: WorkPlaceFieldProps, known: KnownOptions = {}) {
  const client = useApolloClient();
  const other = useOtherOption();
  const [data, setData] = useState(initialWorkPlaceData);
  const held = useRef(initialWorkPlaceData);
  const newest = useRef(0);
  const selected = useRef<string>(undefined);

  const show = (change: Partial<WorkPlaceData>) => {
    held.current = { ...held.current, ...change };
    setData(held.current);
  };
  useEffect(
    () => () => {
      // Lists that are still loading belong to nothing any more, and end.
      held.current = initialWorkPlaceData;
      newest.current += 1;
    },
    [],
  );

  /** Goes on as soon as the field can be used: thousands of shops arrive page by page. */
  const fill = (name: LoadedList, choices: object, chosen: string, load: Load): Promise<void> | undefined => {
    const of = JSON.stringify(choices);
    const before = held.current[name];
    if (before.of === of && !before.isBroken) return undefined;
    const kept = chosen === other.id ? undefined : [...before.data, known[name]].find((option) => option?.id === chosen);
    // The lists of another choice are nowhere on offer, even if nothing comes in their place.
    const others = before.of === of ? [] : lists.slice(lists.indexOf(name) + 1);
    show({ ...Object.fromEntries(others.map((list) => [list, empty])), [name]: { of, data: kept ? [kept] : [], isLoading: true } });

    let shownAt = -Infinity;
    return new Promise((resolve, reject) => {
      const take = (items: readonly WorkPlaceOption[], isLoading: boolean) => {
        if (held.current[name].of !== of) throw new Error('Another choice was made');
        if (isLoading && performance.now() < shownAt + GROWTH_PAUSE) return;
        shownAt = performance.now();
        const isMissing = kept && !items.some(({ id }) => id === chosen);
        const data = [...(isMissing ? [kept] : []), ...items, ...(name === 'cities' ? [] : [other])];
        show({ [name]: { of, data, isLoading } });
        resolve();
      };
      load((items) => take(items, true))
        .then((items) => take(items, false))
        .catch((error: unknown) => {
          if (held.current[name].of !== of) return resolve();
          // What has arrived stays; the next reload completes it.
          show({ [name]: { of, data: held.current[name].data, isBroken: true } });
          reject(error);
        });
    });
  };

  /** Brings the lists in line with the choices. Of several reloads, the newest decides. */
  const onNewInput = async (values: WorkPlaceFormValues): Promise<void> => {
    console.debug('new input', values);
    const { country: countryId, state, city, retailer, door } = values;
    newest.current += 1;
    const run = newest.current;
    const isOld = () => run !== newest.current;
    const prefilledOr = (field: 'city' | 'retailer' | 'door', load: Load): Load => {
      const prefilled = fieldProps?.[field].prefilled;
      return prefilled ? async () => prefilled : load;
    };
    const given = (field: 'city' | 'retailer' | 'door'): OptionList => ({ data: fieldProps?.[field].prefilled ?? [] });

    if (held.current.countries.length === 0) {
      const countries = fieldProps?.country.prefilled ?? (await loadAllCountries(client));
      if (isOld()) return;
      show({ countries });
    }
    const country = held.current.countries.find(({ id }) => id === countryId);
    if (countryId && countryId !== selected.current) {
      selected.current = countryId;
      console.debug('Select country', JSON.stringify(country));
    }
    if (countryId && !country) return;

    const states = country?.states ?? [];
    show({ states });
    if (country && (state || states.length === 0 || fieldProps?.state.hidden)) {
      const filters = { country: [country.id], state };
      await fill(
        'cities',
        filters,
        city,
        prefilledOr('city', (onItems) => loadAllCities(client, filters, onItems)),
      );
      if (isOld()) return;
    } else show({ cities: country ? empty : given('city') });

    if (!country || !city) return show({ retailers: given('retailer'), doors: given('door') });
    const places = { city, country: [country.id], retailersBrands: [...retailersBrands] };
    await fill(
      'retailers',
      places,
      retailer,
      prefilledOr('retailer', (onItems) => loadAllRetailers(client, places, onItems)),
    );
    if (isOld()) return;
    const shops = { city, retailer: retailer === otherOption.id ? undefined : retailer, retailersBrands: [...retailersBrands] };
    await fill(
      'doors',
      shops,
      door,
      prefilledOr('door', (onItems) => loadAllDoors(client, shops, onItems)),
    );
  };

  return { data, onNewInput };
}
