/*
 * A link to the leaderboard screen, shared by the header and the section card, which each bring
 * their own label. It can't be pressed without internet.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { moreRoutes } from '@/platform/constants/routes';
import { useInternetContext } from '@/platform/utils/InternetContext';

const { link: linkFont } = platformConfigStore.platformFonts['user-profile'].leaderboard;

export function LeaderboardLink({ label, color }: { label: string; color?: ColorName }) {
  // Any falsy value disables the link, so a connection state that is null or undefined counts as
  // offline.
  const { isInternetReachable } = useInternetContext();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  // The color is passed on only when given, so that without one the link gets no color prop at
  // all.
  return (
    <LinkAE
      label={label}
      fontType={linkFont}
      {...(color && { color })}
      disabled={!isInternetReachable}
      analyticsID="leaderboard-all"
      onPress={() => navigation.navigate(moreRoutes.LEADERBOARD)}
      testID="leaderboard"
    />
  );
}
