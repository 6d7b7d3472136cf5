import { useEffect, useEffectEvent } from 'react';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { type SessionState, sessionStorage } from '@/platform/storage/sessionStorage';
import { useInternetReachable } from '@/platform/utils/InternetContext';

const requests = new Map<string, Promise<void>>();

/**
 * A record that the session fetches once, on first need. A failure leaves it absent until the internet comes back, or the
 * next component needs it.
 */
export function useSessionRecord<Key extends 'bffFeatureToggles' | 'brandSettings'>(
  key: Key,
  fetchRecord: () => Promise<SessionState[Key]>,
  isWanted = true,
): SessionState[Key] {
  const record = useSessionContext().sessionState[key];
  const load = () => {
    const known = sessionStorage.getItem(key);
    if (!isWanted || requests.has(key) || (known && Object.keys(known).length > 0)) return;
    const request = fetchRecord()
      .then((fetched) => sessionStorage.setItem(key, fetched))
      .catch((error: unknown) => console.warn('Settings are not loaded', key, error))
      .finally(() => requests.delete(key));
    requests.set(key, request);
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), [key, isWanted]);
  useInternetReachable(load);
  return record;
}
