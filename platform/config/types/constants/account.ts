/*
 * Describes how a build sets up its account screens: which parts they show, which texts and icons
 * they use, and which roles and languages they offer. Texts are given as message keys, so the
 * wording itself stays in the translations.
 */
import type { Language, PageType } from '@/platform/api/generated/schema';
import type { ColorName } from '@/platform/config/types/palette';
import type { UserRole } from '@/platform/constants/roles';
import type { ButtonType, ColorValue, HeaderThemeType, IconName, MessageKey } from './values';

/** Sign-in, registration, language and settings */
export type AccountConstants = {
  login: {
    'login-form': { primaryIconName?: IconName; secondaryIconName?: IconName };
    showUnlockAccount: boolean;
    hideHelpButton: boolean;
    showForgotPassword: boolean;
    showHeaderContainer: boolean;
    loginButtonLabel?: MessageKey;
  };
  /** Whether a password login first checks that the terms are accepted */
  'login-password': { checkTcPp: boolean };
  'update-password': { repeatPasswordLabel: MessageKey };
  registration: {
    header: { titlePublic: MessageKey };
    /**
     * A role field needs a placeholder, but beautyAdvisorTranslation may be undefined and its
     * reader has to allow for that.
     */
    role: { placeholder: MessageKey; beautyAdvisorTranslation?: MessageKey };
    showPhone: boolean;
    /**
     * Three states rather than a boolean, so test for the exact string: 'hidden' is truthy too.
     */
    eDemoId: 'hidden' | 'optional' | 'shown';
  };
  /** Roles that registration offers */
  'dropdown-brand': { allowedUserRolesIds: UserRole[] };
  'auth-error': { 'thank-you-type': { title: MessageKey }; buttonType: ButtonType; heroImagePageType?: PageType };
  biometric: { appNameKey: MessageKey };
  'progress-sync'?: { showTitleLogo?: boolean };
  help: { hideHelp: boolean };
  language: { supportedLangs: Language[]; headerType?: HeaderThemeType };
  settings: {
    'personal-tab': { showPhotoTitle: boolean; phoneLabel: MessageKey; noPhotoTextColor: ColorName; separatorColor: ColorValue };
  };
};
