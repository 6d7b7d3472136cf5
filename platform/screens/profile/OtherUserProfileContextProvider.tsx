/*
 * Loads a profile by its id and shows one of four things: the children inside UserProfileContext,
 * a loading view, a failure with a retry, or a message that there is no such user. The context
 * gets no photo or badge handlers here, so parts that use them must check for them first.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { anotherProfileScreenType } from '@/platform/analytics/catalogue';
import { Loading } from '@/platform/components/elementary/Loading';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { useProfileById } from '@/platform/profile/useProfileById';
import { useTranslations } from '@/platform/translations/useTranslations';
import { getErrorCode } from '@/platform/utils/getErrorCode';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';
import { rootTestID, UserProfileContext } from './UserProfileContext';

/** The profile of somebody else */
export function OtherUserProfileContextProvider({ id, children }: { id: string; children: ReactNode }) {
  const { f } = useTranslations();
  const { user, loading, error, refetch } = useProfileById(id);
  useAE_ScreenViewed({ screen_title: user?.uuid, screen_type: anotherProfileScreenType }, Boolean(user?.uuid));

  useReloadOnReturn(refetch);

  // The user is checked before loading and error, so a profile that is at hand stays on the page
  // during a reload or after a failed one.
  if (user?.uuid) {
    const profile = { ...user, country: user.city?.country, isCurrentUser: false, rootTestID, loading, refetch };
    return <UserProfileContext value={profile}>{children}</UserProfileContext>;
  }
  if (loading) return <Loading style={styles.message} testID={`${rootTestID}-loading`} />;
  // A 404 says that nobody has this id, which a retry would not change. It falls through to the
  // empty view, as does an answer without a uuid.
  if (error && getErrorCode(error) !== '404') return <LoadFailure onRetry={refetch} testID={`${rootTestID}-load-failure`} />;
  return <EmptyView title={f('pages.profile.noUser.message')} style={styles.message} testID={rootTestID} />;
}

const styles = StyleSheet.create({ message: { minHeight: 240 } });
