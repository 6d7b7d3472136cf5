import { UnbuiltScreen } from '../UnbuiltScreen';

export const VideoPlayerScreen = () => <UnbuiltScreen />;
