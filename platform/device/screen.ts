import { Dimensions } from 'react-native';

export type ScreenSize = { width: number; height: number };

/** The area that the app may draw on, in layout units; the same record until it changes. */
export const getScreenSize = (): ScreenSize => Dimensions.get('window');

export const addScreenSizeListener = (listener: () => void): (() => void) => {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
};
