import { UnbuiltScreen } from '../UnbuiltScreen';

export const AllRanksScreen = () => <UnbuiltScreen />;
