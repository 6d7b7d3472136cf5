import type { MouseEvent } from 'react';
import { Platform } from 'react-native';

/** Properties for a button in a field: a browser's press would take the focus out of the field, and the keyboard away */
export const keepsFocus: object = Platform.OS === 'web' ? { onMouseDown: (event: MouseEvent) => event.preventDefault() } : {};
