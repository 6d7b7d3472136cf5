export * from './useLazyResourcesFacets';
export * from './useResources';
