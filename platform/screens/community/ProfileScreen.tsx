import { UnbuiltScreen } from '../UnbuiltScreen';

export const ProfileScreen = () => <UnbuiltScreen />;
