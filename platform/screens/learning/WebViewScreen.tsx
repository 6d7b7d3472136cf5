/*
 * Shows UnbuiltScreen, without props, as the screen for the web view.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const WebViewScreen = () => <UnbuiltScreen />;
