/*
 * Parses a phone text into its international form, calling code and country; with no default
 * country given, the text needs its plus and calling code.
 */
import { parsePhoneNumberFromString } from 'libphonenumber-js';
import type { Telephone } from '../../platform/api/generated/schema.ts';

/** Nothing where the text is no telephone number. */
export function telephoneOf(phone: string): Telephone | null {
  const number = parsePhoneNumberFromString(phone);
  if (!number?.isPossible()) return null;
  return {
    __typename: 'Telephone',
    formatted: number.formatInternational(),
    code: number.countryCallingCode,
    country: number.country ?? null,
  };
}
