import { I18nManager } from 'react-native';

/** Whether the app is laid out from right to left, from its start on */
export const isRightToLeft = (): boolean => I18nManager.isRTL;

/** Takes effect at the next start. */
export function setRightToLeft(isRightToLeftNext: boolean): void {
  I18nManager.allowRTL(isRightToLeftNext);
  I18nManager.forceRTL(isRightToLeftNext);
}
