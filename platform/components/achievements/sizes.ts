/*
 * Holds the widths that achievements are drawn in and picks one by name, with only medium
 * depending on the screen.
 */
import { screenSized } from '@/platform/utils/responsive/screenSized';

export const SMALL_ACHIEVEMENT_SIZE = 94.3;
export const BIG_ACHIEVEMENT_SIZE = 120;
export const BIG_ACHIEVEMENT_SIZE_SE = 115;
export const LARGE_ACHIEVEMENT_SIZE = 200;
export const XL_ACHIEVEMENT_SIZE = 240;

/**
 * Worked out once at load: medium is 115 on a small screen and 120 on others.
 */
const diameters = {
  small: SMALL_ACHIEVEMENT_SIZE,
  medium: screenSized({ small: BIG_ACHIEVEMENT_SIZE_SE, default: BIG_ACHIEVEMENT_SIZE }),
  large: LARGE_ACHIEVEMENT_SIZE,
  xl: XL_ACHIEVEMENT_SIZE,
};

export type AchievementSize = keyof typeof diameters;

export const sizeSelector = (size: AchievementSize): number => diameters[size];

/** Side of the gem that stands for a rank */
export const GEM_SIZE = screenSized({ small: 96, default: 112 });
