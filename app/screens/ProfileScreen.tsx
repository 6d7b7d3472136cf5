import { ProfileScreenComponents as Profile } from '@/platform/screens/profile/ProfileScreenComponents';
import { ProfileScreenWrapper } from '@/platform/screens/profile/ProfileScreenWrapper';

/** Who somebody is; on one's own profile also what was earned */
export const ProfileScreen = () => (
  <ProfileScreenWrapper>
    <Profile.OwnProfile>
      <Profile.RankSection />
      <Profile.LeaderboardSection />
      <Profile.AchievementsGround>
        <Profile.AchievementsInfo />
        <Profile.AchievementSection />
      </Profile.AchievementsGround>
    </Profile.OwnProfile>
  </ProfileScreenWrapper>
);
