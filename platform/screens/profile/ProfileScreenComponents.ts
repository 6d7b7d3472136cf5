import { Rank } from '@/platform/components/achievements/Rank';
import { AchievementsInfo } from './achievements/AchievementsInfo';
import { AchievementSection } from './achievements/AchievementSection';
import { BadgesTab } from './achievements/BadgesTab';
import { RecentBadges } from './achievements/RecentBadges';
import { CommunitySection } from './community/CommunitySection';
import { LeaderboardSection } from './leaderboard/LeaderboardSection';
import { ProfileScreenWrapper } from './ProfileScreenWrapper';

/** What a build puts its profile page together from */
export const ProfileScreenComponents = {
  ScreenWrapper: ProfileScreenWrapper,
  Rank,
  LeaderboardSection,
  AchievementsInfo,
  AchievementSection,
  BadgesTab,
  RecentBadges,
  CommunitySection,
};
