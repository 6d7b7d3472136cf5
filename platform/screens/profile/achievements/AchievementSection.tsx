import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { BadgesTab } from './BadgesTab';
import { RecentBadgeSection } from './RecentBadgeSection';

/** The badges of the signed-in user; whoever has certificates finds them beside. */
export function AchievementSection() {
  const { certificates, handleBadgePress } = useUserProfileContext();
  if (!certificates?.length) return <RecentBadgeSection />;
  return <BadgesTab achivedCertificates={certificates} handleBadgePress={handleBadgePress} />;
}
