import { UnbuiltScreen } from '../UnbuiltScreen';

export const MyBadgesScreenFlat = () => <UnbuiltScreen />;
