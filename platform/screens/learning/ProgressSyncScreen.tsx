/*
 * Shows UnbuiltScreen, without props, as the screen for progress sync.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const ProgressSyncScreen = () => <UnbuiltScreen />;
