import { Language } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { getDeviceLocale } from '@/platform/device/locale';

/** The language that the messages are written in */
export const SOURCE_TRANSLATIONS_LOCALE = Language.En;

const codes: readonly string[] = Object.values(Language);

/** Turns a platform's locale code, such as `fr_CA`, into the backend's code for the language. */
export function languageTransform(code: string): string {
  const joined = code.replace('-', '');
  if (!joined.includes('_') || codes.includes(joined)) return joined;
  const whole = joined.replace('_', '');
  return codes.includes(whole) ? whole : joined.slice(0, joined.indexOf('_'));
}

const supported: readonly Language[] = platformConfigStore.platformConstants?.language?.supportedLangs ?? [];
export const isSupported = (code: string | null | undefined): code is Language => supported.some((language) => language === code);

export const getLanguage = (code: string | null | undefined): Language => (isSupported(code) ? code : Language.En);

export const DEVICE_LOCALE = getDeviceLocale();

/** The language of a device on which nobody has chosen one */
export const DEFAULT_LANG = getLanguage(languageTransform(DEVICE_LOCALE));
