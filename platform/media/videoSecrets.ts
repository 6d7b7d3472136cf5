import { useDeferredValue, useState } from 'react';
import { getSetting } from '@/platform/device/settings';

/** All that playing takes */
export type VideoAccount = { accountId: string; policyKey: string };
type VideoSecrets = VideoAccount & { clientId: string; secretKey: string };

/** What the video service wants to know of an account, or of the default one. Never log it. */
export function getVideoSecrets(accountId?: string | null): VideoSecrets {
  const isDefault = !accountId || accountId === getSetting('BRIGHTCOVE_ACCOUNT_ID');
  const read = (name: string) => getSetting(`${name}_${accountId}`) ?? (isDefault ? getSetting(name) : undefined) ?? '';
  return {
    accountId: accountId || read('BRIGHTCOVE_ACCOUNT_ID'),
    policyKey: read('BRIGHTCOVE_POLICY_KEY'),
    clientId: read('BRIGHTCOVE_CLIENT_ID'),
    secretKey: read('BRIGHTCOVE_SECRET_KEY'),
  };
}

/** Nothing on the first render, then the account that the component was mounted with. */
export function useVideoSecrets(accountId?: string | null): VideoSecrets | null {
  const [secrets] = useState(() => getVideoSecrets(accountId));
  return useDeferredValue<VideoSecrets | null>(secrets, null);
}
