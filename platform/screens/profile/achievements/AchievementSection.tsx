import { BadgesTab } from './BadgesTab';
import { RecentBadges } from './RecentBadges';
import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';

/** The badges of the signed-in user; whoever has certificates finds them beside. */
export function AchievementSection() {
  const { certificates } = useUserProfileContext();
  return certificates?.length ? <BadgesTab certificates={certificates} /> : <RecentBadges />;
}
