/*
 * Describes a user to the analytics as flat text properties, and opens a session.
 * `useUserAnalytics` awaits the properties before it calls `sendAE_SessionStart`, so the session
 * begins with the user already described. The two share no state here; the session id goes into
 * `sessionStorage`.
 */
import type { UserFragmentFragment } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { BackendRoles } from '@/platform/constants/roles';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { CALENDAR_DATE_FORMAT, formatDate } from '@/platform/utils/dates/format';
import { isRegion } from '@/platform/utils/isRegion';
import { sendAnalyticsEvent, setAnalyticsProperties } from './sender';
import { formatUserProperty } from './valueRules';

type KnownUser = Pick<UserFragmentFragment, 'id' | 'brand' | 'city' | 'door' | 'language' | 'location' | 'roles' | 'state'>;

/**
 * Typed as plain strings so that `includes` takes whatever role names the user carries.
 */
const backOfficeRoles: string[] = BackendRoles;

/**
 * Missing single values become the empty marker. Locations are split into regions and the rest,
 * and a group that ends up empty gives no property at all, whereas missing roles give the marker
 * under `user_roleID1`.
 */
export function setUserAnalyticsParams(user: KnownUser, rankName?: string | null): Promise<void> {
  const locations = user.location ?? [];
  const properties = {
    user_authorized: 'true',
    ...formatUserProperty('user_brandAccessID', user.brand),
    user_cityID: user.city?.id || EmptyValue_AE,
    user_doorID: user.door?.id || EmptyValue_AE,
    user_languageID: user.language || EmptyValue_AE,
    ...formatUserProperty(
      'user_marketID',
      locations.filter((location) => !isRegion(location)),
    ),
    user_rank: rankName || EmptyValue_AE,
    ...formatUserProperty('user_regionID', locations.filter(isRegion)),
    ...formatUserProperty(
      'user_roleID',
      user.roles?.filter((role) => !backOfficeRoles.includes(role)),
      null,
    ),
    user_stateID: user.state?.id || EmptyValue_AE,
    user_uid: user.id || EmptyValue_AE,
    ...platformConfigStore.platformAnalytics.userAnalyticsProperties(user),
  };
  return setAnalyticsProperties(user.id, Object.fromEntries(Object.entries(properties).map(([name, value]) => [name, String(value)])));
}

export function sendAE_SessionStart(): Promise<void> {
  const now = new Date();
  // Stored before the event goes out, because the event carries a session id that is not among the
  // parameters below. Fractions of a second are dropped: 1700000500 ms gives `session-1700000`.
  sessionStorage.setItem('sessionID', `session-${Math.floor(now.getTime() / 1000)}`);
  return sendAnalyticsEvent('session_started', {
    session_start_t: formatDate(now, 'HH:mm:ss aaa'),
    session_start_d: formatDate(now, CALENDAR_DATE_FORMAT),
  });
}
