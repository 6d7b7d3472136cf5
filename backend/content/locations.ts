/*
 * Builds the sample geography and shops once, while the module loads, each list from the one
 * before: regions with countries, then cities, retailers and doors. Later lists hold the very
 * objects of the earlier ones, so a change to one country object shows in its cities, retailers
 * and doors. Ids come from positions in the tables, while the text given to uuidOf comes from
 * names, codes and other uuids. Inserting a row therefore moves the ids after it, but leaves that
 * text alone.
 */
import { type CountryCode, getCountryCallingCode } from 'libphonenumber-js';
import type { City, Country, DoorDto, EntityTeaserDto, RetailerDto } from '../../platform/api/generated/schema.ts';
import { uuidOf } from './identity.ts';

/**
 * A region's place here gives its id and the hundreds of its countries' ids: Europe is 1, and GB,
 * thirteenth in its row, gets 112. A row has room for 100 codes, separated by exactly one space,
 * since an empty code would make the name lookup throw.
 */
const regions: Record<string, string> = {
  Europe: 'AT BE BG CH CY CZ DE DK EE ES FI FR GB GR HR HU IE IS IT LT LU LV MT NL NO PL PT RO RS SE SI SK TR UA',
  'North America': 'CA US',
  'Latin America': 'AR BO BR BS BB CL CO CR DO EC GT HN JM MX NI PA PE PY SV TT UY',
  'Asia Pacific': 'AU BD CN FJ HK ID IN JP KH KR LA LK MM MN MO MY NP NZ PG PH SG TH TW VN',
  'Middle East': 'AE BH IL IQ JO KW LB OM QA SA',
  Africa: 'BW CI CM DZ EG ET GA GH KE MA MG MU MZ NA NG RW SC SN TN TZ UG ZA ZM',
};

/**
 * Ten states at most for a country, because a state's id is ten times the country's number plus
 * its place: California, first under US (201), is 2010. An eleventh would take the first id of the
 * next country's range.
 */
const states: Record<string, string[]> = {
  AU: ['New South Wales', 'Queensland', 'Victoria', 'Western Australia'],
  BR: ['Bahia', 'Minas Gerais', 'Rio de Janeiro', 'São Paulo'],
  CA: ['Alberta', 'British Columbia', 'Ontario', 'Quebec'],
  US: ['California', 'Florida', 'Illinois', 'New York', 'Texas', 'Washington'],
};

/** By country, or by state where the country has states. */
const towns: Record<string, string[]> = {
  AE: ['Abu Dhabi', 'Dubai'],
  DE: ['Berlin', 'Hamburg', 'Munich'],
  ES: ['Barcelona', 'Madrid', 'Seville'],
  FR: ['Bordeaux', 'Lille', 'Lyon', 'Marseille', 'Nantes', 'Nice', 'Paris', 'Toulouse'],
  GB: [
    ...[
      'Aberdeen',
      'Bath',
      'Belfast',
      'Birmingham',
      'Brighton',
      'Bristol',
      'Cambridge',
      'Cardiff',
      'Chester',
      'Durham',
      'Edinburgh',
      'Exeter',
    ],
    ...[
      'Glasgow',
      'Leeds',
      'Liverpool',
      'London',
      'Manchester',
      'Newcastle',
      'Norwich',
      'Nottingham',
      'Oxford',
      'Sheffield',
      'Winchester',
      'York',
    ],
  ],
  IE: ['Cork', 'Dublin'],
  IT: ['Florence', 'Milan', 'Rome', 'Turin'],
  JP: ['Kyoto', 'Osaka', 'Tokyo'],
  'New South Wales': ['Newcastle', 'Sydney'],
  Queensland: ['Brisbane', 'Cairns'],
  Victoria: ['Geelong', 'Melbourne'],
  'Western Australia': ['Perth'],
  Bahia: ['Salvador'],
  'Minas Gerais': ['Belo Horizonte'],
  'Rio de Janeiro': ['Niterói', 'Rio de Janeiro'],
  'São Paulo': ['Campinas', 'São Paulo'],
  Alberta: ['Calgary', 'Edmonton'],
  'British Columbia': ['Vancouver', 'Victoria'],
  Ontario: ['Ottawa', 'Toronto'],
  Quebec: ['Montréal', 'Québec'],
  California: ['Los Angeles', 'San Diego', 'San Francisco'],
  Florida: ['Miami', 'Orlando', 'Tampa'],
  Illinois: ['Chicago', 'Springfield'],
  'New York': ['Albany', 'Buffalo', 'New York'],
  Texas: ['Austin', 'Dallas', 'Houston'],
  Washington: ['Seattle', 'Spokane'],
};

/**
 * Each string in `countries` becomes one retailer, so 'GB IE' makes a single retailer for both
 * countries.
 */
