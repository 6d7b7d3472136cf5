import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** Gives a light tap under the finger, where the device can. */
export const vibrate = (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
