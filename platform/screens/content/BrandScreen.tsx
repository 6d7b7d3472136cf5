import { UnbuiltScreen } from '../UnbuiltScreen';

export const BrandScreen = () => <UnbuiltScreen />;
