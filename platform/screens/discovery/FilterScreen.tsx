import { UnbuiltScreen } from '../UnbuiltScreen';

export const FilterScreen = () => <UnbuiltScreen />;
