/** Names the current screen on the page, where journeys read it. */
export const setRouteMark = (route: string): void => {
  document.body.dataset.route = route;
};
