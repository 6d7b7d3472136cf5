/*
 * Shows UnbuiltScreen, without props, as the screen for the events list.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const EventsListScreen = () => <UnbuiltScreen />;
