/** Notes what has the focus. The function that it gives returns it there where it is lost. Phones have no such place. */
export const noteFocus = (): (() => void) => () => undefined;
