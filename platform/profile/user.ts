import type { Language } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { getLanguage } from '@/platform/translations/languages';

type Workplace = { retailer?: { id?: string | null } | null; door?: { id?: string | null } | null };

export const getUserLanguage = (user?: { language?: string | null } | null): Language => getLanguage(user?.language);

/** True while there is no reason to ask the user to complete the workplace. What could not be loaded of it may be there. */
export const shouldnotShowUserSettingPopup = (user?: Workplace | null): boolean =>
  !platformConfigStore.featureToggle.userSettingsPopup ||
  !sessionStorage.getItem('shouldCheckUserSettings') ||
  !user ||
  [user.retailer, user.door].every((place) => place === undefined || place?.id);

/** The roles that a person may choose at registration */
export function filterPublicUserRoles<Role extends { id?: string | null }>(roles: readonly Role[], isSso: boolean): Role[] {
  const { applicationType, platformConstants } = platformConfigStore;
  if (!applicationType.isMonobrand && isSso) return [...roles];
  const allowed: readonly string[] = platformConstants['dropdown-brand'].allowedUserRolesIds;
  return roles.filter(({ id }) => id && allowed.includes(id));
}

/** Leaves out the umbrella brand, for which nobody works. */
export const removeUlvoZevurivBrand = <Brand extends { uuid?: string | null }>(brands?: readonly Brand[] | null) =>
  brands?.filter(({ uuid }) => uuid !== BrandUUID.UlvoZevuriv);
