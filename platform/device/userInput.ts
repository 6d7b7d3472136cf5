import type { GestureResponderEvent } from 'react-native';

/** Whether the user has touched a page inside the app a moment ago. On a phone, such touches pass through the app's own views. */
export const hasJustTouchedPage = (): boolean => false;

/** Whether a press went into the field that takes the keys. On a phone, fields keep their presses to themselves. */
export const isPressInField = (_press: GestureResponderEvent): boolean => false;
