import './app/runtime';
import './app/configure';
import { AppRegistry, Platform } from 'react-native';
import { appNameConfig } from './app/brand/name';
import { lockToPortrait } from '@/platform/device/orientation';
import { getSetting } from '@/platform/device/settings';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

if (!IS_TABLET_SCREEN) void lockToPortrait();

const showsGallery = Platform.OS === 'web' && location.pathname === '/gallery' && getSetting('ENVIRONMENT') === 'dev';

// The root component, and with it every navigator and screen, is evaluated only when the platform first asks for it:
// many of those modules copy the configuration while they load.
AppRegistry.registerComponent(appNameConfig.name, () =>
  showsGallery
    ? (require('./app/screens') as typeof import('@/app/screens')).screen('Gallery')()
    : (require('./app/Application') as typeof import('@/app/Application')).Application,
);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(appNameConfig.name, { initialProps: {}, rootTag: document.getElementById('root') as never });
}
