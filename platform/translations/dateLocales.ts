import { Language } from '@/platform/api/generated/schema';
import { changeDateLocale, type DateLocaleCode } from '@/platform/utils/dates/locale';

const dateLocales: Partial<Record<Language, DateLocaleCode>> = {
  [Language.Fr]: 'fr',
  [Language.FrCa]: 'fr-ca',
  [Language.It]: 'it',
  [Language.PtBr]: 'pt-br',
  [Language.En]: 'en',
  [Language.Es]: 'es',
  [Language.EsLa]: 'es',
  [Language.ZhHans]: 'zh',
  [Language.ZhHant]: 'zh-cn',
  [Language.ZhHantHk]: 'zh-hk',
  [Language.Ko]: 'ko',
  [Language.Ja]: 'ja',
  [Language.Ru]: 'ru',
  [Language.Tr]: 'tr',
  [Language.El]: 'el',
  [Language.De]: 'de',
  [Language.Th]: 'th',
  [Language.Ro]: 'ro',
  [Language.Bg]: 'bg',
  [Language.Id]: 'id',
  [Language.Nl]: 'nl',
  [Language.Cs]: 'cs',
  [Language.Hi]: 'hi',
  [Language.Vi]: 'vi',
  [Language.Ar]: 'ar',
  [Language.He]: 'he',
};

/** Puts dates and the calendar in a language. A language without dates of its own keeps those of the one before. */
export async function changeLocaleForDependencies(language: Language): Promise<void> {
  const dateLocale = dateLocales[language];
  if (dateLocale) await changeDateLocale(dateLocale);
}
