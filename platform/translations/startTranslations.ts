import { getSecureLang } from '@/platform/storage/secureStorage';
import { DEFAULT_LANG, isSupported, SOURCE_TRANSLATIONS_LOCALE } from './languages';
import { loadLanguage } from './loadLanguage';
import { localeStoreVar } from './localeStore';
import { defaultTranslations } from './messages';

/** Milliseconds that a first start waits for the device's own language before it shows English instead */
const PATIENCE = 1500;

/** Loads the language that was last chosen, and the English texts beside it. */
export async function startTranslations(): Promise<void> {
  const timer = setTimeout(showBuiltInTexts, PATIENCE);
  const stored = await getSecureLang().catch(() => undefined);
  const lang = isSupported(stored) ? stored : DEFAULT_LANG;
  const isEnglish = lang === SOURCE_TRANSLATIONS_LOCALE;
  await Promise.all([loadLanguage(lang), isEnglish || loadLanguage(SOURCE_TRANSLATIONS_LOCALE, true)]);
  clearTimeout(timer);
  showBuiltInTexts();
}

function showBuiltInTexts() {
  const data = localeStoreVar();
  if (data.translations) return;
  const lang = SOURCE_TRANSLATIONS_LOCALE;
  localeStoreVar({ ...data, lang, locale: lang, translations: defaultTranslations });
}
