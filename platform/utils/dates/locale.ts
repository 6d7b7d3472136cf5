import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';

const loaders = {
  ar: async () => (await import('date-fns/locale/ar')).ar,
  bg: async () => (await import('date-fns/locale/bg')).bg,
  cs: async () => (await import('date-fns/locale/cs')).cs,
  de: async () => (await import('date-fns/locale/de')).de,
  el: async () => (await import('date-fns/locale/el')).el,
  en: async () => enUS,
  es: async () => (await import('date-fns/locale/es')).es,
  fr: async () => (await import('date-fns/locale/fr')).fr,
  'fr-ca': async () => (await import('date-fns/locale/fr-CA')).frCA,
  he: async () => (await import('date-fns/locale/he')).he,
  hi: async () => (await import('date-fns/locale/hi')).hi,
  id: async () => (await import('date-fns/locale/id')).id,
  it: async () => (await import('date-fns/locale/it')).it,
  ja: async () => (await import('date-fns/locale/ja')).ja,
  ko: async () => (await import('date-fns/locale/ko')).ko,
  nl: async () => (await import('date-fns/locale/nl')).nl,
  'pt-br': async () => (await import('date-fns/locale/pt-BR')).ptBR,
  ro: async () => (await import('date-fns/locale/ro')).ro,
  ru: async () => (await import('date-fns/locale/ru')).ru,
  th: async () => (await import('date-fns/locale/th')).th,
  tr: async () => (await import('date-fns/locale/tr')).tr,
  vi: async () => (await import('date-fns/locale/vi')).vi,
  zh: async () => (await import('date-fns/locale/zh-CN')).zhCN,
  'zh-cn': async () => (await import('date-fns/locale/zh-CN')).zhCN,
  'zh-hk': async () => (await import('date-fns/locale/zh-HK')).zhHK,
} satisfies Record<string, () => Promise<Locale>>;

export type DateLocaleCode = keyof typeof loaders;

const loaded = new Map<string, Locale>([['en', enUS]]);
let current: Locale = enUS;
let wanted: DateLocaleCode = 'en';

/** The locale of the code where it has been loaded, else the one that the app's dates are in */
export const getDateLocale = (code?: string | null): Locale => loaded.get(code ?? '') ?? current;

/** Puts all dates of the app in a language. They stay as they are when its data can't be loaded. */
export async function changeDateLocale(code: DateLocaleCode): Promise<void> {
  wanted = code;
  try {
    const locale = await loaders[code]();
    loaded.set(code, locale);
    if (wanted === code) current = locale;
  } catch (error) {
    console.warn('The date locale is not loaded', code, error);
  }
}
