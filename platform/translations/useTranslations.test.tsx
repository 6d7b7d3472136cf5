/*
 * Tries the translation hook on small tables of texts that are written straight into the reactive
 * store, without files or requests. `texts` fills the store, renders the hook and hands over its
 * functions. The store outlives a test, so a test that depends on certain texts sets them first.
 */
import '@/testing/languages';
import { render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { act } from 'react';
import { localeStoreVar } from './localeStore';
import { useTranslations } from './useTranslations';

/**
 * Leaving out both tables gives the state before any texts are loaded.
 */
const texts = (translations?: Record<string, string>, sourceTranslations?: Record<string, string>) => {
  act(() => void localeStoreVar({ locale: 'es', lang: 'es', translations, sourceTranslations }));
  return renderHook(() => useTranslations()).result.current;
};

test('a key takes the text made most closely for this build', () => {
  // From the most particular ending to the bare key. Each round expects the best one left and then
  // removes it, so the next has to win.
  const endings = ['.mobile.zaq', '.zaq.mobile', '.zaq', '.mono.mobile', '.mono', '.mobile', ''];
  // `.tamsel` is no ending of this build. It stays in the table to the end, where the look-up
  // still gives the bare key.
  const table = Object.fromEntries([...endings, '.tamsel'].map((ending) => [`actions.save${ending}`, `text${ending}`]));
  for (const ending of endings) {
    expect(texts(table).f('actions.save')).toBe(`text${ending}`);
    delete table[`actions.save${ending}`];
  }
  expect(texts(table).f('actions.save')).toBe('actions.save');
  expect(texts().f('actions.save')).toBe('actions.save');
});

test('messages are filled in, and shown as they stand when that fails', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { f } = texts({
    'actions.save': 'Save {count, plural, one {# file} other {# files}}',
    'actions.edit': 'Edit {broken',
    'actions.open': "Open <bold>{name}</bold>'s page",
  });
  expect(f('actions.save', { count: 2 })).toBe('Save 2 files');
  // No renderer is given for `bold`, so the tag goes and its words stay.
  expect(f('actions.open', { name: 'Mina' })).toBe("Open Mina's page");
  expect(warn).not.toHaveBeenCalled();
  // Here the message itself can't be parsed, while the next one parses but lacks its `count`. Each
  // gives one warning.
  expect(f('actions.edit')).toBe('Edit {broken');
  expect(f('actions.save')).toBe('Save {count, plural, one {# file} other {# files}}');
  expect(warn).toHaveBeenCalledTimes(2);
  warn.mockRestore();
});

test('a message on the screen holds elements and follows the language', () => {
  // One value is a renderer and the other an element. The renderer receives the words with the
  // element among them, so the `i` ends up inside the `b`.
  const Greeting = () => useTranslations().t('actions.open', { bold: (words: ReactNode) => <b>{words}</b>, name: <i>Mina</i> });
  act(
    () => void localeStoreVar({ locale: 'en', lang: 'en', translations: { 'actions.open': 'Open <bold>the page of {name}</bold> now' } }),
  );
  const { container } = render(<Greeting />);
  expect(container.textContent).toBe('Open the page of Mina now');
  expect(container.querySelector('b')?.textContent).toBe('the page of Mina');
  expect(container.querySelector('b > i')?.textContent).toBe('Mina');
  // Nothing is rendered again by hand: the change of the store alone must update the component.
  // The values that the new text doesn't use do no harm.
  act(() => void localeStoreVar({ locale: 'es', lang: 'es', translations: { 'actions.open': 'Abrir' } }));
  expect(screen.getByText('Abrir')).toBeTruthy();
});

test('analytics gets the English text that this build shows, also where the translation has no variant for it', () => {
  const { sourceF } = texts({ 'actions.save': '저장' }, { 'actions.save': 'Save', 'actions.save.zaq': 'Save it' });
  // The `.zaq` variant is found in the English table although the translation has only the bare
  // key. A key without a text comes back itself, and null gives undefined.
  expect([sourceF('actions.save'), sourceF('actions.edit'), sourceF(null)]).toEqual(['Save it', 'actions.edit', undefined]);
});

test('a fallback serves for keys without a text', () => {
  const { translateIfPossible, synonymsF } = texts({ 'actions.save': 'Save', 'actions.open': 'Open {name}' });
  expect(translateIfPossible('actions.save', 'x')).toBe('Save');
  // The fallback is returned as written here, although it is a key with a text. In the next call,
  // which brings values, it is looked up and filled in.
  expect(translateIfPossible('none', 'actions.save')).toBe('actions.save');
  expect(translateIfPossible('none', 'actions.open', { name: 'it' })).toBe('Open it');
  expect(translateIfPossible('none')).toBe('none');
  expect([synonymsF('actions.save', 'x'), synonymsF('none', 'x'), synonymsF('none'), synonymsF(null, 'x')]).toEqual([
    'Save',
    'x',
    'none',
    'x',
  ]);
});

test('kinds of content and sizes have names', () => {
  const { bundleLocale, fileSize } = texts({
    'common.entityNames.learningPaths': '{quantity, plural, one {Path} other {Paths}}',
    'common.entityNames.pdfs': 'PDF',
    'common.topFilters.virtualEvents': 'Virtual',
    'common.topFilters.liveEvents': 'Live',
    'common.measures.byte': '{value} Bytes',
    'common.measures.kb': '{value} KB',
  });
  const names = ['LearningPath', 'RSM', 'Dizirove23', 'LiveEvent', 'Microlearning'].map((bundle) => bundleLocale({ bundle }));
  // `LearningPath` takes the singular of its plural message, and `Microlearning`, which has no
  // text in this table, keeps its own name.
  expect(names).toEqual(['Path', 'PDF', 'Virtual', 'Live', 'Microlearning']);
  // The first of the `categories` goes before the single `category`.
  expect(bundleLocale({ bundle: 'Resource', categories: [{ name: 'Guide' }], category: { name: 'Other' } })).toBe('Guide');
  // 1536 bytes are 1.5 KB, shown rounded to 2.
  expect([fileSize(500), fileSize(1536)]).toEqual(['500 Bytes', '2 KB']);
});

test('functions stay the same while the language does', () => {
  const { result, rerender } = renderHook(() => useTranslations());
  const { f } = result.current;
  rerender();
  // Compared by identity, because a new function at each render would set off effects and memos
  // that depend on it.
  expect(result.current.f).toBe(f);
});
