import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { moreRoutes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { LeaderboardStanding } from './LeaderboardStanding';

const { link: linkFont } = platformConfigStore.platformFonts['user-profile'].leaderboard;
const { container } = platformConfigStore.platformStyles['user-profile'].leaderboard;

/** Where the signed-in user stands, with the way to the leaderboard */
export function LeaderboardSection() {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const { screenWidth } = useOrientationContext();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  return (
    <View style={[styles.card, container, { width: screenWidth - 48 }]}>
      <LeaderboardStanding />
      <LinkAE
        label={f('pages.leaderboard.cards.user.viewAll')}
        fontType={linkFont}
        color="primaryWhite"
        disabled={!isInternetReachable}
        analyticsID="leaderboard-all"
        onPress={() => navigation.navigate(moreRoutes.LEADERBOARD)}
        testID="leaderboard"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 32, paddingVertical: 36, marginBottom: 48, borderRadius: 4, backgroundColor: colors.primary1 },
});
