/*
 * Names the settings tabs and decides which of them a user sees, in the order of
 * SETTINGS_ALL_TABS.
 */
import { platformConfigStore } from '@/platform/config/store';

export const PERSONAL_DATA_KEY = 'pages.settings.tabs.personalData';
export const DOWNLOADS_KEY = 'pages.settings.tabs.downloads';
export const JOB_DATA_KEY = 'pages.settings.tabs.jobData';
export const PASSWORD_KEY = 'pages.settings.tabs.password';

export const SETTINGS_ALL_TABS = [PERSONAL_DATA_KEY, DOWNLOADS_KEY, JOB_DATA_KEY, PASSWORD_KEY] as const;
export type SettingsTab = (typeof SETTINGS_ALL_TABS)[number];

export const rootTestID = 'settings';

export function filterSettingsTabs(isSso: boolean, isPublicDevice: boolean): SettingsTab[] {
  // The Record type demands an entry for each tab, so a new tab without a rule does not compile.
  // An undefined flag leaves its tab shown. The application type is read at each call, not at
  // import.
  const hidden: Record<SettingsTab, boolean | undefined> = {
    [PERSONAL_DATA_KEY]: false,
    [DOWNLOADS_KEY]: isPublicDevice,
    [JOB_DATA_KEY]: platformConfigStore.applicationType.isZaqBrand,
    [PASSWORD_KEY]: isSso,
  };
  return SETTINGS_ALL_TABS.filter((tab) => !hidden[tab]);
}
