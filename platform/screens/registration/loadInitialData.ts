import type { ApolloClient } from '@apollo/client';
import { RegistrationInitDataDocument } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { filterPublicUserRoles, removeUlvoZevurivBrand } from '@/platform/profile/user';
import { loadAllCountries } from '@/platform/workplace/workplaceOptions';

export type RegistrationData = Awaited<ReturnType<typeof loadInitialData>>;

/** What the first page of a registration offers */
export async function loadInitialData(client: ApolloClient, isSSO: boolean) {
  const { monobrand, applicationType, platformConstants } = platformConfigStore;
  const { isMonobrand, monobrandKey } = applicationType;
  const variables = { ...(monobrand?.uuid && { brandId: monobrand.uuid }), isSSO, ignoreBrandsTargeting: !isMonobrand };
  console.debug('Load registration data', variables);
  const { data } = await client.query({
    query: RegistrationInitDataDocument,
    variables,
    fetchPolicy: 'network-only',
  });
  const brands = removeUlvoZevurivBrand(data?.brands?.items);
  if (!brands) throw new Error('No brands to register for');
  const ownUuid = isMonobrand && monobrandKey && BrandUUID[monobrandKey];

  return {
    brands,
    /** Id of the build's own brand */
    brand: brands.find(({ uuid }) => uuid === ownUuid)?.id ?? '',
    roles: filterPublicUserRoles(data?.allowedRoles ?? [], isSSO),
    countries: platformConstants.registration.showPhone ? await loadAllCountries(client) : [],
  };
}
