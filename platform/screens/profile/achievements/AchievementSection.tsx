/*
 * Chooses how achievements are shown: tabs once the context holds at least one certificate, the
 * recent badges alone otherwise. A missing list counts as empty, so the badges also stand alone
 * while the user is still loading.
 */
import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { BadgesTab } from './BadgesTab';
import { RecentBadgeSection } from './RecentBadgeSection';

/** The badges of the signed-in user; whoever has certificates finds them beside. */
export function AchievementSection() {
  const { certificates, handleBadgePress } = useUserProfileContext();
  const { screenWidth } = useOrientationContext();
  // On a tablet the style is false, which React Native ignores.
  if (!certificates?.length) return <RecentBadgeSection sectionStyle={!IS_TABLET_SCREEN && { width: screenWidth - 48 }} />;
  return <BadgesTab achivedCertificates={certificates} handleBadgePress={handleBadgePress} />;
}
