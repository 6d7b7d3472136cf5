import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BadgeTeaserFragmentFragment } from '@/platform/api/operations';
import { Achievement } from '@/platform/components/achievements/Achievement';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { moreRoutes } from '@/platform/constants/routes';
import { useRecentBadges } from '@/platform/profile/badges';
import { rootTestID, useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { NoBadges } from './NoBadges';
import { ViewAllLink } from './ViewAllLink';

const { achievementDateColor } = platformConfigStore.platformConstants['recent-badges'];
const { type: titleFont = 'all-caps' } = platformConfigStore.platformFonts['recent-badges'] ?? {};
const { title: titleRow } = platformConfigStore.platformStyles['recent-badges'];
const look = platformConfigStore.platformStyles['user-profile']['recent-badges'];
const testID = `${rootTestID}-recent-badges`;

type Badge = BadgeTeaserFragmentFragment;
type Props = { title?: string; renderBadges?: (badges: readonly Badge[]) => ReactNode; noBadges?: ReactNode };

/** The badges earned last, or an invitation to earn the first */
export function RecentBadges({ title, renderBadges, noBadges = <NoBadges /> }: Props) {
  const { f } = useTranslations();
  const { recent, loading, hasFailed, retry } = useRecentBadges();
  return (
    <View style={[styles.section, look?.['recent-badges-section']?.section]} testID={testID}>
      <View style={[styles.title, titleRow]}>
        <Text type={titleFont} accessibilityRole="header" testID={`${testID}-title`}>
          {title ?? f('pages.profile.cards.recentBadges.title')}
        </Text>
        <ViewAllLink target={moreRoutes.MY_BADGES} testID={`${testID}-view-all`} />
      </View>
      {loading && <Loading style={styles.loading} testID={`${testID}-loading`} />}
      {recent && recent.length > 0 && (
        <View style={styles.badges}>{renderBadges ? renderBadges(recent) : <BadgesGrid badges={recent} />}</View>
      )}
      {hasFailed && <LoadFailure onRetry={retry} testID={`${testID}-failure`} />}
      {recent?.length === 0 && noBadges}
    </View>
  );
}

function BadgesGrid({ badges }: { badges: readonly Badge[] }) {
  const { handleBadgePress } = useUserProfileContext();
  return (
    <View style={styles.grid}>
      {badges.map((badge, index) => (
        <View key={badge.id} style={styles.badge}>
          <Achievement data={badge} dateColor={achievementDateColor} onPress={handleBadgePress} testID={`${rootTestID}-badge-${index}`} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: '100%', marginBottom: IS_TABLET_SCREEN ? 50 : 42 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  loading: { minHeight: 180 },
  badges: {
    ...commonStyles.tileShadowSmall,
    paddingVertical: 24,
    borderRadius: 4,
    backgroundColor: colors.whiteAbsolute,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24 },
  badge: { width: IS_TABLET_SCREEN ? '33.3%' : '50%', alignItems: 'center' },
});
