import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { makeIgnoreAuthorizationContext, makeIgnoreTargetingContext } from '@/platform/api/contexts';
import { PageBrandsDocument } from '@/platform/api/operations';
import { setBrandIdTargeting } from '@/platform/api/targeting';
import { platformConfigStore, setMonobrandData } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { getErrorCode } from '@/platform/utils/getErrorCode';
import { useInternetContext } from '@/platform/utils/InternetContext';

/** More brands than there are, since the build's own may come last */
const ALL_BRANDS = 100;

/** Gives the function that finds the backend's record of the build's brand. It changes when the internet comes or goes. */
export function useRequestBrandInfo(): () => Promise<void> {
  const client = useApolloClient();
  const { isInternetReachable } = useInternetContext();

  // Callers run it again whenever it changes.
  return useCallback(async () => {
    try {
      const { data } = await client.query({
        query: PageBrandsDocument,
        variables: { page: { offset: 0, limit: ALL_BRANDS } },
        // A first start has no brand in the cache, and its pages must not ask without one.
        fetchPolicy: isInternetReachable ? 'network-only' : isInternetReachable === null ? 'cache-first' : 'cache-only',
        // A session that is restored while the start still asks waits for the same answer.
        context: { ...makeIgnoreTargetingContext(makeIgnoreAuthorizationContext().context).context, queryDeduplication: true },
      });
      const brands = data?.nextPage?.items;
      if (!brands) throw new Error('No brands are known');

      const { isMultibrand, monobrandKey } = platformConfigStore.applicationType;
      const uuid = isMultibrand ? BrandUUID.UlvoZevuriv : monobrandKey && BrandUUID[monobrandKey];
      const brand = brands.find((item) => item.uuid === uuid);
      console.debug('Target brand', brand);
      // Whoever is signed in is targeted by the brands of the profile.
      if (brand && !sessionStorage.getItem('tokens')?.access_token) setBrandIdTargeting(brand.id);
      setMonobrandData(isMultibrand ? null : brand && { ...brand, uuid: brand.uuid! });
    } catch (error) {
      console.warn('The brand of the build is not found', getErrorCode(error));
    }
  }, [client, isInternetReachable]);
}
