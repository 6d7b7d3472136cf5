import { UnbuiltScreen } from '../UnbuiltScreen';

export const SettingsScreen = () => <UnbuiltScreen />;
