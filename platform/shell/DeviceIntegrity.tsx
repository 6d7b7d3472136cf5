import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { isDeviceCompromised } from '@/platform/device/integrity';
import { getSetting } from '@/platform/device/settings';
import { hideSplashScreen } from '@/platform/device/splashScreen';

// Developers' emulators count as broken.
const isCompromised = getSetting('ENVIRONMENT') !== 'dev' && isDeviceCompromised();

/** On a phone whose own protection is broken, the app shows nothing and touches no data. */
export function DeviceIntegrity({ children }: { children: ReactNode }) {
  useEffect(() => {
    if (isCompromised) void hideSplashScreen();
  }, []);
  return isCompromised ? <View /> : children;
}
