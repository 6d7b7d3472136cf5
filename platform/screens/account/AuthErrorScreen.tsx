import { UnbuiltScreen } from '../UnbuiltScreen';

export const AuthErrorScreen = () => <UnbuiltScreen />;
