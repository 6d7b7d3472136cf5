/** Hears the Escape key of a browser. On phones, the back key leaves by itself. */
export const addEscapeKeyListener =
  (_listener: () => void): (() => void) =>
  () =>
    undefined;
