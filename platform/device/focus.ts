import type { HostInstance } from 'react-native';

/** Notes what has the focus. The function that it gives returns it there where it is lost. Phones have no such place. */
export const noteFocus = (): (() => void) => () => undefined;

/** Leads the focus of who steers by keys from what is about to go to what stands before it, so that they go on from there. */
export const stepBack = (): void => undefined;

/** Whether somebody who steers by keys is inside the view */
export const hasKeyFocus = (_view: HostInstance | null): boolean => false;
