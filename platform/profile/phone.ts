import { parsePhoneNumberFromString } from 'libphonenumber-js';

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

/** A saved number as the form shows it: whole where its calling code can't be chosen, or nobody could save the form. */
export function getPhoneValues({ phone, telephone }: PhoneOwner, countries: readonly PhoneCountry[]) {
  const country = telephone?.country && countries.find(({ code }) => code === telephone.country);
  if (!country) return { phoneCode: '', phoneNumber: phone ?? '' };
  return { phoneCode: country.id, phoneNumber: phone?.replace(`+${telephone.code ?? ''}`, '') ?? '' };
}

/** People write a number as they dial it at home, or whole with +, (+ or 00; then the chosen calling code doesn't matter. */
const parsePhone = (prefix: string, number: string) =>
  parsePhoneNumberFromString(number.trim().replace(/^\(?(?:00|\+)/, '+'), {
    defaultCallingCode: prefix.replace(/\D/g, ''),
    extract: false,
  });

/** An empty number is valid: nobody has to give one. */
export const isPhoneValid = (phone: string | null | undefined, prefix: string): boolean =>
  !phone?.trim() || Boolean(parsePhone(prefix, phone)?.isValid());

/** A valid number as the whole world can dial it */
export const joinPhone = (prefix: string, number?: string | null): string => parsePhone(prefix, number ?? '')?.number ?? '';
