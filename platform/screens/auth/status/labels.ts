/*
 * Maps the kinds of auth status to their message keys, test id and text width, so that
 * AccountStatus can look its wording up instead of branching on it. BiometricToggle has no row,
 * since BiometricOffer builds its own texts. The keys also serve as a run-time check, because
 * AuthErrorScreen renders AccountStatus only for a type found in this record.
 */
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/config/types/constants/values';
import { AuthErrorType } from '@/platform/constants/screens';

type Labels = {
  /** Name of the kind in test ids */
  id: string;
  title: MessageKey;
  description: MessageKey;
  /** Description for people known by their employee id */
  employeeIdDescription?: MessageKey;
  /**
   * Left out where the page has no main button: CheckEmail, TryLater, ThankYou and UpdatePassword.
   * Apart from AccountIsBlocked, a row with this key gets a button that leads to the login page,
   * whatever its label says.
   */
  button?: MessageKey;
  /** Width of the description */
  width: number;
};

/**
 * This title comes from the brand's constants, while the other rows name fixed keys.
 */
const { title: thankYouTitle } = platformConfigStore.platformConstants['auth-error']['thank-you-type'];

/**
 * `Record` over `Exclude` makes the compiler demand a row for each further kind, so a new one
 * without texts does not compile unless it is excluded here as well.
 */
export const LABEL_KEYS: Record<Exclude<AuthErrorType, typeof AuthErrorType.BiometricToggle>, Labels> = {
  [AuthErrorType.AccountIsBlocked]: {
    id: 'blocked',
    title: 'pages.login.blocked.title',
    description: 'pages.login.blocked.message',
    button: 'pages.login.blocked.support',
    width: 474,
  },
  [AuthErrorType.CheckEmail]: {
    id: 'check-email',
    title: 'pages.notifications.awaitingEmail.title',
    description: 'pages.notifications.awaitingEmail.subtitle',
    width: 426,
  },
  [AuthErrorType.TryLater]: {
    id: 'try-later',
    title: 'pages.notifications.awaitingConfirmation.title',
    description: 'pages.notifications.awaitingConfirmation.subtitle',
    employeeIdDescription: 'pages.notifications.awaitingConfirmation.withId.subtitle',
    width: 426,
  },
  [AuthErrorType.ThankYou]: {
    id: 'thank-you',
    title: thankYouTitle,
    description: 'pages.notifications.approveAccount.subtitle',
    employeeIdDescription: 'pages.notifications.approveAccount.withId.subtitle',
    width: 474,
  },
  [AuthErrorType.UpdatePassword]: {
    id: 'update-password',
    title: 'pages.restorePassword.title',
    description: 'pages.notifications.updatePassword.subtitle',
    width: 370,
  },
  [AuthErrorType.BrokenLink]: {
    id: 'broken-link',
    title: 'pages.notifications.brokenLink.title',
    description: 'pages.notifications.brokenLink.subtitle',
    button: 'actions.login',
    width: 398,
  },
  [AuthErrorType.UsedLink]: {
    id: 'used-link',
    title: 'pages.notifications.usedLink.title',
    description: 'pages.notifications.usedLink.subtitle',
    button: 'actions.login',
    width: 304,
  },
  [AuthErrorType.LinkExpired]: {
    id: 'link-expired',
    title: 'pages.notifications.expiredLink.title',
    description: 'pages.notifications.expiredLink.subtitle',
    button: 'pages.notifications.brokenLink.createButton',
    width: 328,
  },
  [AuthErrorType.LinkActivated]: {
    id: 'activated',
    title: 'pages.notifications.activatedLink.title',
    description: 'pages.notifications.activatedLink.subtitle',
    button: 'actions.login',
    width: 328,
  },
};

/**
 * None of these is a dead end: the three link kinds have a button to the login page, and
 * BiometricToggle is left by turning the feature on or skipping it. LinkActivated has such a
 * button and keeps the back button too.
 */
export const TYPES_WITHOUT_BACK_BUTTON: readonly AuthErrorType[] = [
  AuthErrorType.LinkExpired,
  AuthErrorType.UsedLink,
  AuthErrorType.BrokenLink,
  AuthErrorType.BiometricToggle,
];
