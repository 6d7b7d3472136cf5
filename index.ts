import './app/runtime';
import './app/configure';
import { AppRegistry, Platform } from 'react-native';
import { appNameConfig } from './app/brand/name';
import { getSetting } from '@/platform/device/settings';

const showsGallery = Platform.OS === 'web' && location.pathname === '/gallery' && getSetting('ENVIRONMENT') === 'dev';

/** The Android project starts the app under this name: see app.config.ts. */
const { name: root } = appNameConfig;

// The root component, and with it every navigator and screen, is evaluated only when the platform first asks for it:
// many of those modules copy the configuration while they load.
AppRegistry.registerComponent(root, () =>
  showsGallery
    ? (require('./app/screens') as typeof import('@/app/screens')).screen('Gallery')()
    : (require('./app/Application') as typeof import('@/app/Application')).Application,
);

if (Platform.OS === 'web') {
  const run = () => AppRegistry.runApplication(root, { initialProps: {}, rootTag: document.getElementById('root') as never });
  // In a lesson's frame, the app around it follows the link once the page is there: a renewal cut off by that would end the session.
  if (window.frameElement) window.addEventListener('load', () => setTimeout(run, 1000));
  else run();
}
