import { UnbuiltScreen } from '../UnbuiltScreen';

export const SearchScreen = () => <UnbuiltScreen />;
