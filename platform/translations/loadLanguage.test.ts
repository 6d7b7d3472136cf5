/*
 * Runs the loading of texts against a fake backend, which the tests steer through `served` and
 * `delays` and whose requests they read from `asked`. A test sets these, starts the texts or picks
 * a language, and then looks at the reactive store, the session or the stored files. Stored files
 * outlive a `restart`, and that is what tells a later start from a first one.
 */
import '@/testing/languages';
import { waitFor } from '@testing-library/react';
import { writeTextFile } from '@/platform/device/files';
import { getSecureLang, setSecureLang } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { comeBack, getConnectivity, setOnline } from '@/testing/connectivity';
import { resolveKey } from './keys';
import { loadLanguage, mergeTranslations } from './loadLanguage';
import { initData, localeStoreVar } from './localeStore';
import { defaultTranslations } from './messages';
import { startTranslations } from './startTranslations';
import { deleteTranslationsFile, formatTranslationsFileName, readTranslationsFile } from './translationsFile';

// Jest lifts these mocks above the imports, so the loader already gets them. `ENVIRONMENT` has no
// value here, which keeps a failure from raising an alert.
jest.mock('@/platform/device/settings', () => ({
  getSetting: (name: string) => (name === 'API_BFF_URL' ? 'http://backend.test' : undefined),
}));
// The tests import the same module, so `setOnline` changes what the loader sees. It is required
// inside the factory because the lifted call runs before the imports.
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

/**
 * Without a tag the answer has no `etag`, and the loader then fetches the texts even if it has
 * stored ones.
 */
type File = { tag?: string; texts: Record<string, string> };
let served: Record<string, File>;
/**
 * Method and language in the order of arrival, noted before any delay, so a request that still
 * hangs is listed too.
 */
let asked: string[];
let delays: Record<string, Promise<void>>;

beforeEach(async () => {
  served = { en: { tag: '1', texts: { 'actions.save': 'Keep' } }, ko: { tag: '1', texts: { 'actions.save': '저장' } } };
  asked = [];
  delays = {};
  setOnline(true);
  await setSecureLang('');
  // A stored file would turn the first GET of a test into a HEAD.
  for (const lang of ['en', 'ko', 'es']) await deleteTranslationsFile(lang);
  localeStoreVar(initData);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
  global.fetch = jest.fn(async (input, init) => {
    // Fails before the request is noted, so `asked` stays empty while offline.
    if (!(await getConnectivity()).isInternetReachable) throw new TypeError('offline');
    const lang = String(input).split('/translations/')[1]!;
    asked.push(`${init!.method} ${lang}`);
    await delays[lang];
    // Looked up only after the delay, so a test can still change the answer while a request waits.
    const file = served[lang];
    if (!file) return new Response('', { status: 500 });
    return new Response(init!.method === 'HEAD' ? null : JSON.stringify(file.texts), { headers: file.tag ? { etag: file.tag } : {} });
  });
});

const shown = (key = 'actions.save') => localeStoreVar().translations?.[key];
/**
 * Empties the store as a new start would, but leaves the stored files, their tags and the chosen
 * language.
 */
const restart = async () => {
  localeStoreVar(initData);
  asked = [];
  await startTranslations();
};

test('texts are fetched when they changed, and the last ones serve without the internet', async () => {
  await startTranslations();
  expect(asked).toEqual(['GET en']);
  await restart();
  // The tag is still `1`, as stored, so no GET follows the HEAD.
  expect(asked).toEqual(['HEAD en']);

  served.en = { tag: '2', texts: { 'actions.save': 'Store' } };
  await restart();
  expect(asked).toEqual(['HEAD en', 'GET en']);
  expect([shown(), shown('actions.edit')]).toEqual(['Store', defaultTranslations['actions.edit']]);
  expect(localeStoreVar().sourceTranslations).toEqual(localeStoreVar().translations);

  setOnline(false);
  await restart();
  expect([shown(), asked]).toEqual(['Store', []]);

  served.en = { tag: '3', texts: { 'actions.save': 'Save now' } };
  setOnline(true);
  // The failed start left a listener that loads again once the device is back online. Nobody
  // awaits that load, hence the polling.
  await waitFor(() => expect(shown()).toBe('Save now'));
});

test('a text that the backend left empty stays the one of the app', async () => {
  // An empty text, a null and a blank all count as no text. A blank variant that stayed in the
  // table would win over its bare key in the look-up.
  served.en!.texts = { 'actions.save': '', 'actions.edit': null!, 'actions.save.zaq': ' ', 'actions.open': 'See' };
  await startTranslations();
  const keys = ['actions.save', 'actions.edit', 'actions.save.zaq'] as const;
  expect([...keys.map(shown), shown('actions.open')]).toEqual([
    defaultTranslations['actions.save'],
    defaultTranslations['actions.edit'],
    undefined,
    'See',
  ]);
});

