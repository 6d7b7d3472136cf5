import { StyleSheet, View } from 'react-native';
import { Rank } from '@/platform/components/achievements/Rank';
import { colors } from '@/platform/config/assets';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { AchievementsInfo } from './achievements/AchievementsInfo';
import { AchievementSection } from './achievements/AchievementSection';
import { LeaderboardSection } from './leaderboard/LeaderboardSection';
import { ProfileScreenWrapper } from './ProfileScreenWrapper';
import { useUserProfileContext } from './UserProfileContext';

/** Who somebody is; on one's own profile also what was earned */
export const ProfileScreen = () => (
  <ProfileScreenWrapper>
    <OwnAchievements />
  </ProfileScreenWrapper>
);

/** The backend tells them of the signed-in user only, so they stay off the profiles of others. */
function OwnAchievements() {
  const { isCurrentUser, withZAQ } = useUserProfileContext();
  const { screenWidth } = useOrientationContext();
  if (!isCurrentUser) return null;
  return (
    <>
      <View style={[styles.rank, { width: screenWidth - 48 }]}>
        <Rank showAllRanksLink testID="my-profile-rank" />
      </View>
      {withZAQ && <LeaderboardSection />}
      <View style={styles.achievements}>
        <AchievementsInfo style={styles.summary} testID="my-profile-achievements" />
        <AchievementSection />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  rank: { maxWidth: 560, marginBottom: 40 },
  achievements: { width: '100%', alignItems: 'center', paddingHorizontal: 24, backgroundColor: colors.secondary3 },
  summary: { width: '100%', maxWidth: 672, marginBottom: IS_TABLET_SCREEN ? 50 : 42 },
});
