/*
 * Turns a small table of seeds into a lookup from registration code to its record, once, when the
 * module loads. A seed may settle a role, brands and a place, and profile.ts asks the map whether
 * a code that somebody typed exists.
 */
import type { RegistrationCode } from '../../platform/api/generated/schema.ts';
import type { BrandKey } from '../../platform/constants/brands.ts';
import { UserRole } from '../../platform/constants/roles.ts';
import { brandLabel } from '../content/brands.ts';
import { cities, countries, doors, retailers } from '../content/locations.ts';

type Seed = { role?: UserRole; brands: BrandKey[] } & Pick<RegistrationCode, 'country' | 'city' | 'retailer' | 'door'>;

const inLondon = doors.find(({ name }) => name === 'Marlowe & Finch London');
const seeds: Record<string, Seed> = {
  '246810': { role: UserRole.BeautyAdvisor, brands: ['ZAQ'], door: inLondon },
  '135790': { role: UserRole.StoreCounterManager, brands: ['ZAQ'], retailer: retailers.find(({ name }) => name === 'The Powder Room') },
  '112233': { role: UserRole.SpecialtyMultiStaff, brands: ['ZAQ', 'Solvane'], city: cities.find(({ name }) => name === 'Paris') },
  '86420100': { brands: [], country: countries.find(({ code }) => code === 'US') },
};

/**
 * The codes look like integers, so `Object.entries` yields them by number and not as written
 * above: 112233 comes first, 246810 third.
 */
export const registrationCodes = new Map(
  Object.entries(seeds).map(([code, { brands, ...fixed }]): [string, RegistrationCode] => [
    code,
    { __typename: 'RegistrationCode', code, ...fixed, brand: brands.map(brandLabel) },
  ]),
);
