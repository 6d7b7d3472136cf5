import { platformConfigStore } from '@/platform/config/store';

const { trapdoorItemPaddingHorizontal = 24, sidesPaddingHorizontal = 24 } =
  platformConfigStore.platformConstants.home['trapdoor-section'] ?? {};

export const HomeScreenConstants = {
  TILE_PADDING: trapdoorItemPaddingHorizontal,
  ROW_PADDING: sidesPaddingHorizontal,
} as const;
