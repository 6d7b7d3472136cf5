import { UnbuiltScreen } from '../UnbuiltScreen';

export const ArticleDetailsScreen = () => <UnbuiltScreen />;
