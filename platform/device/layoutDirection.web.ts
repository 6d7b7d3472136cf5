const DIRECTION_KEY = 'layoutDirection';

const stored = localStorage.getItem(DIRECTION_KEY);
if (stored) document.documentElement.dir = stored;

export const isRightToLeft = (): boolean => document.documentElement.dir === 'rtl';

/** Takes effect at the next start. */
export const setRightToLeft = (isRightToLeftNext: boolean): void => localStorage.setItem(DIRECTION_KEY, isRightToLeftNext ? 'rtl' : 'ltr');
