import { Platform } from 'react-native';
import { getScreenSize } from '@/platform/device/screen';

const sides = () => {
  const { width, height } = getScreenSize();
  return { shorter: Math.min(width, height), longer: Math.max(width, height) };
};

export const IS_ANDROID = Platform.OS === 'android';

/** Windows at a desk are wide and may be low; no phone is so long. */
const isAtDesk = () => Platform.OS === 'web' && getScreenSize().width >= 980;

/** Fixed for the process: the width from which Android itself calls a screen a tablet's */
export const IS_TABLET_SCREEN = sides().shorter >= 600 || isAtDesk();

export const IS_SMALL_SCREEN = (): boolean => {
  const { shorter, longer } = sides();
  return !IS_TABLET_SCREEN && (shorter < 360 || longer < 670);
};

export const IS_SCREEN_HEIGHT_LESS_720 = (): boolean => getScreenSize().height < 720;

/** Open height of the refresh bar, and the pull that starts a refresh */
export const REFRESH_BAR_HEIGHT = 80;

/** Scroll offset beyond which a page shows its floating header */
export const FLOATING_HEADER_THRESHOLD = IS_SMALL_SCREEN() ? 339 : 454;
