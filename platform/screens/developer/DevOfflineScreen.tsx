import { UnbuiltScreen } from '../UnbuiltScreen';

export const DevOfflineScreen = () => <UnbuiltScreen />;
