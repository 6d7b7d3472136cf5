import { UnbuiltScreen } from '../UnbuiltScreen';

export const SearchResultsScreen = () => <UnbuiltScreen />;
