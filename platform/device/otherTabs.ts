/** Tells the app's other tabs that somebody has signed in or out. A phone has one app, and no tabs. */
export const tellOtherTabs = (): void => undefined;

export const addTabListener = (_: () => void): (() => void) => tellOtherTabs;
