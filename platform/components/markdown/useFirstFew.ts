import { useDeferredValue } from 'react';

/** More than any screen shows */
const FIRST = 24;

/** Shows the beginning at once; the rest follows without holding up anything that the user does. */
export const useFirstFew = <Item>(items: readonly Item[]): readonly Item[] => items.slice(0, useDeferredValue(items.length, FIRST));
