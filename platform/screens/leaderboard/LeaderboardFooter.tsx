/*
 * Draws what stands below the people of the leaderboard, according to the state of the pager. It
 * shows one thing at a time: loading, a failure, the text for an empty list, the end, or the link
 * to more. The retry and the link both call loadMore.
 */
import { StyleSheet, View } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import type { useLeaderboardPager } from './useLeaderboardPager';

const { emptyListTitle, emptyListColor = 'primary3', linkColor } = platformConfigStore.platformConstants.leaderboard;
const look = platformConfigStore.platformStyles.leaderboard;

type Props = { pager: ReturnType<typeof useLeaderboardPager>; testID: string };

export function LeaderboardFooter({ pager: { items, hasMore, isLoading, error, loadMore }, testID }: Props) {
  const { f } = useTranslations();
  // The order of these checks matters. Loading comes first, so a retry hides the old failure while
  // it runs.
  if (isLoading) return <Loading style={styles.loading} testID={`${testID}-more-loading`} />;
  // Has to come before the check for an empty list: a first page that fails leaves no items
  // either, and would otherwise pass for a leaderboard without people.
  if (error) return <LoadFailure onRetry={() => void loadMore()} testID={`${testID}-load-failure`} />;
  if (items.length === 0)
    return (
      <Text type="body-large" color={emptyListColor} style={[styles.empty, look.noContentStyle]} testID={`${testID}-empty-view`}>
        {f(emptyListTitle)}
      </Text>
    );
  // Everything is loaded, so there is just some space on tablets and none elsewhere.
  if (!hasMore) return <View style={styles.end} />;
  return (
    <LinkAE
      label={f('actions.showMore')}
      color={linkColor}
      textStyle={look.loadMoreLinkLabel}
      analyticsID="leaderboard-more"
      onPress={() => void loadMore()}
      containerStyle={[styles.more, look.loadMoreLink]}
      testID={`${testID}-more-results-button`}
    />
  );
}

const styles = StyleSheet.create({
  loading: { flexGrow: 0, paddingVertical: 48 },
  empty: { textAlign: 'center', padding: 24 },
  more: { alignSelf: 'center', marginBottom: 48 },
  end: { height: IS_TABLET_SCREEN ? 64 : 0 },
});
