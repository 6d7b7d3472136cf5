import { readFileSync } from 'node:fs';

/** What the sample content says in other languages, by its English text; `#` stands for a number, `{}` for a text that is listed itself. */
const translations: Record<string, Record<string, string>> = {
  ko: JSON.parse(readFileSync(new URL('./languages/ko.json', import.meta.url), 'utf8')),
};

const frames = Object.fromEntries(
  Object.entries(translations).map(([language, known]) => [
    language,
    Object.entries(known).flatMap(([text, translation]) => {
      const [before, after] = text.split('{}');
      return after === undefined ? [] : [{ before: before!, after, translation }];
    }),
  ]),
);

/** A text that nobody has translated stays English. */
export function translate(text: string, language?: string | null): string {
  const known = translations[language ?? ''];
  if (!known) return text;
  const [number = ''] = /\d+/.exec(text) ?? [];
  return known[text] ?? known[text.replace(number, '#')]?.replace('#', number) ?? translateFramed(text, language!) ?? text;
}

/** Names such as “Encore Lipstick” are put together of a few parts. */
function translateFramed(text: string, language: string): string | undefined {
  for (const { before, after, translation } of frames[language]!) {
    if (!text.startsWith(before) || !text.endsWith(after) || text.length <= before.length + after.length) continue;
    if (!translation.includes('{}')) return translation;
    const inner = text.slice(before.length, text.length - after.length);
    const translated = translate(inner, language);
    if (translated !== inner) return translation.replace('{}', () => translated);
  }
  return undefined;
}
