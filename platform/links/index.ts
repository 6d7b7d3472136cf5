export { getFacetsInputSearchParams } from './facets';
export { defaultItemNavHandlers, getBrandTabName } from './itemHandlers';
export { defaultListingsNavHandlers, getRetailOpeationsTab } from './listingHandlers';
export { useBannerLink } from './useBannerLink';
export { useDashboardDeepLinking } from './useDashboardDeepLinking';
export { useDeepLinking } from './useDeepLinking';
export { useHandleDeepLink } from './useHandleDeepLink';
export { useInitialDeepLinking } from './useInitialDeepLinking';
