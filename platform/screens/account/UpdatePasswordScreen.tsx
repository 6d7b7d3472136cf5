import { UnbuiltScreen } from '../UnbuiltScreen';

export const UpdatePasswordScreen = () => <UnbuiltScreen />;
