import { UnbuiltScreen } from '../UnbuiltScreen';

export const OfflineVideoPlayerScreen = () => <UnbuiltScreen />;
