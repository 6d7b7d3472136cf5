import { UnbuiltScreen } from '../UnbuiltScreen';

export const EditProfileScreen = () => <UnbuiltScreen />;
