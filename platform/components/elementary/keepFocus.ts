import { Platform } from 'react-native';

/** Properties for what stands beside a field and belongs to it: in browsers, a press on it would take the focus from the field */
export const keepFocus: object =
  Platform.OS === 'web'
    ? { onMouseDown: (event: MouseEvent) => (event.target as Element).matches('input, textarea') || event.preventDefault() }
    : {};
