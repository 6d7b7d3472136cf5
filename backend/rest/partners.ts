import type { Route } from '../routes.ts';

/** `field` is what the page asks for, `next` the page that follows when it is done. */
export type PartnerPage = { title: string; text: string; field?: string; next?: string };

/** The pages of a company that the app sends people to. Nothing that they enter arrives anywhere. */
export const partnerRoute = (folder: string, pages: Record<string, PartnerPage>): Route => ({
  method: 'GET',
  path: `/${folder}/:page`,
  handle: ({ params }) => {
    const page = Object.hasOwn(pages, params.page!) ? pages[params.page!] : undefined;
    if (!page) return new Response('Not found', { status: 404 });
    const { title, text, field, next } = page;
    const input = field ? `<p><label>${field}<br><textarea rows="4" required></textarea></label></p>` : '';
    const form = next ? `<form action="/${folder}/${next}">${input}<button>Go on</button></form>` : '';
    const head = `<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><link rel="stylesheet" href="/pages/page.css">`;
    return new Response(`<!doctype html><html lang="en">${head}<main><h1>${title}</h1><p>${text}</p>${form}</main></html>`, {
      headers: { 'content-type': 'text/html; charset=utf-8' },
    });
  },
});

/** Where events take place, and where their guests say where to send a gift */
export const eventPartnerRoutes: Route[] = [
  partnerRoute('meetings', {
    live: { title: 'Your event', text: 'The host will let you in. You can close this page and go back to the app.' },
    recording: { title: 'The recording', text: 'Here you would see what you have missed.' },
  }),
  partnerRoute('gifts', {
    address: { title: 'A gift for you', text: 'Where may we send it?', field: 'Your address', next: 'thanks' },
    thanks: { title: 'Thank you!', text: 'Your gift is on its way. You can go back to the app.' },
  }),
];
