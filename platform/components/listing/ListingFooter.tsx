import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { HEADER_HEIGHT } from '@/platform/components/headers/BlackHeader';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import { DASHBOARD_HEIGHT } from '@/platform/constants/limits';
import { useFiltersContext } from '@/platform/filters/FiltersContext';
import { listings } from '@/platform/filters/listings';
import type { Filters } from '@/platform/filters/useFilters';
import { useIsOfflineActive } from '@/platform/offline/offlineActive';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { getErrorCode } from '@/platform/utils/getErrorCode';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { EmptyView } from './EmptyView';
import { ErrorInfo } from './ErrorInfo';
import { useHeroHeight } from './useHeroHeight';

const { platformFonts, platformStyles } = platformConfigStore;
const font = platformFonts['common-list']['listing-footer'].text;
const look = platformStyles['common-list']?.['listing-footer'];

type Props = Partial<Pick<Filters, 'hasNextPage' | 'dataLoading' | 'loadNextPage'>> & {
  items?: readonly unknown[];
  noContentComponent?: ReactNode;
  moreTitleKey?: MessageKey;
  /** Id of the link to the next page in the screen's analytics */
  moreAnalyticsID?: string;
  testID?: string;
};

/** What stands below the items of a list: how it is going, what went wrong, or the way on. The list around it tells what isn't given. */
export function ListingFooter({
  noContentComponent,
  moreTitleKey = 'common.lists.loadMoreResults',
  moreAnalyticsID = 'listing-more',
  testID = '',
  ...list
}: Props) {
  const { f } = useTranslations();
  const { filterId, items, hasNextPage, dataLoading, error, isFiltered, loadNextPage, refetchData, retry } = {
    ...useFiltersContext(),
    ...list,
  };
  const { isInternetReachable } = useInternetContext();
  const minHeight = useEmptyHeight();
  const isOfflineAvailable = Boolean(listings[filterId].isOfflineAvailable);
  // Otherwise the device keeps nothing, whatever there may be.
  const isKeptHere = useIsOfflineActive() && isOfflineAvailable;
  const isEmpty = items.length === 0;

  if (isEmpty && (error || (isInternetReachable === false && !isKeptHere)))
    return (
      <View style={[styles.empty, { minHeight }]}>
        <ErrorInfo errorCode={getErrorCode(error)} onRetry={refetchData} testID={testID} />
      </View>
    );
  if (dataLoading) return <Loading style={styles.loading} testID={`${testID}-more-loading`} />;
  if (isEmpty)
    return (
      <View style={[styles.empty, { minHeight }, look?.emptyContent]}>
        {isFiltered ? (
          <EmptyView title={f('common.filters.nothingFits')} testID={`${testID}-filtered`} />
        ) : (
          noContentComponent || <EmptyView title={f('common.notFound')} testID={testID} />
        )}
      </View>
    );
  // What has been loaded stays.
  if (error && isInternetReachable)
    return <LoadFailure text={f('common.lists.loadMoreFailed')} onRetry={retry} testID={`${testID}-more-failure`} />;

  return (
    <View style={styles.area}>
      {hasNextPage && ((isInternetReachable ?? isOfflineAvailable) || isKeptHere) && (
        <LinkAE
          label={f(moreTitleKey)}
          analyticsID={moreAnalyticsID}
          onPress={() => void loadNextPage()}
          {...(font && { fontType: font })}
          textStyle={look?.loadMoreText}
          testID={`${testID}-more-results-button`}
        />
      )}
    </View>
  );
}

/** What the head of the page leaves of the screen */
function useEmptyHeight(): number {
  const { screenHeight } = useOrientationContext();
  const { top } = useSafeAreaInsets();
  return Math.max(200, screenHeight - useHeroHeight() - HEADER_HEIGHT - DASHBOARD_HEIGHT - top);
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingTop: 8, paddingBottom: 48 },
  loading: { flex: 0, paddingVertical: 48 },
  empty: { alignItems: 'center', justifyContent: 'center' },
});
