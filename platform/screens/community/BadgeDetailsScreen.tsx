import { UnbuiltScreen } from '../UnbuiltScreen';

export const BadgeDetailsScreen = () => <UnbuiltScreen />;
