import { applicationId, applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { DeviceType, deviceName, deviceType, modelName, osName, osVersion } from 'expo-device';
import Constants from 'expo-constants';

const { expoConfig } = Constants;

const deviceTypes: Partial<Record<DeviceType, string>> = {
  [DeviceType.PHONE]: 'phone',
  [DeviceType.TABLET]: 'tablet',
  [DeviceType.DESKTOP]: 'desktop',
  [DeviceType.TV]: 'tv',
};

/** The app and what it runs on. A browser knows no installed app, so there the build speaks for itself. */
export const appInfo = {
  applicationName: applicationName ?? expoConfig?.name ?? '',
  bundleId: applicationId ?? (expoConfig?.extra?.bundleId as string),
  version: nativeApplicationVersion ?? expoConfig?.version ?? '',
  buildNumber: nativeBuildVersion ?? String(expoConfig?.extra?.buildNumber),
  systemName: osName ?? '',
  systemVersion: osVersion ?? '',
  deviceName: deviceName ?? modelName ?? '',
  deviceType: deviceTypes[deviceType ?? DeviceType.UNKNOWN] ?? 'unknown',
};
