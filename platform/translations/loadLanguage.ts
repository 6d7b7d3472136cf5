import { Alert } from 'react-native';
import type { Language } from '@/platform/api/generated/schema';
import { addReadyListener, getConnectivity } from '@/platform/device/connectivity';
import { getSetting } from '@/platform/device/settings';
import { setSecureLang } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';
import { changeLocaleForDependencies } from './dateLocales';
import { type Messages, resolveKey, toBareKey } from './keys';
import { DEFAULT_LANG, isSupported, SOURCE_TRANSLATIONS_LOCALE } from './languages';
import { localeForFormatters, localeStoreVar } from './localeStore';
import { defaultTranslations } from './messages';
import {
  deleteTranslationsFile,
  readTranslationsFile,
  readTranslationsTag,
  writeTranslationsFile,
  writeTranslationsTag,
} from './translationsFile';

/** An app is called the same in every language, so its name in general must not stand for it. */
const isAppName = (key: string): boolean => key.startsWith('mobile.appName');
const tagsIn = (message: string): string[] => message.match(/<[\w-]+>/g) ?? [];
/** An editor's empty field says nothing; a button has to. */
const hasWords = (entry: [string, unknown]): boolean => typeof entry[1] === 'string' && entry[1].trim() !== '';

/**
 * The given texts, and the app's own English ones where they have none. An English variant doesn't hide the translation of
 * its bare text, unless it has links or other marked parts that the translation lacks.
 */
export function mergeTranslations(sent: Messages, lang: Language): Messages {
  const remote: Messages = Object.fromEntries(Object.entries(sent).filter(hasWords));
  const merged: Record<string, string> = Object.assign({}, defaultTranslations, remote);
  if (lang === SOURCE_TRANSLATIONS_LOCALE) return merged;
  for (const [key, variant] of Object.entries(defaultTranslations)) {
    const bareKey = toBareKey(key);
    const translation = bareKey && remote[resolveKey(bareKey, remote)];
    if (!translation || key in remote || isAppName(key)) continue;
    if (tagsIn(variant).every((tag) => translation.includes(tag))) delete merged[key];
  }
  return merged;
}

/**
 * Loads the texts of a language and makes it the app's language, or, as a source only, keeps the English texts at hand.
 * What the device has is shown at once and renewed after that; where this fails, once the app is in front and online. Gives true
 * where stored texts must do without internet.
 */
export async function loadLanguage(wanted: string | null | undefined, isSourceOnly = false): Promise<boolean> {
  console.debug('Fetch language', wanted, isSourceOnly);
  const lang = isSupported(wanted) ? wanted : DEFAULT_LANG;
  const isSource = lang === SOURCE_TRANSLATIONS_LOCALE;
  const adopted = isSourceOnly ? undefined : adopt(lang);

  const show = async (messages: Messages) => {
    const translations = mergeTranslations(messages, lang);
    await adopted;
    localeStoreVar({
      ...localeStoreVar(),
      // Somebody may have chosen another language while this one was loading.
      ...(sessionStorage.getItem('language') === lang && { lang, locale: localeForFormatters(lang), translations }),
      ...(isSource && { sourceTranslations: translations }),
    });
  };

  const cached = await readCached(lang);
  if (cached) await show(cached);
  else if (isSource) await show({});

  try {
    const renewed = await download(lang, cached !== undefined);
    if (!renewed) return false;
    await show(renewed.messages);
    await writeTranslationsFile(lang, renewed.messages);
    await writeTranslationsTag(lang, renewed.tag);
    return false;
  } catch (error) {
    loadAgainOnReturn(lang, isSourceOnly);
    const isOffline = !(await getConnectivity()).isInternetReachable;
    if (!isOffline || !cached) reportFailure(lang, error);
    return isOffline && cached !== undefined;
  }
}

const putOff = new Set<string>();

function loadAgainOnReturn(lang: Language, isSourceOnly: boolean) {
  const load = `${lang} ${isSourceOnly}`;
  if (putOff.has(load)) return;
  putOff.add(load);
  const stopListening = addReadyListener(() => {
    stopListening();
    putOff.delete(load);
    // By now the user may have chosen another language.
    if (isSourceOnly || sessionStorage.getItem('language') === lang) void loadLanguage(lang, isSourceOnly);
  });
}

/**
 * Nothing else sets the session's language. From now on requests and dates are in it, and so is the next start, even if its
 * texts can't be had now.
 */
async function adopt(lang: Language): Promise<void> {
  sessionStorage.setItem('language', lang);
  const results = await Promise.allSettled([setSecureLang(lang), changeLocaleForDependencies(lang)]);
  for (const result of results) if (result.status === 'rejected') console.warn('A language is not fully adopted', result.reason);
}

async function readCached(lang: string): Promise<Messages | undefined> {
  try {
    return await readTranslationsFile(lang);
  } catch (error) {
    console.warn('A stored translation cannot be read and is discarded', error);
    await deleteTranslationsFile(lang).catch(() => undefined);
    return undefined;
  }
}

/** Gives the backend's texts, or nothing where the stored ones are still current. */
async function download(lang: string, hasCached: boolean): Promise<{ messages: Messages; tag: string | null } | undefined> {
  const url = `${getSetting('API_BFF_URL') ?? ''}/translations/${lang}`;
  console.debug('Translations url:', url);
  if (hasCached) {
    const tag = (await request(url, 'HEAD')).headers.get('etag');
    if (tag && tag === (await readTranslationsTag(lang))) return undefined;
  }
  const response = await request(url, 'GET');
  return { messages: (await response.json()) as Messages, tag: response.headers.get('etag') };
}

async function request(url: string, method: string): Promise<Response> {
  const response = await fetchWhileConnected(url, { method });
  if (!response.ok) throw new Error(`Translations are refused with status ${response.status}`);
  return response;
}

const failed = new Set<Language>();

/** Once for each language, however often its texts are asked for again */
function reportFailure(lang: Language, error: unknown) {
  if (failed.has(lang)) return;
  failed.add(lang);
  const address = getSetting('API_BFF_URL');
  console.error(`Error while fetching translations. Config.API_BFF_URL: ${address}`, error);
  if (['qa', 'dev'].includes(getSetting('ENVIRONMENT') ?? 'unknown')) {
    Alert.alert(`Error while fetching translations. Config.API_BFF_URL: ${address}. ${String(error)}`);
  }
}
