import { Platform } from 'react-native';
import { FLOATING_HEADER_THRESHOLD } from '@/platform/utils/responsive/screenConstants';

export { FLOATING_HEADER_THRESHOLD };

/** Height of the headers that a page picks by type; the screen headers have a height of their own. */
export const HEADER_HEIGHT = 56;

/** Milliseconds between two scroll events */
export const SCROLL_DIRECTION_THROTTLE = 50;

/** What every page and form asks of its scroll view or list */
export const scrollSettings = {
  keyboardShouldPersistTaps: 'handled',
  // Browsers can't tell a drag from a page that settles, and would take the focus from whoever writes.
  keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
  scrollEventThrottle: SCROLL_DIRECTION_THROTTLE,
} as const;
