import { UnbuiltScreen } from '../UnbuiltScreen';

export const MyLibraryScreen = () => <UnbuiltScreen />;
