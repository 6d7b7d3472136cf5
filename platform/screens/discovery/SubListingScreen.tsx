import { UnbuiltScreen } from '../UnbuiltScreen';

export const SubListingScreen = () => <UnbuiltScreen />;
