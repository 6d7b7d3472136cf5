import { UnbuiltScreen } from '../UnbuiltScreen';

export const LoginPasswordScreen = () => <UnbuiltScreen />;
