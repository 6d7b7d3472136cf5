import { UnbuiltScreen } from '../UnbuiltScreen';

export const MyCertificatesScreen = () => <UnbuiltScreen />;
