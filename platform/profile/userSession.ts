import { type UserFragmentFragment } from '@/platform/api/operations';
import { setTargetingAttrs } from '@/platform/api/targeting';
import { platformConfigStore } from '@/platform/config/store';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { isRegion } from '@/platform/utils/isRegion';

/** Makes what the backend says of the signed-in user known to the rest of the app. */
export function storeUserSession(user: UserFragmentFragment): void {
  const { monobrand, applicationType } = platformConfigStore;
  void setTargetingAttrs(user, monobrand?.uuid, applicationType.isZaqBrand);
  sessionStorage.setItem('email', user.mail);
  sessionStorage.setItem('location', user.location?.find(isRegion)?.id);
  if (!sessionStorage.getItem('lastAccess')) sessionStorage.setItem('lastAccess', user.lastAccess);
  sessionStorage.setItem('userData', { id: user.id, roles: user.roles });
}
