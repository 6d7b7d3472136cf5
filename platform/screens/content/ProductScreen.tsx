import { UnbuiltScreen } from '../UnbuiltScreen';

export const ProductScreen = () => <UnbuiltScreen />;
