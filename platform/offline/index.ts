export * from './createOfflineStub';
export * from './OfflineContext';
export * from './useOfflineContent';
