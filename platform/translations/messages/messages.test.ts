/*
 * Checks the app's English messages, and the backend's translation files against them. `namesIn`
 * parses a message into the names it shows and those it needs. The tests use these to fill in each
 * English message and to compare each translated one with its English counterpart; the last test
 * merges a file as the loader does and looks for translations that can't be reached.
 */
import '@/testing/languages';
import { readdirSync, readFileSync } from 'node:fs';
import { IntlMessageFormat } from 'intl-messageformat';
import type { Language } from '@/platform/api/generated/schema';
import { formatText } from '@/platform/translations/formatMessage';
import { resolveKey } from '@/platform/translations/keys';
import { mergeTranslations } from '@/platform/translations/loadLanguage';
import { defaultTranslations } from '@/platform/translations/messages';

type Node = { type: number; value: string; options?: Record<string, { value: Node[] }>; children?: Node[] };
/**
 * Numbers of the node types in the parser's tree. Those between `Literal` and `Select` are plain
 * values, numbers, dates and times.
 */
const Kind = { Literal: 0, Select: 5, Plural: 6, Pound: 7, Tag: 8 };

/** What a message shows, as `name` or `<tag>`, and every name that it needs a value for */
function namesIn(message: string) {
  const shown = new Set<string>();
  const needed = new Set<string>();
  // `counted` is the name of the nearest plural around a node, because `#` stands for its number.
  // `{count, plural, other {# files}}` thus shows `count`.
  const walk = (nodes: Node[], counted = ''): void => {
    for (const { type, value, options = {}, children = [] } of nodes) {
      if (type === Kind.Literal) continue;
      if (type === Kind.Pound) shown.add(counted);
      else if (type === Kind.Tag) shown.add(`<${value}>`);
      else {
        // A select or plural needs its value but may choose words without showing it, so a
        // translation is free to do without the choice.
        needed.add(value);
        if (type < Kind.Select) shown.add(value);
      }
      for (const option of Object.values(options)) walk(option.value, type === Kind.Plural ? value : counted);
      walk(children, counted);
    }
  };
  walk(new IntlMessageFormat(message, 'en').getAst() as Node[]);
  return { shown: Array.from(shown).sort(), needed: Array.from(needed) };
}

const messages: Record<string, string> = defaultTranslations;

test('every message can be filled in completely', () => {
  for (const [key, message] of Object.entries(messages)) {
    // In English 1 takes the form `one`, and 0 and 7 take `other`, unless a message has an exact
    // case such as `=0`.
    for (const count of [0, 1, 7]) {
      const values = Object.fromEntries(namesIn(message).needed.map((name) => [name, count]));
      // The key stands on both sides so that a failure names the message.
      expect({ key, text: formatText(message, 'en', values) }).toEqual({ key, text: expect.not.stringMatching(/[{}<>]/) });
    }
  }
});

const folder = `${process.cwd()}/backend/content/translations`;

describe.each(readdirSync(folder))('%s', (file) => {
  const translation = JSON.parse(readFileSync(`${folder}/${file}`, 'utf8')) as Record<string, string>;

  test('shows the same values and marks the same parts as the English texts', () => {
    for (const [key, message] of Object.entries(translation)) {
      // The key is wrapped in an array, since a plain string with dots would be read as a path
      // into nested objects.
      expect(messages).toHaveProperty([key]);
      expect({ key, shown: namesIn(message).shown }).toEqual({ key, shown: namesIn(messages[key]!).shown });
    }
  });

  test('leaves no translated text hidden behind an English one for this build', () => {
    const merged = mergeTranslations(translation, file.replace('.json', '') as Language);
    // A key that resolves to one outside the file has landed on an English variant, which would
    // hide the translation.
    expect(Object.keys(translation).filter((key) => !(resolveKey(key, merged) in translation))).toEqual([]);
  });
});
