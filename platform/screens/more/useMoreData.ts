/*
 * Gathers the contents of the More menu from one lazy query, the unread count of the notifications
 * context and the support links, and flattens them into a single object. The optional chaining
 * lets it return a complete object before the first answer and after a failed one: amounts and
 * user are then undefined, and the has-flags false.
 */
import { useMoreDataLazyQuery } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { useNotificationsContext } from '@/platform/notifications/NotificationsContext';
import { useSupportLinks } from '@/platform/settings/supportLinks';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { getLanguage } from '@/platform/translations/languages';

const isNotEmpty = (list?: readonly unknown[] | null): boolean => Boolean(list?.length);

/** What the More menu shows. Nothing is asked for until the screen calls `refetch`. */
export function useMoreData() {
  const { unreadCount, loadingUnreadCount } = useNotificationsContext();
  const supportLinks = useSupportLinks();
  // The network-only policy makes a request go to the server even if the cache has an answer. The
  // language is read from the session storage on each render.
  const [refetch, { data, loading, error }] = useMoreDataLazyQuery({
    variables: {
      language: getLanguage(sessionStorage.getItem('language')),
      withLeadership: Boolean(platformConfigStore.applicationType.isZaqBrand),
    },
    fetchPolicy: 'network-only',
    onError: (error) => console.error('Error when loading More data: ', error),
  });

  // One section with a total above zero is enough for isRetailOperationsNotEmpty; totals of 0, 0,
  // 3, 0 and 0 give true, while missing sections count as empty.
  const operations = [data?.articles, data?.videos, data?.resources, data?.lessons, data?.rsm];
  return {
    refetch,
    isMissing: Boolean(error),
    loading: loading || loadingUnreadCount,
    totalNewsAmount: data?.newsBlog?.meta?.total,
    totalTrendsAmount: data?.trendsBlog?.meta?.total,
    currentUser: data?.currentUser,
    isRetailOperationsNotEmpty: operations.some((section) => Boolean(section?.meta?.total)),
    links: data?.footerBFF?.links,
    unReadCount: unreadCount,
    supportLinks,
    hasLeadership: isNotEmpty(data?.navigation?.leadership),
    hasClienteling: isNotEmpty(data?.clienteling?.clientelingCategory) || isNotEmpty(data?.clienteling?.productCategory),
  };
}
