/** A browser tells of no input inside a frame, but for some seconds it counts as the whole page's. */
export const hasJustTouchedPage = (): boolean =>
  document.activeElement instanceof HTMLIFrameElement && navigator.userActivation?.isActive === true;
