/** Tells the app's other tabs that somebody has signed in or out. A phone has one app, and no tabs. */
export const tellOtherTabs = (): void => undefined;

export const addTabListener = (_: () => void): (() => void) => tellOtherTabs;

/** Hears what other tabs share under a name, and gives the function that shares with them. */
export const shareWithTabs =
  <News>(_name: string, _hear: (news: News) => void): ((news: News) => void) =>
  () =>
    undefined;
