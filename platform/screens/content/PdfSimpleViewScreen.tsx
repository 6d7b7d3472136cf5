import { UnbuiltScreen } from '../UnbuiltScreen';

export const PdfSimpleViewScreen = () => <UnbuiltScreen />;
