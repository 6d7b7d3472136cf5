import { useState } from 'react';
import { platformConfigStore } from '@/platform/config/store';
import { openLink } from '@/platform/links/openLink';
import type { BrandSettings } from '@/platform/storage/types';
import { fetchBrandSettings } from './brandSettings';
import { useSessionRecord } from './sessionRecord';

const defaultSettings: BrandSettings = { supportEmails: [], registrationForbidden: [], requireRegistrationCode: false };

export const useBrandSettings = (): BrandSettings =>
  useSessionRecord('brandSettings', fetchBrandSettings, platformConfigStore.applicationType.isMonobrand) ?? defaultSettings;

/** The help button: one address opens a letter, several open a dialog to choose from. */
export function useSupportLinks() {
  const { supportEmails } = useBrandSettings();
  const [isHelpDialogVisible, setHelpDialogVisible] = useState(false);

  const onPressHelp = () => {
    const [first, second] = supportEmails;
    if (second) setHelpDialogVisible(true);
    else if (first) void openLink(first.link.includes('mailto:') ? first.link : `mailto:${first.link}`);
  };
  return {
    supportEmails,
    hideHelpButton: supportEmails.length === 0,
    isHelpDialogVisible,
    onPressHelp,
    onCloseHelpDialog: () => setHelpDialogVisible(false),
  };
}
