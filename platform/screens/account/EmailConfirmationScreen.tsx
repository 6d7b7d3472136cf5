import { UnbuiltScreen } from '../UnbuiltScreen';

export const EmailConfirmationScreen = () => <UnbuiltScreen />;
