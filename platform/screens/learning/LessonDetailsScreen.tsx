/*
 * Shows UnbuiltScreen, without props, as the screen for lesson details.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const LessonDetailsScreen = () => <UnbuiltScreen />;
