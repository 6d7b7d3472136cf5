/** Browsers would break Korean lines inside of words, and Japanese ones anywhere. */
const wordBreaks: Partial<Record<string, string>> = { ko: 'keep-all', ja: 'auto-phrase' };

/** Screen readers pronounce by it, and browsers break lines by it. */
export function setPageLanguage(locale: string): void {
  const { documentElement } = document;
  documentElement.lang = locale;
  documentElement.style.wordBreak = wordBreaks[locale.slice(0, 2)] ?? '';
}
