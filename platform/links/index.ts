export { getFacetsInputSearchParams } from './facets';
export { defaultItemNavHandlers, getBrandTabName } from './itemHandlers';
export { defaultListingsNavHandlers, getRetailOpeationsTab } from './listingHandlers';
