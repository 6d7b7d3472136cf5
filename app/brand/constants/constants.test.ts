/*
 * Guards against constants that name a translation key which doesn't exist.
 */
import { defaultTranslations } from '@/platform/translations/messages';
import { platformConstants } from './';

/**
 * Collects strings at any depth, but neither object keys nor what functions would return, so a
 * text named only inside a function goes unchecked.
 */
const textsIn = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : value && typeof value === 'object' ? Object.values(value).flatMap(textsIn) : [];

test('every text that the constants name exists', () => {
  // Takes words joined by dots for keys: 'actions.login' passes, while 'primaryWhite' and
  // '#19428A' do not.
  const keys = textsIn(platformConstants).filter((text) => /^[a-z]\w*(\.\w+)+$/i.test(text));
  // Without this, a collection that found nothing would let the next check pass.
  expect(keys).toContain('actions.login');
  expect(keys.filter((key) => !(key in defaultTranslations))).toEqual([]);
});
