import './app/runtime';
import './app/configure';
import { AppRegistry, Platform } from 'react-native';
import { getSetting } from '@/platform/device/settings';

const showsGallery = Platform.OS === 'web' && location.pathname === '/gallery' && getSetting('ENVIRONMENT') === 'dev';

/** The generated Android project asks for the app under this name. */
const ROOT = 'main';

// The root component, and with it every navigator and screen, is evaluated only when the platform first asks for it:
// many of those modules copy the configuration while they load.
AppRegistry.registerComponent(ROOT, () =>
  showsGallery
    ? (require('./app/screens') as typeof import('@/app/screens')).screen('Gallery')()
    : (require('./app/Application') as typeof import('@/app/Application')).Application,
);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(ROOT, { initialProps: {}, rootTag: document.getElementById('root') as never });
}
