import { platformConfigStore } from '@/platform/config/store';
import { appInfo } from '@/platform/device/appInfo';

const getMajorVersion = (version: string): string => version.split('.').slice(0, 2).join('.');

/** The features that this version of the app announces */
export const appNewFeatures = (): string[] =>
  platformConfigStore.platformConstants?.['new-features']?.[getMajorVersion(appInfo.version)] ?? [];
