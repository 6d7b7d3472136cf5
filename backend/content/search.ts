import type { ExtendedEntityTeaser } from '../../platform/api/generated/schema.ts';
import { translate } from './language.ts';
import type { Entry } from './listing.ts';

type Searched = Entry<ExtendedEntityTeaser>;

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replaceAll(/\p{Diacritic}/gu, '')
    .toLowerCase();
// Korean syllables, taken apart for their accents, are put together again.
const wordsOf = (text: string): string[] =>
  plain(text)
    .normalize('NFC')
    .match(/[\p{L}\p{N}]+/gu) ?? [];

/** Every word must be found, in English or the reader's own language; a name counts more than what stands around it. */
export function find(entries: Searched[], query: string, language?: string | null): Searched[] {
  const inBoth = (texts: (string | null | undefined)[]) =>
    wordsOf(texts.flatMap((text) => (text ? [text, translate(text, language)] : [])).join(' '));
  const wanted = wordsOf(query);
  if (wanted.length === 0) return [];
  return entries.flatMap((entry) => {
    const { name, subtitle, brand } = entry.value;
    const names = inBoth([name]);
    const others = inBoth([subtitle, brand?.name, ...Object.values(entry.terms).flatMap((terms) => terms.map((term) => term.name))]);
    const scores = wanted.map((word) => {
      if (names.includes(word)) return 4;
      if (names.some((one) => one.startsWith(word))) return 3;
      return others.some((one) => one.startsWith(word)) ? 1 : 0;
    });
    return scores.includes(0) ? [] : [{ ...entry, relevance: scores.reduce<number>((sum, score) => sum + score, 0) }];
  });
}

/** Names that begin like the search; and where nothing is found, the nearest words that would find something. */
export function suggest(entries: Searched[], query: string, language?: string | null) {
  const wanted = plain(query).trim();
  const names = [...new Set(entries.map(({ title }) => translate(title, language)))];
  const suggestion = wanted
    ? names.filter((name) =>
        plain(name)
          .split(/\s+/)
          .some((_, at, words) => words.slice(at).join(' ').startsWith(wanted)),
      )
    : [];
  const findsSomething = (text: string) => find(entries, text, language).length > 0;
  const isFound = suggestion.length > 0 || findsSomething(query);
  const spellcheck = isFound ? [] : corrections(names, wordsOf(query)).filter(findsSomething).slice(0, 3);
  return { suggestion: suggestion.slice(0, 5), spellcheck };
}

/** The search with its one unknown word put right */
function corrections(names: string[], wanted: string[]): string[] {
  const words = new Set(names.flatMap(wordsOf));
  const unknown = wanted.filter((one) => ![...words].some((word) => word.startsWith(one)));
  const [wrong] = unknown;
  if (!wrong || unknown.length > 1) return [];
  return [...words]
    .filter((word) => word.length > 3 && distance(word, wrong) <= (wrong.length > 5 ? 2 : 1))
    .map((right) => wanted.map((word) => (word === wrong ? right : word)).join(' '));
}

/** How many letters must be added, dropped or changed. */
function distance(one: string, other: string): number {
  let row = Array.from({ length: other.length + 1 }, (_, index) => index);
  for (const [place, letter] of [...one].entries()) {
    const next = [place + 1];
    for (const [index, against] of [...other].entries()) {
      next.push(Math.min(row[index + 1]! + 1, next[index]! + 1, row[index]! + (letter === against ? 0 : 1)));
    }
    row = next;
  }
  return row.at(-1)!;
}
