import { UnbuiltScreen } from '../UnbuiltScreen';

export const MoreScreen = () => <UnbuiltScreen />;
