import { withBackButtonAnalyticsContext } from '@/platform/analytics';
import { BackButton } from './BackButton';

/** A back button whose presses are reported */
export const BackButtonAE = withBackButtonAnalyticsContext(BackButton);
