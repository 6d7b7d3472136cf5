/*
 * Chooses the one thing to show under a list of surveys: an empty notice, a spinner, a link for
 * more, or nothing. It holds no paging state; the parent passes the flags and loads the next page
 * when the link is pressed.
 */
import { StyleSheet } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';

type Props = {
  onPressLoadMore: () => void;
  isEmpty: boolean;
  loading: boolean;
  /** Whether there are surveys beyond those in the list */
  isLoadMoreVisible: boolean;
  testID?: string;
};

/** What stands below surveys in lists that page by themselves */
export function SurveysListFooter({ onPressLoadMore, isEmpty, loading, isLoadMoreVisible, testID = '' }: Props) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  // Comes before the other checks, so an empty list shows its notice offline and while loading
  // too. A parent should not pass `isEmpty` before its first page has arrived.
  if (isEmpty) return <EmptyView title={f('pages.surveys.noData')} testID={testID} />;
  if (!isInternetReachable) return null;
  if (loading) return <Loading style={styles.loading} testID={`${testID}-loading`} />;
  return isLoadMoreVisible ? (
    <LinkAE
      label={f('actions.showMore')}
      analyticsID="listing-more"
      onPress={onPressLoadMore}
      containerStyle={styles.more}
      testID={`${testID}-more`}
    />
  ) : null;
}

const styles = StyleSheet.create({
  loading: { flex: 0, paddingVertical: 24 },
  more: { alignSelf: 'center', marginVertical: 24 },
});
