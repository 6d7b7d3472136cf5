import { UnbuiltScreen } from '../UnbuiltScreen';

export const ResourceDetailsScreen = () => <UnbuiltScreen />;
