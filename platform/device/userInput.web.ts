import type { GestureResponderEvent } from 'react-native';

/** A browser tells of no input inside a frame, but for some seconds it counts as the whole page's. */
export const hasJustTouchedPage = (): boolean =>
  document.activeElement instanceof HTMLIFrameElement && navigator.userActivation?.isActive === true;

/** A press rises from the field to whatever lies around it. */
export const isPressInField = ({ target }: GestureResponderEvent): boolean => (target as unknown) === document.activeElement;
