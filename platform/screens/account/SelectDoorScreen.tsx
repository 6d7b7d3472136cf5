import { UnbuiltScreen } from '../UnbuiltScreen';

export const SelectDoorScreen = () => <UnbuiltScreen />;
