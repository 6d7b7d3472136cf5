import type { ReactNode } from 'react';
import { Platform } from 'react-native';

/**
 * Browsers that translate a page put elements in the place of its bare texts, which React can then neither change nor remove. What an
 * element holds alone it can. To be called for each piece of a text that stands beside others, or comes from a component.
 */
export const holdText = (piece: ReactNode, key?: number): ReactNode =>
  Platform.OS === 'web' && /string|number/.test(typeof piece) ? <span key={key}>{piece}</span> : piece;
