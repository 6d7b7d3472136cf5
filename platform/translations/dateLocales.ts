import XDate from 'xdate';
import { Language } from '@/platform/api/generated/schema';
import { formatDate } from '@/platform/utils/dates/format';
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

const capitalized = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

// 2023 began on a Sunday.
const months = Array.from({ length: 12 }, (_, month) => new Date(2023, month, 1));
const weekdays = Array.from({ length: 7 }, (_, day) => new Date(2023, 0, 1 + day));

let latest: Language | undefined;

/** Puts dates and the calendar in a language. A language without dates of its own keeps those of the one before. */
export async function changeLocaleForDependencies(language: Language): Promise<void> {
  latest = language;
  const dateLocale = dateLocales[language];
  if (dateLocale) await changeDateLocale(dateLocale);
  if (latest !== language) return;

  const monthNames = months.map((month) => capitalized(formatDate(month, 'LLLL')));
  const dayNames = weekdays.map((day) => capitalized(formatDate(day, 'EEEE')));
  XDate.locales[language] = {
    monthNames,
    monthNamesShort: monthNames.map((name) => name.slice(0, 3)),
    dayNames,
    dayNamesShort: dayNames.map((name) => name.slice(0, 2)),
    today: '',
  };
  XDate.defaultLocale = language;
}
