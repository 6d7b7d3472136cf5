import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** A light tap under the finger, where the device can give one */
export const tapLightly = (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
