/*
 * Shows the badges that a hook delivers as recent, under a title row with a link to all of them.
 * Loading, badges, failure and the empty case are four separate conditions and not one switch, so
 * a spinner or a failure can stand together with badges that are already there. Callers can swap
 * the layout of the badges and the content for an empty list; otherwise a wrapping grid and
 * `NoBadges` are used.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BadgeTeaserFragmentFragment } from '@/platform/api/operations';
import { Achievement } from '@/platform/components/achievements/Achievement';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { moreRoutes } from '@/platform/constants/routes';
import { useRecentBadges } from '@/platform/profile/badges';
import { rootTestID, useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { NoBadges } from './NoBadges';
import { ViewAllLink } from './ViewAllLink';

/**
 * These are taken once when the module loads, so the config has to hold its entries by then.
 */
const { achievementDateColor, viewAllColor } = platformConfigStore.platformConstants['recent-badges'];
const fonts = platformConfigStore.platformFonts['recent-badges'];
const { title: titleRow } = platformConfigStore.platformStyles['recent-badges'];

type Badge = BadgeTeaserFragmentFragment;

type Props = {
  /**
   * Only undefined or null brings the translated standard title; an empty string is kept and gives
   * an empty heading.
   */
  title?: string;
  /** Look of the link to all badges */
  viewAllType?: TextStyleKey;
  /** Draws the badges in another way than side by side in rows. */
  renderBadgesList?: (badges: readonly Badge[]) => ReactNode;
  /** Content for somebody without a badge */
  noBadgeView?: ReactNode;
  /**
   * Comes after the platform's row style, so it wins where both set the same key.
   */
  headerContainerStyle?: StyleProp<ViewStyle>;
  /** Style of the tile that holds the badges */
  badgesContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * Also the stem for the ids of title, link, spinner and failure. Badges in the grid use the
   * profile's root id instead.
   */
  testID?: string;
};

/** The badges earned last, or an invitation to earn the first */
export function RecentBadges({
  title,
  viewAllType = fonts?.viewAllType ?? 'body-small-bold',
  renderBadgesList = (badges) => <BadgesGrid badges={badges} />,
  noBadgeView = <NoBadges />,
  headerContainerStyle,
  badgesContainerStyle,
  style,
  testID = `${rootTestID}-recent-badges`,
}: Props) {
  const { f } = useTranslations();
  const { recent, loading, hasFailed, retry } = useRecentBadges();
  // An undefined `recent` draws neither badges nor `noBadgeView`, because undefined === 0 is
  // false. Only a list known to be empty brings the invitation.
  return (
    <View style={style} testID={testID}>
      <View style={[styles.header, titleRow, headerContainerStyle]}>
        <Text
          type={fonts?.type ?? 'all-caps'}
          accessibilityRole="header"
          style={!IS_TABLET_SCREEN && styles.title}
          testID={`${testID}-title`}
        >
          {title ?? f('pages.profile.cards.recentBadges.title')}
        </Text>
        <ViewAllLink target={moreRoutes.MY_BADGES} fontType={viewAllType} color={viewAllColor} testID={`${testID}-view-all`} />
      </View>
      {loading && <Loading style={styles.loading} testID={`${testID}-loading`} />}
      {recent && recent.length > 0 && <View style={[styles.badges, badgesContainerStyle]}>{renderBadgesList(recent)}</View>}
      {hasFailed && <LoadFailure onRetry={retry} testID={`${testID}-failure`} />}
      {recent?.length === 0 && noBadgeView}
    </View>
  );
}

/**
 * The press handler comes from the profile context and isn't given to `renderBadgesList`, so a
 * caller that replaces this grid has to wire up presses itself.
 */
function BadgesGrid({ badges }: { badges: readonly Badge[] }) {
  const { handleBadgePress } = useUserProfileContext();
  return (
    <View style={styles.grid}>
      {badges.map((badge, index) => (
        <View key={badge.id} style={styles.badge}>
          <Achievement
            data={badge}
            additionalStyle={{ achievementDateStyle: achievementDateColor !== undefined && { color: achievementDateColor } }}
            onPress={handleBadgePress}
            testID={`${rootTestID}-badge-${index}`}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Five badges make two rows on a tablet (3 + 2) and three on a phone (2 + 2 + 1). The widths of a
 * row already add up to 99.9% or 100%, so a column gap would push its last badge to the next line;
 * hence only `rowGap`.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { maxWidth: '60%' },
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
