import { AccessibilityInfo } from 'react-native';

let isOn = false;
const note = (isOnNow: boolean) => void (isOn = isOnNow);
void AccessibilityInfo.isScreenReaderEnabled().then(note);
AccessibilityInfo.addEventListener('screenReaderChanged', note);

/** Whether the person hears the app, and reaches one thing after the other */
export const hasScreenReader = (): boolean => isOn;

/** Has a screen reader say what no element on show tells by itself. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
