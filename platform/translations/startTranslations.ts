import { addConnectivityListener } from '@/platform/device/connectivity';
import { getSecureLang } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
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
  await loadTexts(isSupported(stored) ? stored : DEFAULT_LANG);
  clearTimeout(timer);
  showBuiltInTexts();
}

async function loadTexts(lang: string): Promise<void> {
  const isEnglish = lang === SOURCE_TRANSLATIONS_LOCALE;
  const [isOffline] = await Promise.all([loadLanguage(lang), isEnglish || loadLanguage(SOURCE_TRANSLATIONS_LOCALE, true)]);
  if (isOffline) loadAgainWhenOnline(lang);
}

function showBuiltInTexts() {
  const data = localeStoreVar();
  if (data.translations) return;
  const lang = SOURCE_TRANSLATIONS_LOCALE;
  localeStoreVar({ ...data, lang, locale: lang, translations: defaultTranslations });
}

function loadAgainWhenOnline(lang: string) {
  const stopListening = addConnectivityListener(({ isConnected, isInternetReachable }) => {
    if (!isConnected || !isInternetReachable) return;
    // The first report comes before there is anything to stop.
    queueMicrotask(() => stopListening());
    // By now the user may have chosen another language.
    void loadTexts(sessionStorage.getItem('language') ?? lang);
  });
}
