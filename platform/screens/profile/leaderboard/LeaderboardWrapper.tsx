/*
 * Frames its children at a width that follows the screen, with a separator above unless the caller
 * hides it. On someone else's profile it draws nothing.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';
import { SectionSeparator } from '@/platform/screens/profile/SectionSeparator';
import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

const { container } = platformConfigStore.platformStyles['user-profile'].leaderboard;

type Props = { hideSeparator?: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The frame of the signed-in user's standing, which no other profile has */
export function LeaderboardWrapper({ hideSeparator, style, children }: Props) {
  const { screenWidth } = useOrientationContext();
  const { isCurrentUser } = useUserProfileContext();
  // The children are then never mounted, so queries inside them don't run for another person's
  // profile.
  if (!isCurrentUser) return null;
  // The width comes last in the style list and so wins over the config and the caller. A phone 390
  // wide gives a frame of 342.
  return (
    <>
      {!hideSeparator && <SectionSeparator />}
      <View style={[container, style, { width: IS_TABLET_SCREEN ? screenWidth : screenWidth - 48 }]}>{children}</View>
    </>
  );
}
