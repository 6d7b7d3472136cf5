import { Platform } from 'react-native';

/** Properties for what lies over a card, or was opened from one: a browser's clicks go on to it, and would open its item */
export const endOfClicks: object = Platform.OS === 'web' ? { onClick: (event: Event) => event.stopPropagation() } : {};
