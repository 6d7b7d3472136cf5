/*
 * Gives components ready-made senders for single user actions, one hook for each kind of event.
 * Senders that need the screen call `getEventParams` when the event happens, not when the hook
 * renders. Bookmarks, likes and the offline switch also pass through `platformConfigStore`, so the
 * platform decides their final parameters; the others send a fixed set of fields.
 */
import { platformConfigStore } from '@/platform/config/store';
import type { AnalyticsParams, MarkParams } from '@/platform/config/types/analytics';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { useScreenBaseParams } from './screenParams';
import { sendAnalyticsEvent } from './sender';

/** The event of a bookmark that was set (1) or removed (-1) */
export function useAE_BookmarkAddedDeleted() {
  const { getEventParams } = useScreenBaseParams();
  const sendEvent = (params: MarkParams<'bookmark'>): Promise<void> => {
    // An action of 0, or a missing one, sends nothing. The resolved promise lets callers await the
    // result either way.
    if (!params.bookmark_action) return Promise.resolve();
    return sendAnalyticsEvent('content_bookmark', platformConfigStore.platformAnalytics.bookmarkAddedDeleted(params, getEventParams()));
  };
  return { sendEvent };
}

/** The event of a like that was given (1) or taken back (-1) */
export function useAE_LikeAddedDeleted() {
  const { getEventParams } = useScreenBaseParams();
  const sendEvent = (params: MarkParams<'like'>): Promise<void> => {
    // The same rule as for bookmarks: without a change of 1 or -1 there is no event.
    if (!params.like_action) return Promise.resolve();
    return sendAnalyticsEvent('like_add', platformConfigStore.platformAnalytics.likeAddedDeleted(params, getEventParams()));
  };
  return { sendEvent };
}

/**
 * Of the screen's parameters just `screen_type` is passed on, and the platform configuration has
 * no say in this event.
 */
export function useAE_FollowUnfollow() {
  const { getEventParams } = useScreenBaseParams();
  const sendEvent = ({ who_follow, interaction_type }: { who_follow: string; interaction_type: 'follow' | 'unfollow' }) =>
    sendAnalyticsEvent('social_follow', { who_follow, screen_type: getEventParams().screen_type, interaction_type });
  return { sendEvent };
}

export function useAE_OfflineMode() {
  const { getEventParams } = useScreenBaseParams();
  // The later entries win: the caller's parameters replace those of the screen, and
  // `screen_subtype` is set last, from the caller's value alone. It is turned into text, and an
  // empty or missing one becomes the marker, so the platform gets a string in any case.
  const sendAE_OfflineMode = (params: AnalyticsParams & { offline_mode: 0 | 1 }) =>
    sendAnalyticsEvent(
      'set_offlinemode',
      platformConfigStore.platformAnalytics.offlineMode(params, {
        ...getEventParams(),
        ...params,
        screen_subtype: String(params.screen_subtype || EmptyValue_AE),
      }),
    );
  return { sendAE_OfflineMode };
}

/**
 * The id and the name may be null or missing; they are handed to the sender as they are, without
 * the empty marker.
 */
type NotificationEvent = { notification_action: 'clicked' | 'deleted'; notification_id?: string | null; notification_name?: string | null };

export function useAE_Notification() {
  // The fields are picked one by one, so further properties on the caller's object do not slip
  // into the event.
  const sendEvent = ({ notification_action, notification_id, notification_name }: NotificationEvent) =>
    sendAnalyticsEvent('app_notification', { notification_action, notification_id, notification_name });
  return { sendEvent };
}

/** The event of a landing page's choice of what to look for */
export function useAE_LfsSort() {
  // `sort_type` may be null and is passed on unchanged, so the caller need not replace it first.
  const sendEvent = ({ sort_type, sort_location }: { sort_type?: string | null; sort_location: 'lessons' | 'resources' | 'video' }) =>
    sendAnalyticsEvent('lfs_sort', { sort_type, sort_location });
  return { sendEvent };
}

type OlapicEvent = { olp_action: 'open' | 'swiped'; olp_id: string; olp_name?: string | null; olp_author?: string | null };

/** The event of a social-media post that came into view */
export function useAE_OlapicInteraction() {
  // Just the name is replaced by the marker when it is empty; a missing author goes to the sender
  // as it is.
  const sendEvent = ({ olp_action, olp_id, olp_name, olp_author }: OlapicEvent) =>
    sendAnalyticsEvent('olapic_interaction', { olp_action, olp_id, olp_name: olp_name || EmptyValue_AE, olp_author });
  return { sendEvent };
}

export function useAE_ProfileInteraction() {
  // Unlike the senders above, this one passes the caller's object on whole, so whatever it holds
  // becomes part of the event.
  const sendAE_ProfileInteraction = (params: { profile_action: 'hero_action' | 'photo_action' | 'bio_action' }) =>
    sendAnalyticsEvent('profile_interaction', params);
  return { sendAE_ProfileInteraction };
}
