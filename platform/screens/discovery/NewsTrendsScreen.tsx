import { UnbuiltScreen } from '../UnbuiltScreen';

export const NewsTrendsScreen = () => <UnbuiltScreen />;
