// A browser's back button belongs to its history, so no press is ever heard.
export const addBackKeyListener =
  (_: () => boolean): (() => void) =>
  () =>
    undefined;
