/*
 * Puts its children on a scrolling page with the props of profileFrame. The profile page spreads
 * the same props and then sets some of them anew, such as disableBounces.
 */
import type { ReactNode } from 'react';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { colors } from '@/platform/config/assets';

export const profileFrame = {
  headerType: 'search-header',
  headerThemeType: 'primary',
  headerBackButton: true,
  screenBackgroundColor: colors.primaryWhite,
  disableBounces: true,
  testID: 'profile',
} as const;

/** A page like the profile's, without its picture */
export const FormWrap = ({ children }: { children: ReactNode }) => <ScrollPage {...profileFrame}>{children}</ScrollPage>;
