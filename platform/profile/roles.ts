import { BackendRoles, UserRole } from '@/platform/constants/roles';
import { toKeySegment } from '@/platform/translations/keys';
import { useTranslations } from '@/platform/translations/useTranslations';

/** Roles of the back office, which mean nothing to users */
export const hiddenRoles: readonly string[] = [...BackendRoles, UserRole.BrandSupport, UserRole.PilotUser];

export function useFormattedRole(roles?: readonly string[] | null): string {
  const { f } = useTranslations();
  const shown = (roles ?? []).filter((role) => !hiddenRoles.includes(role));
  return shown.map((role) => f(`roles.${toKeySegment(role)}`)).join(', ');
}
