import { platformConfigStore } from '@/platform/config/store';

const { trapdoorItemPaddingHorizontal = 24, sidesPaddingHorizontal = 24 } =
  platformConfigStore.platformConstants.home['trapdoor-section'] ?? {};

export const HomeScreenConstants = {
  PADDING_HORIZONTAL: trapdoorItemPaddingHorizontal,
  SIDES_PADDING_HORIZONTAL: sidesPaddingHorizontal,
} as const;
