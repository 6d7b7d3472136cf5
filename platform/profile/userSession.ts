import { type UserFragmentFragment } from '@/platform/api/operations';
import { setTargetingAttrs } from '@/platform/api/targeting';
import { platformConfigStore } from '@/platform/config/store';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { isRegion } from '@/platform/utils/isRegion';

/**
 * Makes what the backend says of the signed-in user known to the rest of the app. A part that it could not load is undefined, and
 * replaces nothing.
 */
export function storeUserSession(user: Partial<UserFragmentFragment>): void {
  const { monobrand, applicationType } = platformConfigStore;
  void setTargetingAttrs(user, monobrand?.uuid, applicationType.isZaqBrand);
  const { id, mail, location, roles, lastAccess } = user;
  if (mail !== undefined) sessionStorage.setItem('email', mail);
  if (location !== undefined) sessionStorage.setItem('location', location?.find(isRegion)?.id);
  if (!sessionStorage.getItem('lastAccess')) sessionStorage.setItem('lastAccess', lastAccess);
  sessionStorage.setItem('userData', { id, roles: roles === undefined ? sessionStorage.getItem('userData')?.roles : roles });
}
