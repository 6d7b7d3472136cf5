/*
 * Shows UnbuiltScreen, without props, as the screen for microlearning.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const MicrolearningScreen = () => <UnbuiltScreen />;
