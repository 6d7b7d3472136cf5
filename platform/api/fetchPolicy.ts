import { useDeferredValue } from 'react';
import { useInternetContext } from '@/platform/utils/InternetContext';

/** Shows at once what the cache has, then asks the network where there is one. */
export function useFetchPolicy(): 'cache-first' | 'network-only' {
  const { isInternetReachable } = useInternetContext();
  return useDeferredValue(isInternetReachable, null) ? 'network-only' : 'cache-first';
}
