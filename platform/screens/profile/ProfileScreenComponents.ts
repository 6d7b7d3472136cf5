import { AchievementsGround } from './achievements/AchievementsGround';
import { AchievementsInfo } from './achievements/AchievementsInfo';
import { AchievementSection } from './achievements/AchievementSection';
import { BadgesTab } from './achievements/BadgesTab';
import { RankSection } from './achievements/RankSection';
import { RecentBadges } from './achievements/RecentBadges';
import { RecentBadgeSection } from './achievements/RecentBadgeSection';
import { RecentBadgesCommon } from './achievements/RecentBadgesCommon';
import { CommunitySection } from './community/CommunitySection';
import { LeaderboardContent } from './leaderboard/LeaderboardContent';
import { LeaderboardHeader } from './leaderboard/LeaderboardHeader';
import { LeaderboardSection } from './leaderboard/LeaderboardSection';
import { LeaderboardWrapper } from './leaderboard/LeaderboardWrapper';
import { OwnProfile } from './OwnProfile';
import { PhotoDialog } from './PhotoDialog';

/** What a build puts its profile page together from */
export const ProfileScreenComponents = {
  OwnProfile,
  RankSection,
  LeaderboardSection,
  LeaderboardWrapper,
  LeaderboardHeader,
  LeaderboardContent,
  AchievementsGround,
  AchievementsInfo,
  AchievementSection,
  BadgesTab,
  RecentBadges,
  RecentBadgeSection,
  RecentBadgesCommon,
  CommunitySection,
  PhotoDialog,
};
