import { json, type Route } from '../routes.ts';

/** The self-service pages of the identity provider, each with the page that follows when it is done. */
const pages: Record<string, { title: string; text: string; next?: string }> = {
  'unlock-account': { title: 'Unlock your account', text: 'We will open your account again.', next: 'account-unlocked' },
  'account-unlocked': { title: 'Your account is open', text: 'You can go back to the app.' },
  'reset-password': { title: 'Reset your password', text: 'We will send you a new one.', next: 'password-reset' },
  'password-reset': { title: 'Look into your mailbox', text: 'Your new password is on its way.' },
};

export const identityRoutes: Route[] = [
  {
    method: 'GET',
    path: '/config/providers',
    handle: ({ state: { address } }) =>
      json({
        MFA_UNLOCK_ACCOUNT_URL: `${address}/identity/unlock-account`,
        MFA_UNLOCK_ACCOUNT_SUCCESS_URL: `${address}/identity/account-unlocked`,
        MFA_RESET_PASSWORD_URL: `${address}/identity/reset-password`,
        MFA_RESET_PASSWORD_SUCCESS_URL: `${address}/identity/password-reset`,
      }),
  },
  {
    method: 'GET',
    path: '/identity/:page',
    handle: ({ params }) => {
      const page = Object.hasOwn(pages, params.page!) ? pages[params.page!] : undefined;
      if (!page) return new Response('Not found', { status: 404 });
      const { title, text, next } = page;
      const form = next ? `<form action="/identity/${next}"><button>Go on</button></form>` : '';
      const head = `<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><link rel="stylesheet" href="/pages/page.css">`;
      return new Response(`<!doctype html><html lang="en">${head}<main><h1>${title}</h1><p>${text}</p>${form}</main></html>`, {
        headers: { 'content-type': 'text/html; charset=utf-8' },
      });
    },
  },
];
