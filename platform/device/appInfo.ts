import { applicationId, applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { DeviceType, deviceName, deviceType, modelName, osName, osVersion } from 'expo-device';
import Constants from 'expo-constants';

const { expoConfig } = Constants;

/**
 * The app and what it runs on. A browser knows no installed app, so there the build speaks for itself.
 * The device is looked at when it is asked for, since no start needs that.
 */
export const appInfo = {
  applicationName: applicationName ?? expoConfig?.name ?? '',
  bundleId: applicationId ?? (expoConfig?.extra?.bundleId as string),
  version: nativeApplicationVersion ?? expoConfig?.version ?? '',
  buildNumber: nativeBuildVersion ?? String(expoConfig?.extra?.buildNumber),
  get systemName() {
    return osName ?? '';
  },
  get systemVersion() {
    return osVersion ?? '';
  },
  get deviceName() {
    return deviceName ?? modelName ?? '';
  },
  get deviceType() {
    return DeviceType[deviceType ?? DeviceType.UNKNOWN].toLowerCase();
  },
};
