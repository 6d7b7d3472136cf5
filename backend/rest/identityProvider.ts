/*
 * Tells the app where people unlock an account or reset a password, and serves those pages too.
 * The addresses in the first answer lead to the route that `partnerRoute` makes, so the last part
 * of each must be a key of `pages`, as must each `next`.
 */
import { json, type Route } from '../routes.ts';
import { type PartnerPage, partnerRoute } from './partners.ts';

/** The self-service pages of the identity provider */
const pages: Record<string, PartnerPage> = {
  'unlock-account': { title: 'Unlock your account', text: 'We will open your account again.', next: 'account-unlocked' },
  'account-unlocked': { title: 'Your account is open', text: 'You can go back to the app.' },
  'reset-password': { title: 'Reset your password', text: 'We will send you a new one.', next: 'password-reset' },
  'password-reset': { title: 'Look into your mailbox', text: 'Your new password is on its way.' },
};

export const identityRoutes: Route[] = [
  {
    method: 'GET',
    path: '/config/providers',
    // Read with each request, because the server sets its address only once it listens, after this
    // list was made.
    handle: ({ state: { address } }) =>
      json({
        MFA_UNLOCK_ACCOUNT_URL: `${address}/identity/unlock-account`,
        MFA_UNLOCK_ACCOUNT_SUCCESS_URL: `${address}/identity/account-unlocked`,
        MFA_RESET_PASSWORD_URL: `${address}/identity/reset-password`,
        MFA_RESET_PASSWORD_SUCCESS_URL: `${address}/identity/password-reset`,
      }),
  },
  partnerRoute('identity', pages),
];
