/** A phone shows no titles of pages. */
export const setPageTitle = (_: string): void => undefined;
