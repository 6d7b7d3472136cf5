/*
 * Shows UnbuiltScreen, without props, as the screen for event details.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const EventDetailsScreen = () => <UnbuiltScreen />;
