/*
 * Loads the theme settings of the app's brand from the backend. The brand key selects the UUID
 * that ends the address, and a status outside 200 to 299 throws, just as a failed connection does,
 * so callers must expect a rejection.
 */
import { platformConfigStore } from '@/platform/config';
import { BrandUUID } from '@/platform/constants/brands';
import { getSetting } from '@/platform/device/settings';
import type { BrandSettings } from '@/platform/storage';

export async function fetchBrandSettings(): Promise<BrandSettings> {
  const uuid = BrandUUID[platformConfigStore.applicationType.monobrandKey ?? 'UlvoZevuriv'];
  // Without a configured address the path is relative, which a browser resolves against the page's
  // own origin.
  const url = `${getSetting('API_BFF_URL') || '/bff'}/brand-theme-settings/${uuid}`;
  console.debug('Fetch theme settings: ', url);
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The brand settings are refused with status ${response.status}`);
  const settings = (await response.json()) as BrandSettings;
  console.debug('Theme settings: ', settings);
  return settings;
}
