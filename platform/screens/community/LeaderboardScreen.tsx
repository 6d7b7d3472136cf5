import { UnbuiltScreen } from '../UnbuiltScreen';

export const LeaderboardScreen = () => <UnbuiltScreen />;
