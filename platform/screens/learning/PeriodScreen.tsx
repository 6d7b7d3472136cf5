/*
 * Shows UnbuiltScreen, without props, as the screen for a period.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const PeriodScreen = () => <UnbuiltScreen />;
