/**
 * Sets the title that the browser shows for the tab.
 */
export const setPageTitle = (title: string): void => {
  document.title = title;
};
