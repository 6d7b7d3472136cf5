import { readFileSync } from 'node:fs';

/** What the sample content says in other languages, by its English text; `#` stands for a number. */
const translations: Record<string, Record<string, string>> = {
  ko: JSON.parse(readFileSync(new URL('./languages/ko.json', import.meta.url), 'utf8')),
};

/** A text that nobody has translated stays English. */
export function translate(text: string, language?: string | null): string {
  const known = translations[language ?? ''];
  const [number = ''] = /\d+/.exec(text) ?? [];
  return known?.[text] ?? known?.[text.replace(number, '#')]?.replace('#', number) ?? text;
}
