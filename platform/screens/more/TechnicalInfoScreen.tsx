/*
 * Renders the shared UnbuiltScreen and hands it no route parameters.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const TechnicalInfoScreen = () => <UnbuiltScreen />;
