/*
 * Loads the links once when a component mounts and gives them out as state that starts as an empty
 * object. A caller therefore has to cope with each link being absent, both before the answer comes
 * and after a failed request.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getSetting } from '@/platform/device/settings';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';

/** The self-service pages of the identity provider */
type ProviderLinks = Partial<
  Record<'MFA_UNLOCK_ACCOUNT_URL' | 'MFA_UNLOCK_ACCOUNT_SUCCESS_URL' | 'MFA_RESET_PASSWORD_URL' | 'MFA_RESET_PASSWORD_SUCCESS_URL', string>
>;

async function fetchBffProviderLinks(): Promise<ProviderLinks> {
  const response = await fetchWhileConnected(`${getSetting('API_BFF_URL') ?? ''}/config/providers`);
  // Without this check, the body of a 404 or 500 answer would be parsed and kept as links.
  if (!response.ok) throw new Error(`The provider's links are refused with status ${response.status}`);
  return (await response.json()) as ProviderLinks;
}

export function useBffProviderLinks(): ProviderLinks {
  const [links, setLinks] = useState<ProviderLinks>({});
  const { ask } = useLatestRequest();
  const load = useEffectEvent(() => void ask('loading', fetchBffProviderLinks, setLinks));
  useEffect(() => load(), []);
  return links;
}
