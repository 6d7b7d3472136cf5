import type { HostInstance } from 'react-native';

/** Whether somebody who steers by keys is inside the view */
export const hasKeyFocus = (_view: HostInstance | null): boolean => false;

/** Keeps screen readers out of the pages behind a dialog until the function is called that it gives. Phones do that by themselves. */
export const coverPages = (): (() => void) => () => undefined;
