/*
 * Renders only the shared UnbuiltScreen, without props or data.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const NotificationCenterScreen = () => <UnbuiltScreen />;
