/*
 * Offers to follow or unfollow a user, depending on the current flag, and reports each press to
 * analytics. The flag is found by `uuid`, while the event names the user by `id`.
 */
import { useAE_FollowUnfollow } from '@/platform/analytics/userEvents';
import { FlagType } from '@/platform/api/generated/schema';
import { useFlagStatus } from '@/platform/marks/useFlagStatus';
import { rootTestID } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { ProfileButton } from './ProfileButton';

export function FollowButton({ id, uuid }: { id: string; uuid: string }) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const { loading, status, toggleFlag } = useFlagStatus(uuid, FlagType.FollowUser);
  const { sendEvent } = useAE_FollowUnfollow();
  // Without a status it isn't known which of the two actions to offer.
  if (!status) return null;

  // `status` is the one from this render, so a flagged user is reported as 'unfollow' although the
  // toggle starts first. The event doesn't wait for the toggle's result.
  const press = () => {
    void toggleFlag();
    void sendEvent({ who_follow: id, interaction_type: status.flagged ? 'unfollow' : 'follow' });
  };
  return (
    <ProfileButton
      icon={status.flagged ? 'Unfollow' : 'Follow'}
      label={f(status.flagged ? 'pages.profile.unfollow.button' : 'pages.profile.follow.button')}
      onPress={press}
      disabled={loading || !isInternetReachable}
      testID={rootTestID}
    />
  );
}
