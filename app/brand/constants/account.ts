/*
 * Sets how login, registration, help and the personal settings look and behave in this build.
 * Labels and titles are keys of translations, not finished texts, and the test beside these
 * constants checks that they exist. satisfies checks the object against its type but keeps the
 * exact literal values for those who read it.
 */
import { Language } from '@/platform/api/generated/schema';
import type { AccountConstants } from '@/platform/config/types/constants/account';
import { UserRole } from '@/platform/constants/roles';
import { colors } from '@/app/brand/colors';

/**
 * Colours come in two forms that can't be swapped: noPhotoTextColor takes the name of a colour,
 * separatorColor the value out of colors. The brand dropdown is limited to the four roles listed,
 * so a new role has to be added by hand.
 */
export const account = {
  login: {
    'login-form': { secondaryIconName: 'FullLogo' },
    showUnlockAccount: false,
    hideHelpButton: false,
    showForgotPassword: true,
    showHeaderContainer: false,
    loginButtonLabel: 'actions.login',
  },
  'login-password': { checkTcPp: false },
  'update-password': { repeatPasswordLabel: 'pages.restorePassword.field.repeatPassword' },
  registration: {
    header: { titlePublic: 'pages.registration.title.userPublic' },
    role: { placeholder: 'pages.registration.field.role' },
    showPhone: true,
    eDemoId: 'hidden',
  },
  'dropdown-brand': {
    allowedUserRolesIds: [UserRole.BeautyAdvisor, UserRole.SpecialtyMultiStaff, UserRole.StoreCounterManager, UserRole.TravelRetailAdvisor],
  },
  'auth-error': { 'thank-you-type': { title: 'pages.notifications.approveAccount.title' }, buttonType: 'secondary' },
  biometric: { appNameKey: 'mobile.appName' },
  'progress-sync': { showTitleLogo: false },
  help: { hideHelp: false },
  language: { supportedLangs: [Language.En, Language.Ko, Language.Ja, Language.ZhHans, Language.Es, Language.EsLa] },
  settings: {
    'personal-tab': {
      showPhotoTitle: true,
      phoneLabel: 'forms.user.field.phone.label',
      noPhotoTextColor: 'primaryWhite',
      separatorColor: colors.secondary2,
    },
  },
} satisfies AccountConstants;