test('each language keeps its own tag', async () => {
  served.en!.tag = 'english';
  await setSecureLang('ko');
  await startTranslations();
  expect([shown(), localeStoreVar().sourceTranslations?.['actions.save'], localeStoreVar().locale]).toEqual(['저장', 'Keep', 'ko']);
  await restart();
  // Both languages load side by side, so the order is not fixed. With one tag shared between them,
  // `english` and `1` would differ and at least one GET would follow.
  expect(asked.sort()).toEqual(['HEAD en', 'HEAD ko']);
});

test('a start shows what the device has while the backend is slow, fails or has never been reached', async () => {
  let answer = () => {};
  // Holds the English answer back, so that the built-in texts can be seen before it.
  delays.en = new Promise((resolve) => (answer = resolve));
  const started = startTranslations();
  await waitFor(() => expect(shown()).toBe(defaultTranslations['actions.save']));
  answer();
  await started;
  expect(shown()).toBe('Keep');

  // Each request now gets status 500, and the file from the first part has to serve.
  served = {};
  await restart();
  expect(shown()).toBe('Keep');

  await setSecureLang('es');
  await restart();
  // Spanish has neither a file nor an answer. The built-in text appears and not the stored `Keep`,
  // because English was loaded as a source only, which fills `sourceTranslations` alone.
  expect([shown(), localeStoreVar().lang]).toEqual([defaultTranslations['actions.save'], 'en']);
  // The choice survives the failure, so the next start asks for Spanish again.
  expect(await getSecureLang()).toBe('es');
});

test('the language chosen last wins, whichever arrives first', async () => {
  served.es = { tag: '1', texts: { 'actions.save': 'Guardar' } };
  let answer = () => {};
  // Korean is asked for first but answers last. By then the session's language is Spanish, so the
  // late texts must not reach the screen.
  delays.ko = new Promise((resolve) => (answer = resolve));
  const first = loadLanguage('ko');
  await loadLanguage('es');
  answer();
  await first;
  expect([shown(), localeStoreVar().lang, sessionStorage.getItem('language'), await getSecureLang()]).toEqual([
    'Guardar',
    'es',
    'es',
    'es',
  ]);
});

test('a language chosen without internet comes with it', async () => {
  await loadLanguage('en');
  setOnline(false);
  // True means that stored texts serve offline. English was stored by the first load, while Korean
  // has nothing on the device.
  expect([await loadLanguage('ko'), await loadLanguage('en'), await loadLanguage('ko')]).toEqual([false, true, false]);
  expect(shown()).toBe('Keep');
  // English waits for the connection too, but its listener loads nothing, since the session's
  // language is Korean by now.
  setOnline(true);
  await waitFor(() => expect(shown()).toBe('저장'));
});

test('a language whose texts the backend could not give comes once it can, and its failure is reported once', async () => {
  // The spy may still hold calls from earlier tests.
  jest.mocked(console.error).mockClear();
  await loadLanguage('fr');
  comeBack();
  await waitFor(() => expect(asked).toEqual(['GET fr', 'GET fr']));
  served.fr = { tag: '1', texts: { 'actions.save': 'Garder' } };
  // A failed load adds its listener only after the failure, so a single return could come too
  // early. Each round of polling therefore returns again.
  await waitFor(() => {
    comeBack();
    expect(shown()).toBe('Garder');
  });
  expect(console.error).toHaveBeenCalledTimes(1);
});

test('a damaged file is replaced', async () => {
  // Cut off in the middle, so parsing throws. The loader then deletes the file with its tag and
  // goes straight to a GET.
  await writeTextFile(formatTranslationsFileName('ko'), '{"actions');
  await loadLanguage('ko');
  expect(shown()).toBe('저장');
  expect((await readTranslationsFile('ko'))?.['actions.save']).toBe('저장');
});

test('an English variant hides no translation, but stays where the translation lacks a part or is no name of this app', () => {
  // One key for each case: a translation that replaces the English variant, a name of the app, and
  // a text that lacks the marked parts of its variant.
  const bare = {
    'pages.event.actions.join': 'x',
    'mobile.appName': 'x',
    'library.listing.noResults.suggestion': 'x {productsLink}',
  };
  const show = (remote: Record<string, string>, lang: 'ko' | 'en') => {
    const merged = mergeTranslations(remote, lang);
    // Looks keys up in the merged table as the app does, so a variant that was not removed wins
    // over the bare text.
    return Object.keys(bare).map((key) => merged[resolveKey(key, merged)]);
  };
  const english = show({}, 'en');
  expect(show(bare, 'en')).toEqual(english);
  expect(show(bare, 'ko')).toEqual(['x', ...english.slice(1)]);
  // A variant that the backend sent itself is kept and goes before the translated bare text.
  expect(show({ ...bare, 'pages.event.actions.join.mono': 'y' }, 'ko')[0]).toBe('y');
});
