import { UnbuiltScreen } from '../UnbuiltScreen';

export const ListingScreen = () => <UnbuiltScreen />;
