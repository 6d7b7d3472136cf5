import { screenSized } from '@/platform/utils/responsive/screenSized';

export const SMALL_ACHIEVEMENT_SIZE = 94.3;
export const BIG_ACHIEVEMENT_SIZE = 120;
export const BIG_ACHIEVEMENT_SIZE_SE = 115;

const diameters = {
  small: SMALL_ACHIEVEMENT_SIZE,
  medium: screenSized({ small: BIG_ACHIEVEMENT_SIZE_SE, default: BIG_ACHIEVEMENT_SIZE }),
};

export type AchievementSize = keyof typeof diameters;

export const sizeSelector = (size: AchievementSize): number => diameters[size];
