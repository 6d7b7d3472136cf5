import { platformConfigStore } from '@/platform/config/store';

const { trapdoorItemPaddingHorizontal = 24, sidesPaddingHorizontal = 24 } =
  platformConfigStore.platformConstants.home['trapdoor-section'] ?? {};

export const HomeScreenConstants = {
  /** Beside each tile */
  PADDING_HORIZONTAL: trapdoorItemPaddingHorizontal,
  /** Beside all of them */
  SIDES_PADDING_HORIZONTAL: sidesPaddingHorizontal,
} as const;
