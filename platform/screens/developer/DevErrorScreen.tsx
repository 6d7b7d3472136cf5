import { UnbuiltScreen } from '../UnbuiltScreen';

export const DevErrorScreen = () => <UnbuiltScreen />;
