import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { getSetting } from '@/platform/device/settings';
import type { BrandSettings } from '@/platform/storage/types';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';

export async function fetchBrandSettings(): Promise<BrandSettings> {
  const uuid = BrandUUID[platformConfigStore.applicationType.monobrandKey ?? 'UlvoZevuriv'];
  const url = `${getSetting('API_BFF_URL') || '/bff'}/brand-theme-settings/${uuid}`;
  console.debug('Fetch theme settings: ', url);
  const response = await fetchWhileConnected(url);
  if (!response.ok) throw new Error(`The brand settings are refused with status ${response.status}`);
  const settings = (await response.json()) as { [Name in keyof BrandSettings]?: BrandSettings[Name] | null } | null;
  console.debug('Theme settings: ', settings);
  // Editors may leave any of them empty.
  return {
    supportEmails: settings?.supportEmails?.filter(({ link }) => link) ?? [],
    registrationForbidden: settings?.registrationForbidden ?? [],
    requireRegistrationCode: settings?.requireRegistrationCode ?? false,
  };
}
