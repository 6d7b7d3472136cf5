import { UnbuiltScreen } from '../UnbuiltScreen';

export const LandingScreen = () => <UnbuiltScreen />;
