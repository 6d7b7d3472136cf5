/*
 * Shows the standing as a coloured card with a link below it, and nothing at all when the profile
 * context has withZAQ off. The wrapper adds a second condition, that the profile is the user's
 * own.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/platform/config/assets';
import { ProfileScreenConstants } from '@/platform/screens/profile/ProfileScreenConstants';
import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { LeaderboardContent } from './LeaderboardContent';
import { LeaderboardLink } from './LeaderboardLink';
import { LeaderboardWrapper } from './LeaderboardWrapper';

/** Where the signed-in user stands, for those who take part in the leaderboard */
export function LeaderboardSection() {
  const { f } = useTranslations();
  const { withZAQ } = useUserProfileContext();
  // Leaving here means LeaderboardContent is never mounted, so its query isn't sent either.
  if (!withZAQ) return null;
  return (
    <LeaderboardWrapper hideSeparator style={styles.card}>
      <LeaderboardContent style={styles.standing} />
      <LeaderboardLink label={f('pages.leaderboard.cards.user.viewAll')} color="primaryWhite" />
    </LeaderboardWrapper>
  );
}

/**
 * The row inside brings its own top margin, which is taken off the padding so that both add up to
 * 36: a margin of 16 would leave a padding of 20.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 32,
    paddingTop: 36 - ProfileScreenConstants.LEADERBOARD_SECTION_MARGIN_TOP,
    paddingBottom: 36,
    marginBottom: 48,
    borderRadius: 4,
    backgroundColor: colors.primary1,
  },
  standing: { flexDirection: 'column', alignItems: 'center', gap: 24 },
});
