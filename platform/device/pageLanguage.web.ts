/** Screen readers pronounce by it, and browsers break lines by it. */
export function setPageLanguage(locale: string): void {
  const { documentElement } = document;
  documentElement.lang = locale;
  // Korean puts spaces between words, yet browsers would break lines inside them.
  documentElement.style.wordBreak = locale.startsWith('ko') ? 'keep-all' : '';
}
