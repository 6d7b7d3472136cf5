/** Only browsers need to be told. */
export const setPageLanguage = (_: string): void => undefined;
