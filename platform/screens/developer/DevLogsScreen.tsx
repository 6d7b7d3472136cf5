import { UnbuiltScreen } from '../UnbuiltScreen';

export const DevLogsScreen = () => <UnbuiltScreen />;
