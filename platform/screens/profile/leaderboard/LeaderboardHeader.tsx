/*
 * Sets the leaderboard title and a "view all" link on one line, and lets the link wrap below when
 * the two don't fit.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { LeaderboardLink } from './LeaderboardLink';

/** A title for the standing, with the way to the leaderboard */
export function LeaderboardHeader() {
  const { f } = useTranslations();
  return (
    <View style={styles.row}>
      <Text type="body-large" accessibilityRole="header" style={styles.title} testID="leaderboard-title">
        {f('pages.leaderboard.title')}
      </Text>
      <LeaderboardLink label={f('common.lists.viewAll')} />
    </View>
  );
}

/**
 * On phones the title stops at 60% so that the link has room: in a row 300 wide it takes at most
 * 180, which leaves 115 after the gap of 5.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', justifyContent: 'space-between', gap: 5 },
  title: { maxWidth: IS_TABLET_SCREEN ? '90%' : '60%' },
});
