import { colors } from '@/platform/config/assets';

/** Light, because the veil of a loading page takes the header's colour; the phone's status bar lies on black. */
export const loginTheme = {
  barStyle: 'light-content',
  headerBackgroundColor: colors.whiteAbsolute,
  headerTextColor: colors.primaryBlack,
} as const;