const shops = [
  { name: 'Marlowe & Finch', kind: 'Department store', countries: ['GB', 'US', 'CA', 'AU'] },
  { name: 'Galerie Mirabelle', kind: 'Department store', countries: ['FR', 'ES', 'IT', 'DE'] },
  { name: 'The Powder Room', kind: 'Perfumery', countries: ['GB IE', 'US', 'AU'] },
  { name: 'Lune & Lin', kind: 'Perfumery', countries: ['FR', 'CA', 'BR'] },
  { name: 'Hanami House', kind: 'Department store', countries: ['JP', 'AE'] },
  { name: 'Petal Street', kind: 'Pharmacy', countries: ['GB', 'DE', 'US', 'BR'] },
  { name: 'Skyline Duty Free', kind: 'Travel retail', countries: ['GB', 'FR', 'US', 'AE', 'JP'] },
];

type SampleCity = City & { country: Country; state?: EntityTeaserDto };
type SampleRetailer = Omit<RetailerDto, 'cities' | 'country'> & { country: Country[]; cities: SampleCity[] };
type SampleDoor = DoorDto & { retailer: SampleRetailer; city: SampleCity };
export type SampleCountry = Country & { uuid: string; states: EntityTeaserDto[] };

/** The app offers the links of retail operations to people of this country only. */
const retailOperationsCountry = { code: 'GB', uuid: 'a75711f6-4df9-4616-8b06-2557802620af' };

/**
 * Has to stand above `countries`: that list calls countryOf while the module loads, and a constant
 * can't be read before its line has run.
 */
const countryName = new Intl.DisplayNames('en', { type: 'region' });

/** Regions and countries in one list, by name, as the backend gives them: a region's parent is "0". */
export const countries: SampleCountry[] = Object.entries(regions)
  .flatMap(([region, codes], index): SampleCountry[] => {
    const parent = String(index + 1);
    return [
      { __typename: 'Country', id: parent, uuid: uuidOf(`region ${region}`), name: region, parent: '0', states: [] },
      ...codes.split(' ').map((code, place) => countryOf(code, parent, 100 * (index + 1) + place)),
    ];
  })
  .sort((one, other) => one.name!.localeCompare(other.name!, 'en'));

/**
 * A code that libphonenumber-js doesn't know throws here and keeps the whole module from loading.
 */
function countryOf(code: string, parent: string, number: number): SampleCountry {
  return {
    __typename: 'Country',
    id: String(number),
    uuid: code === retailOperationsCountry.code ? retailOperationsCountry.uuid : uuidOf(`country ${code}`),
    name: countryName.of(code),
    parent,
    code,
    phoneCode: getCountryCallingCode(code as CountryCode),
    states: (states[code] ?? []).map((name, index) => ({
      __typename: 'EntityTeaserDTO',
      id: String(10 * number + index),
      uuid: uuidOf(`state ${name}`),
      name,
    })),
  };
}

/**
 * Regions have neither states nor a code, so they add no cities. Ids follow the countries' order
 * by name: Australia is the first with towns, which makes its Newcastle 10001. The country code in
 * the uuid's text keeps that one apart from the British Newcastle.
 */
export const cities: SampleCity[] = countries
  .flatMap((country) => {
    const inStates = country.states.flatMap((state) => (towns[state.name ?? ''] ?? []).map((name) => ({ name, country, state })));
    return [...inStates, ...(towns[country.code ?? ''] ?? []).map((name) => ({ name, country }))];
  })
  .map((city, index) => ({
    __typename: 'City',
    id: String(10_001 + index),
    uuid: uuidOf(`city ${city.country.code} ${city.name}`),
    ...city,
  }));

/** A chain has a retailer for each country, or for a few small ones together. */
export const retailers: SampleRetailer[] = shops
  .flatMap((shop) => shop.countries.map((codes) => ({ ...shop, codes })))
  .map(({ name, kind, codes }, index) => {
    // The assertion holds only while each code in `shops` also occurs in `regions`; otherwise the
    // city filter below would read the id of undefined.
    const country = codes.split(' ').map((code) => countries.find((one) => one.code === code)!);
    // The type's id comes from the first shop of that kind, so chains of one kind share it: both
    // perfumeries get 29003.
    return {
      __typename: 'RetailerDTO',
      id: String(20_001 + index),
      uuid: uuidOf(`retailer ${name} ${codes}`),
      name,
      retailerType: {
        __typename: 'EntityTeaserDTO',
        id: String(29_001 + shops.findIndex((shop) => shop.kind === kind)),
        name: kind,
        uuid: uuidOf(kind),
      },
      country,
      cities: cities.filter((city) => country.some(({ id }) => id === city.country.id)),
    };
  });

export const doors: SampleDoor[] = retailers
  .flatMap((retailer) => retailer.cities.map((city) => ({ retailer, city })))
  .map(({ retailer, city }, index) => {
    // Names can repeat, as Marlowe & Finch has a Newcastle door in GB and another in AU. Only id
    // and uuid tell the two apart.
    const name = `${retailer.name} ${city.name}`;
    return {
      __typename: 'DoorDTO',
      id: String(30_001 + index),
      uuid: uuidOf(`door ${retailer.uuid} ${city.uuid}`),
      name,
      sourceName: name,
      bundle: 'Door',
      retailer,
      city,
    };
  });
