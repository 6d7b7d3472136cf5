import { UnbuiltScreen } from '../UnbuiltScreen';

export const RegistrationScreen = () => <UnbuiltScreen />;
