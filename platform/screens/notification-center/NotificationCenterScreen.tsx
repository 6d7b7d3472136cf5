/*
 * Shows the user's notifications in a paged list, with a button in the header that clears them
 * all. The list drives the loading: it calls loadFirstPage at the start and on refresh, and
 * loadNextPage further down. After a removal or a clearing, this screen makes the list reload
 * through its ref. The unread count lives in a separate context and is reloaded on its own after a
 * clearing.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { DeleteAllNotificationsDocument } from '@/platform/api/operations';
import { alertForUser } from '@/platform/auth/userAlert';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { ListPage, type ListPageHandle } from '@/platform/components/page/ListPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useNotificationsContext } from '@/platform/notifications/NotificationsContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { NotificationItem } from './NotificationItem';
import { useNotificationCenterData } from './useNotificationCenterData';

/**
 * Defaults apply where the platform leaves a value undefined; headerType has none and is passed on
 * as it is.
 */
const {
  headerType,
  headerThemeType = 'primary',
  clearAllButtonTextColor = colors.accent1,
} = platformConfigStore.platformConstants['notification-center'];
const { clearAllButton: clearAllFont = 'body-bold' } = platformConfigStore.platformFonts['notification-center'];
const emptyStyle = { paddingTop: screenSized({ small: 125, default: 245 }) };

function NotificationCenter() {
  useFocusedAE_ScreenViewed();
  const { f } = useTranslations();
  const client = useApolloClient();
  const { reload: reloadCount } = useNotificationsContext();
  const { loadFirstPage, loadNextPage, followRemoval, clearAllDisabled } = useNotificationCenterData();
  // Handle to the list, for showing its loader and reloading it from outside. It is null until the
  // list is mounted, hence the optional calls.
  const page = useRef<ListPageHandle>(null);

  // Clears on the server first and then reloads the list, with the page loader covering both
  // steps. An error of the mutation is caught here and shown to the user, so the reload follows in
  // either case.
  const clearAll = async () => {
    // Obtained before the request begins, not when a failure comes in.
    const tell = alertForUser();
    page.current?.setPageLoader(true);
    try {
      const { data } = await client.mutate({ mutation: DeleteAllNotificationsDocument });
      // An answer without success is turned into an error, so that a refusal by the backend takes
      // the same path as a failed request.
      if (!data?.deleteAllNotifications?.success) throw new Error('The backend keeps the notifications');
    } catch (error) {
      console.error('The notifications are not cleared', error);
      tell(f('errors.default'));
    }
    // Also after a failure: only the answer may have been lost.
    void reloadCount();
    // Awaited so that the loader goes away after the fresh list is there. The count above is not
    // awaited, as the list doesn't depend on it.
    await page.current?.reload();
    page.current?.setPageLoader(false);
  };
  // The next ones come in place of those that are gone, or the word that there are none.
  const refill = async (removal: Promise<boolean>) => {
    // The list is left as it is when followRemoval resolves to false.
    if (await followRemoval(removal)) await page.current?.reload();
  };
  return (
    <ListPage
      ref={page}
      headerType={headerType}
      headerThemeType={headerThemeType}
      headerTitle="navigation.items.notifications"
      headerBackButton
      headerAction={<ClearAllButton onPress={() => void clearAll()} disabled={clearAllDisabled} />}
      screenBackgroundColor={colors.primaryWhite}
      enableRefresh
      onInit={loadFirstPage}
      onRefresh={loadFirstPage}
      onLoadMore={loadNextPage}
      renderItem={({ item, index }) => (
        <NotificationItem item={item} onRemove={(removal) => void refill(removal)} testID={`notification-${index}`} />
      )}
      emptyStateLabel={f('notificationCenter.emptyState')}
      emptyStateContainerStyle={emptyStyle}
      testID="notification-center"
    />
  );
}

/**
 * Kept apart from the screen so that the disabled state sets both the press behaviour and the text
 * colour. The hitSlop widens the touch area by 8 on each side.
 */
function ClearAllButton({ onPress, disabled }: { onPress: () => void; disabled: boolean }) {
  const { f } = useTranslations();
  return (
    <TouchableOpacity onPress={onPress} disabled={disabled} hitSlop={8} testID="notification-center-clear-all">
      <Text type={clearAllFont} colorValue={disabled ? colors.inactive1 : clearAllButtonTextColor}>
        {f('action.clearAllButton')}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The error boundary wraps the whole screen, including its hooks, so an error thrown while
 * rendering is caught there.
 */
export const NotificationCenterScreen = withError(NotificationCenter);
