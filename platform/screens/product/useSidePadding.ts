/*
 * Picks the side padding by device and orientation: 24 on a phone, 48 on an upright tablet, and 32
 * at the start with 48 at the end on a tablet in landscape.
 */
import type { ViewStyle } from 'react-native';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

/** The space beside everything that the page says */
export function useSidePadding(): ViewStyle {
  const { isLandscape } = useOrientationContext();
  if (!IS_TABLET_SCREEN) return { paddingHorizontal: 24 };
  return isLandscape ? { paddingStart: 32, paddingEnd: 48 } : { paddingHorizontal: 48 };
}
