export { withError } from '@/platform/components/errors';
export { DismissKeyboardHOC } from './DismissKeyboardHOC';
export { withAuth } from './withAuth';
export { withCustomLanding } from './withCustomLanding';
export { withNotifications } from './withNotifications';
export { withOrientationUnlock } from './withOrientationUnlock';
export { withProgressSync } from './withProgressSync';
export { withSafeArea } from './withSafeArea';
