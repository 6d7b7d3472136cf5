/*
 * Renders the shared UnbuiltScreen without props or state of its own.
 */
import { UnbuiltScreen } from '../UnbuiltScreen';

export const SurveysScreen = () => <UnbuiltScreen />;
