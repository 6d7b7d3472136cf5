/*
 * Renders `UnbuiltScreen` alone, with no props and no home sections.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const HomeScreen = () => <UnbuiltScreen />;
