/** Changes the first character and leaves an empty or absent text as it is. */
const changeFirst = (change: (character: string) => string) => {
  function changed(text: string): string;
  function changed(text: string | null | undefined): string | null | undefined;
  function changed(text: string | null | undefined) {
    return text && change(text.charAt(0)) + text.slice(1);
  }
  return changed;
};

export const capitalizeFirst = changeFirst((character) => character.toUpperCase());
export const toLowerCaseFirst = changeFirst((character) => character.toLocaleLowerCase());

/** Search text, fit to be a route parameter */
export const safeQuery = (text: string): string => text.replace(/[\\/]+/, '').trim();

export const fill2Digit = (value: number): string => String(value).padStart(2, '0');

/** A short number made of the text; analytics names screens with it, so it must stay the same for ever. */
export function stringToHash(text: string | null | undefined, length = 6): string | undefined {
  if (!text) return undefined;
  let hash = 0;
  for (let index = 0; index < text.length; index += 1) hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  return String(Math.abs(hash)).slice(0, length).padEnd(length);
}

const onThisMachine = /^(localhost|127\.0\.0\.1|10\.0\.2\.2)(?![\w.-])/;

/** The address in its https form; servers on the developer's own machine have none. */
export function secureUri(address: string): string;
export function secureUri(address: string | null | undefined): string | null | undefined;
export function secureUri(address: string | null | undefined) {
  return address?.replace('http://', (scheme, start: number) =>
    onThisMachine.test(address.slice(start + scheme.length)) ? scheme : 'https://',
  );
}

/** The value of the authorization header */
export const getTokenFromAuth = (tokens?: { token_type?: string | null; access_token?: string | null } | null): string =>
  tokens?.token_type && tokens.access_token ? `${tokens.token_type} ${tokens.access_token}` : '';

export function languageToLocale(language: string): string {
  if (language === 'zhHantHk') return 'zh-hant-hk';
  if (language.length <= 2) return language;
  if (language.includes('_')) return language.replaceAll('_', '-').toLowerCase();
  return `${language.slice(0, 2)}-${language.slice(2).toLowerCase()}`;
}
