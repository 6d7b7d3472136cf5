import { createContext, use } from 'react';
import { createOfflineStub, type OfflineOperations } from './createOfflineStub';

export const OfflineContext = createContext<{ offlineManager: OfflineOperations }>({ offlineManager: createOfflineStub() });

export const useOfflineContext = () => use(OfflineContext);
