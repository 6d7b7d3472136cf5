import { UnbuiltScreen } from '../UnbuiltScreen';

export const RetailOperationsScreen = () => <UnbuiltScreen />;
