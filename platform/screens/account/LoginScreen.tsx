import { UnbuiltScreen } from '../UnbuiltScreen';

export const LoginScreen = () => <UnbuiltScreen />;
