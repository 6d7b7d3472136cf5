/*
 * Puts rank, leaderboard and achievements into the frame of a profile, but only when the profile
 * is one's own. OwnAchievements is a component of its own so that it reads the context as a child
 * of the wrapper.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/platform/config/assets';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { ProfileScreenComponents as Profile } from './ProfileScreenComponents';
import { useUserProfileContext } from './UserProfileContext';

/** Who somebody is; on one's own profile also what was earned */
export const ProfileScreen = () => (
  <Profile.ScreenWrapper>
    <OwnAchievements />
  </Profile.ScreenWrapper>
);

/** The backend tells them of the signed-in user only, so they stay off the profiles of others. */
function OwnAchievements() {
  const { isCurrentUser, withZAQ } = useUserProfileContext();
  // Taking off 48 leaves 24 at each side: a screen 390 wide gives 342. From 608 up, maxWidth holds
  // the rank at 560.
  const { screenWidth } = useOrientationContext();
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!isCurrentUser) return null;
  return (
    <>
      <View style={[styles.rank, { width: screenWidth - 48 }]}>
        <Profile.Rank showAllRanksLink testID="my-profile-rank" />
      </View>
      {withZAQ && <Profile.LeaderboardSection />}
      <View style={styles.achievements}>
        <Profile.AchievementsInfo style={styles.summary} testID="my-profile-achievements" />
        <Profile.AchievementSection />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  rank: { maxWidth: 560, marginBottom: 40 },
  achievements: { width: '100%', alignItems: 'center', paddingHorizontal: 24, backgroundColor: colors.secondary3 },
  summary: { width: '100%', maxWidth: 672, marginBottom: IS_TABLET_SCREEN ? 50 : 42 },
});
