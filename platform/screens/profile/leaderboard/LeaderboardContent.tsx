/*
 * Draws the user's rank and two point counts as three small items in a row, read from one
 * leaderboard location. The query decides what shows: a spinner first, then either a failure with
 * a retry or the row. Colours, fonts and the location come from the platform config once, when the
 * module loads, so a later config change would not reach them. The parent can restyle the row
 * through its style prop, which is applied last.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLeaderboardSectionQuery } from '@/platform/api/operations';
import { Icon } from '@/platform/components/elementary/Icon';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/config/types/constants/values';
import { ProfileScreenConstants } from '@/platform/screens/profile/ProfileScreenConstants';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';

const { LEADERBOARD_SECTION_MARGIN_TOP } = ProfileScreenConstants;
/**
 * Takes the first configured location. The list must hold at least one, since rendering reads its
 * name without a check.
 */
const [scope] = platformConfigStore.platformConstants.leaderboard.locations;
const { itemTitleColor, itemDescriptionColor, iconColor } = platformConfigStore.platformConstants['user-profile'].leaderboardSection;
const { itemDescription: labelFont } = platformConfigStore.platformFonts['user-profile'].leaderboard;
const { statisticItem } = platformConfigStore.platformStyles['user-profile'].leaderboard;

/** Place and points of the signed-in user in the widest scope */
export function LeaderboardContent({ style }: { style?: StyleProp<ViewStyle> }) {
  const { f } = useTranslations();
  // Standing changes on the server, so both policies go past the cache: the first for the initial
  // request, the next for those that follow.
  const { data, loading, error, refetch } = useLeaderboardSectionQuery({
    variables: { location: scope!.name },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'network-only',
  });
  // Stands above the early returns because hooks must run in the same order on each render.
  useReloadOnReturn(refetch);
  if (loading) return <Loading color="light-content" style={styles.loading} testID="leaderbord" />;
  if (error) return <LoadFailure color={itemTitleColor} onRetry={refetch} testID="leaderboard-failure" />;

  // A missing answer, leaderboard or user gives an empty object, so the three values become
  // undefined instead of throwing.
  const { position, points, totalPoints } = data?.leaderboard?.user ?? {};
  // A plain function called while rendering, not a component, so it must not use hooks itself.
  const item = (icon: 'Trophy' | 'Diamond', value: number | string | null | undefined, label: MessageKey) => (
    <View style={[styles.item, statisticItem]}>
      <View style={styles.value}>
        <Icon.ColorSVG name={icon} style={{ width: 18, height: 18, stroke: iconColor as string, color: iconColor as string }} />
        <Text type="body-large" color={itemTitleColor}>
          {value}
        </Text>
      </View>
      <Text type={labelFont} color={itemDescriptionColor} style={styles.label}>
        {f(label).toLocaleLowerCase()}
      </Text>
    </View>
  );
  // Only a null or undefined position turns into the "not applicable" text; a 0 would still show
  // as 0.
  return (
    <View style={[styles.row, style]}>
      {item('Trophy', position ?? f('common.notApplicable'), 'pages.leaderboard.cards.user.currentRank')}
      {item('Diamond', points, 'pages.leaderboard.cards.user.pointsThisMonth')}
      {item('Diamond', totalPoints, 'pages.leaderboard.cards.user.totalPoints')}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { minHeight: 74, marginTop: 20 },
  row: {
    marginTop: LEADERBOARD_SECTION_MARGIN_TOP,
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'flex-start',
  },
  item: { alignItems: 'center', gap: 8, maxWidth: '33%' },
  // On small phones a long number goes below its icon.
  value: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', columnGap: 7 },
  label: { paddingHorizontal: 4, textAlign: 'center' },
});
