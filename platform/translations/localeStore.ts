import { makeVar } from '@apollo/client';
import { Language } from '@/platform/api/generated/schema';
import { languageToLocale } from '@/platform/utils/text';
import type { Messages } from './keys';
import { DEFAULT_LANG } from './languages';

export type LocaleData = {
  lang: Language;
  /** Language as formatters know it */
  locale: string;
  translations?: Messages;
  /** English messages, for values that must not depend on the user's language */
  sourceTranslations?: Messages;
};

/** To formatters, `es-la` is the Spanish of Laos. */
export const localeForFormatters = (lang: Language): string => (lang === Language.EsLa ? 'es-419' : languageToLocale(lang));

export const initData: LocaleData = { locale: localeForFormatters(DEFAULT_LANG), lang: DEFAULT_LANG };

export const localeStoreVar = makeVar(initData);
