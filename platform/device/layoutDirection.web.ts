const DIRECTION_KEY = 'layoutDirection';

/** A browser that keeps no site data refuses this store, too: the layout then goes from left to right. */
function ask<Answer>(question: (store: Storage) => Answer): Answer | undefined {
  try {
    return question(localStorage);
  } catch (error) {
    console.warn('The direction of the layout is not kept', error);
    return undefined;
  }
}

const stored = ask((store) => store.getItem(DIRECTION_KEY));
if (stored) document.documentElement.dir = stored;

export const isRightToLeft = (): boolean => document.documentElement.dir === 'rtl';

/** Takes effect at the next start. */
export const setRightToLeft = (isRightToLeftNext: boolean): void =>
  ask((store) => store.setItem(DIRECTION_KEY, isRightToLeftNext ? 'rtl' : 'ltr'));
