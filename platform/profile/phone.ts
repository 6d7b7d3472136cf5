import { isValidPhoneNumber } from 'libphonenumber-js';

type PhoneCountry = { id: string; code?: string | null; phoneCode?: string | null };
type PhoneOwner = { phone?: string | null; telephone?: { code?: string | null; country?: string | null } | null };

/** Gives the calling code of a chosen country as it stands before a number. */
export type PhonePrefix = (countryId?: string | number | null) => string;

export const getPhoneCodeOptions = (countries: readonly PhoneCountry[]): { id: string; name: string }[] =>
  countries.filter(({ code }) => code).map(({ id, code, phoneCode }) => ({ id, name: `(${code}) +${phoneCode ?? ''}` }));

export const getPhonePrefix =
  (countries: readonly PhoneCountry[]): PhonePrefix =>
  (countryId) => {
    if (countries.length === 0 || !countryId) return '';
    const country = countries.find(({ id }) => String(id) === String(countryId));
    return `+${country?.phoneCode ?? ''} `;
  };

export const getPhoneWithoutCode = ({ phone, telephone }: PhoneOwner): string | undefined =>
  (telephone ? phone?.replace(`+${telephone.code ?? ''}`, '') : phone) ?? undefined;

export function getUserInitPhoneCountry<Country extends PhoneCountry>(
  { telephone }: PhoneOwner,
  countries: readonly Country[],
): Country | '' | undefined {
  if (!telephone?.country) return '';
  return countries.find(({ code }) => code === telephone.country);
}

/** An empty number is valid: nobody has to give one. */
export const isPhoneValid = (phone: string | null | undefined, prefix: string): boolean =>
  !phone?.replace(' ', '') || isValidPhoneNumber((prefix + phone).replace(' ', ''));

/** The whole number. The prefix stands before it only where a calling code is chosen. */
export const joinPhone = (prefix: string, number?: string | null): string => (number?.trim() ? (prefix + number).trim() : '');
