import { UnbuiltScreen } from '../UnbuiltScreen';

export const DevSettingsScreen = () => <UnbuiltScreen />;
