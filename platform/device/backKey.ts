import { BackHandler } from 'react-native';

/** Hears the phone's back key. A listener that returns true has dealt with the press; the latest one is asked first. */
export const addBackKeyListener = (listener: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};
