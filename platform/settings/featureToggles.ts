import { Platform } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { getSetting } from '@/platform/device/settings';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';
import { useSessionRecord } from './sessionRecord';

type BffFeatureToggles = Record<string, unknown>;

export async function fetchBffFeatureToggles(): Promise<BffFeatureToggles> {
  const { monobrandKey } = platformConfigStore.applicationType;
  const query = new URLSearchParams({
    platform: monobrandKey ? Platform.Mono : Platform.Multi,
    ...(monobrandKey && { brandId: monobrandKey }),
    piiSafeStatus: 'false',
  });
  const url = `${getSetting('API_BFF_URL') ?? ''}/feature-toggles?${query}`;
  console.debug('Fetch Bff Feture Toggles: ', url);
  const response = await fetchWhileConnected(url);
  if (!response.ok) throw new Error(`The feature toggles are refused with status ${response.status}`);
  const toggles = (await response.json()) as BffFeatureToggles;
  console.debug('Bff Feture Toggles: ', toggles);
  return toggles;
}

/** What the backend switches on for this build; nothing until it is known */
export const useBffFeatureToggles = () => useSessionRecord('bffFeatureToggles', fetchBffFeatureToggles);
