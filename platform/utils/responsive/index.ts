export * from './OrientationContext';
export * from './screenConstants';
export * from './screenSized';
export * from './useListingConfigs';
export * from './useOrientationUnlock';
export * from './useScreenOriented';
export * from './useSourceSelector';
