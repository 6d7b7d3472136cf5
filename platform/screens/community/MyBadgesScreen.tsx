import { UnbuiltScreen } from '../UnbuiltScreen';

export const MyBadgesScreen = () => <UnbuiltScreen />;
