/*
 * Wraps the plain button and link once, at load, in withButtonAnalyticsContext.
 */
import { withButtonAnalyticsContext } from '@/platform/analytics';
import { Button } from '../elementary/Button';
import { Link } from '../elementary/Link';

export const ButtonAE = withButtonAnalyticsContext(Button);
export const LinkAE = withButtonAnalyticsContext(Link);
