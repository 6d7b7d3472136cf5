import { makeVar } from '@apollo/client';
import type { Language } from '@/platform/api/generated/schema';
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

export const initData: LocaleData = { locale: languageToLocale(DEFAULT_LANG), lang: DEFAULT_LANG };

export const localeStoreVar = makeVar(initData);
