import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Lesson } from '../backend/content/lessons/index.ts';
import { learnerOf, progressOf } from '../backend/content/progress.ts';
import { letter } from '../backend/people/letters.ts';
import { type Backend, startBackend } from '../backend/server.ts';
import { viewed } from './harness.ts';
import { findBundle, Phone } from './phone/phone.ts';

/** A person's way through the app on a phone. Whatever the app logs as an error or throws fails it. */
function phoneJourney(title: string, run: (phone: Phone, backend: Backend) => Promise<void>) {
  test(title, async () => {
    const backend = await startBackend();
    backend.state.settings.offeredMicrolearnings = 0;
    const phone = new Phone(backend);
    try {
      await run(phone, backend);
    } finally {
      await phone.throwAway();
      await backend.close();
    }
  });
}

async function giveLogin(phone: Phone, email: string, isShared = false) {
  await phone.type('login-email-input', email);
  await phone.press('login-continue');
  await phone.type('login-password-password-input', 'Sample-pass1');
  if (isShared) await phone.press('login-password-public_device');
  await phone.press('login-password-continue');
}

async function signIn(phone: Phone) {
  phone.start();
  await giveLogin(phone, 'mia@example.com');
  // The phone has a sensor for fingers, which may open the app from now on.
  await phone.press('auth-error-biometric-toggle-button');
  await phone.see('home-courses-for-you-lessons-item-0');
}

/** Signs out once all is loaded: what the app asks for in the middle of it is refused, which it reports as an error. */
async function signOut(phone: Phone, { control }: Backend) {
  await phone.see('home-tab');
  let asked = 0;
  await phone.until('a quiet app', async () => {
    const last = asked;
    await sleep(500);
    asked = control.requests.length;
    return asked === last;
  });
  await phone.press('more-tab');
  await phone.press('sign-out');
  await phone.press('sign-out-leave-button');
}

test('the compiler of the phone’s engine takes the app, and no gallery for developers is in it', () => {
  assert.equal(readFileSync(findBundle(), 'utf8').includes('function Gallery('), false);
  const folder = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as string];
  execFileSync(`node_modules/hermes-compiler/hermesc/${folder}/hermesc`, ['-O0', '-w', '-emit-binary', '-out=dist/app.hbc', findBundle()]);
});

const productOf = ({ state }: Backend) => state.content.products[0]!;

phoneJourney('a person signs in, learns, looks things up, talks, and leaves the app by the back key', async (phone, backend) => {
  await signIn(phone);
  assert.ok((await phone.state()).isSplashHidden);

  await phone.press('home-courses-for-you-lessons-item-0');
  await phone.press('lesson-path-launch');
  await phone.see('web-view-page');
  // The module may have asked before the app could hear it.
  await phone.sendFromPage('web-view-page', backend.url, { type: 'page/appeared' });
  const isTold = async () =>
    (await phone.commands()).some(({ name, args }) => name === 'injectJavaScript' && /lrsConfig\/provided/.test(String(args)));
  await phone.until('the settings of the module', isTold);
  await phone.sendFromPage('web-view-page', backend.url, { type: 'close_page/bridge' });
  await phone.seeNoMore('web-view-page');

  const comment = 'Who tried this on a Saturday?';
  await phone.press('lesson-path-comments-leave-comment');
  await phone.type('comment-input', comment);
  await phone.press('post-button');
  await phone.see(comment);
  await phone.pressBack();

  for (const tab of ['brands', 'consumers', 'selling-tips']) {
    await phone.press(`${tab}-tab`);
    await phone.see(`${tab}-0`);
    await phone.pressBack();
    await phone.seeNoMore(`${tab}-0`);
  }
  await phone.press('more-tab');
  await phone.press('settings');
  await phone.see('settings-screen');
  await phone.pressBack();
  await phone.seeNoMore('settings-screen');

  await phone.press('home-tab');
  await phone.press('home-screen-top-search-button');
  await phone.press('search-trending-searches-link-0');
  await phone.press('search-screen-card-0');
  await phone.see('spp-top-back-button');

  const product = productOf(backend);
  await phone.openLink(`${backend.url}/products/${product.teaser.id}`);
  await phone.see(product.teaser.name!);

  await phone.until('the end of the app', async () => {
    await phone.pressBack();
    return (await phone.state()).hasLeft === true;
  });
});

phoneJourney('later starts find the session, follow a link, and do without internet', async (phone, backend) => {
  await signIn(phone);
  await phone.end();

  const [product, next] = backend.state.content.products;
  phone.start(`${backend.url}/products/${product!.teaser.id}`);
  await phone.see(product!.teaser.name!);
  await phone.reopen(`${backend.url}/products/${next!.teaser.id}`);
  await phone.see(next!.teaser.name!);
  await phone.end();

  phone.internet.cut();
  phone.start();
  await phone.see('home-courses-for-you-lessons-item-0');
});

phoneJourney('who has opened the link of an old mail opens that of the newer one', async (phone, backend) => {
  const account = backend.control.account('mia@example.com');
  const letters = [new Date('2020-01-01'), new Date()].map((at) => letter(account, 'reset', at));
  backend.state.people.letters.push(...letters);
  const [old, newer] = letters.map(({ link }) => `${backend.url}${link}`);
  phone.start(old);
  await phone.see('auth-error-link-expired-title');
  await phone.seeNoMore('update-password-title');
  await phone.openLink(newer!);
  await phone.see('update-password-title');
  await phone.pressBack();
  await phone.see('login-email-input');
});

phoneJourney('what a person keeps opens without internet after a restart', async (phone, backend) => {
  const guide = backend.state.content.resources.find(({ teaser }) => teaser.name?.includes('Product Guide'))!;
  for (const part of guide.details.resource ?? []) if (part?.document) part.document.url += '?for=shop|1&off=20%';
  await signIn(phone);
  await phone.press('more-tab');
  await phone.press('settings');
  await phone.press('Downloads');
  await phone.press('settings-downloads-switch');
  await phone.pressBack();
  await phone.press('my-library');
  await phone.see('bookmarks-card-3-description-download-status-success');
  const countCopies = async () => JSON.stringify((await phone.state()).stores).split('success').length - 1;
  await phone.until('the last copy', async () => (await countCopies()) >= 5);
  await phone.end();

  phone.internet.cut();
  phone.start(`${backend.url}/resources/${guide.teaser.id}`);
  await phone.see('resource-pdf-page-count');
});

phoneJourney('what is kept is whole, though the line lies and breaks off, and though Android empties the cache', async (phone, backend) => {
  const guide = backend.state.content.resources.find(({ teaser }) => teaser.name?.includes('Product Guide'))!;
  const stores = async () => JSON.stringify((await phone.state()).stores);
  const areKept = async () => (await stores()).split('success').length > 5;
  const lookAgain = async (minutesLater = 1) => {
    await phone.leave();
    await phone.comeBack(minutesLater);
  };
  const page = { kind: 'status', status: 200, body: '<html><body>Your file is being checked</body></html>' } as const;
  backend.control.faults = ['/documents', '/videos', '/products'].map((match) => ({ match, ...page }));
  await signIn(phone);
  await phone.press('more-tab');
  await phone.press('settings');
  await phone.press('Downloads');
  await phone.press('settings-downloads-switch');
  await phone.until('a refusal', async () => (await stores()).includes('error_network'));
  backend.control.faults = [];

  phone.internet.breaksAfter = 140_000;
  await phone.until('the last copy', async () => {
    if (await areKept()) return true;
    await lookAgain();
    await sleep(5000);
    return false;
  });
  phone.internet.breaksAfter = Infinity;

  const link = `${backend.url}/resources/${guide.teaser.id}`;
  phone.emptyCache();
  await lookAgain();
  await phone.openLink(link);
  await phone.see('resource-pdf-page-count');
  assert.ok(await areKept(), 'What such a phone throws away each minute is not fetched each time');
  await lookAgain(90);
  await phone.until('the loss', async () => !(await areKept()));
  await phone.until('the copies to be back', areKept);
  await phone.end();
  // The app's texts were in the cache, too.
  phone.start();
  await phone.see('home-courses-for-you-lessons-item-0');
  await phone.end();
  phone.internet.cut();
  phone.start(link);
  await phone.see('resource-pdf-page-count');
});

phoneJourney('a person who refuses the camera picks a photo of the phone for the profile', async (phone, backend) => {
  await signIn(phone);
  await phone.press('more-tab');
  await phone.press('settings');
  await phone.press('settings-edit');
  await phone.type('settings-personal-data-firstName-input', 'Mia');
  // One press is enough, though the keyboard is up.
  await phone.press('Downloads');
  await phone.see('settings-downloads-switch');
  await phone.press('Personal data');
  await phone.press('Change Photo');
  await phone.refuseRights('denied');
  await phone.press('settings-add-photo-dialog-take-photo-button');
  await phone.press('settings-add-photo-dialog-choose-photo-button');
  await phone.until('the photo', async () => backend.state.people.photos.size === 1);
  await phone.seeNoMore('settings-add-photo-dialog-choose-photo-button');
});

phoneJourney('a photo outlasts the app that the system ended behind the camera', async (phone, backend) => {
  const openPhoto = async () => {
    await phone.press('more-tab');
    await phone.press('settings');
    await phone.press('Change Photo');
  };
  await signIn(phone);
  await openPhoto();
  await phone.takeMemory();
  await phone.press('settings-add-photo-dialog-take-photo-button');
  await phone.until('the camera', async () => (await phone.state()).isPhotoTaken === true);
  await phone.end();
  phone.start();
  await openPhoto();
  await phone.until('the photo', async () => backend.state.people.photos.size === 1);
});

phoneJourney('a learning path ends with its document, and an article with a flick to its end', async (phone, backend) => {
  const { content } = backend.state;
  const path = content.lessons.find(({ teaser }) => teaser.name === 'From Hello to See You Soon')!;
  const article = content.articles[0]!;
  const learner = learnerOf(content, backend.control.account('mia@example.com').user.id);
  for (const unit of path.units.slice(0, -1)) {
    for (const { uuid } of (unit as Partial<Lesson>).modules ?? [unit.teaser]) learner.marks.set(uuid!, { progress: 100, at: new Date() });
  }
  await signIn(phone);
  await phone.openLink(`${backend.url}/lessons/${path.teaser.id}?type=LearningPath`);
  await phone.press(path.units.at(-1)!.teaser.name!);
  await phone.leafThrough('pdf-simple-view-pdf-full-pdf-view');
  await phone.until('the end of the path', async () => progressOf(learner, path).progress === 100);

  await phone.openLink(`${backend.url}/blog/${article.teaser.id}`);
  await phone.until('the view of the article', async () => {
    await phone.flick('article-details-screen');
    return viewed(backend).includes(article.teaser.uuid!);
  });
});

phoneJourney('who pockets the phone finds the event open and the downloads done', async (phone, backend) => {
  const { teaser } = backend.state.content.events.find((event) => event.teaser.name === 'Ask the Artist: Red, Live')!;
  phone.internet.isValidated = false;
  await signIn(phone);
  await phone.openLink(`${backend.url}/events/${teaser.id}`);
  await phone.see('event-details-card-exclude-button');
  await phone.leave();
  await phone.comeBack(20);
  await phone.see('event-details-card-join-link-button');

  const asked = () => backend.control.operations('ProductDetails').length;
  backend.control.faults = [{ match: 'ProductDetails', kind: 'delay', milliseconds: 60_000, times: 1 }];
  await phone.openLink(`${backend.url}/products/${productOf(backend).teaser.id}`);
  await phone.until('the question for the product', async () => asked() > 0);
  await phone.leave();
  await phone.comeBack(1);
  await phone.see(productOf(backend).teaser.name!);
  await phone.until('the second question', async () => asked() > 1);
  await phone.pressBack();
  await phone.pressBack();

  await phone.press('more-tab');
  await phone.press('settings');
  await phone.press('Downloads');
  await phone.press('settings-downloads-switch');
  await phone.pressBack();
  backend.control.faults = [{ match: '/documents', kind: 'delay', milliseconds: 60_000 }];
  await phone.until('a document on its way', async () => backend.control.requests.some(({ path }) => path.startsWith('/documents')));
  await phone.leave();
  const stores = async () => JSON.stringify((await phone.state()).stores);
  await phone.until('its loss', async () => (await stores()).includes('error_network'));
  backend.control.faults = [];
  await phone.comeBack(20);
  await phone.until('the last copy', async () => (await stores()).split('success').length > 5);
});

phoneJourney('on a phone that three people share, fingers open only the account whose owner chose that', async (phone, backend) => {
  await signIn(phone);
  await phone.liftFinger();
  await signOut(phone, backend);
  await giveLogin(phone, 'june@example.com', true);
  await signOut(phone, backend);
  await giveLogin(phone, 'minseo@example.com');
  await phone.press('auth-error-secondary-button');
  await signOut(phone, backend);
  await phone.see('login-continue');
  await phone.putFinger();
  await phone.end();

  phone.start();
  await giveLogin(phone, 'mia@example.com');
  await phone.press('auth-error-biometric-toggle-button');
  await signOut(phone, backend);
  const logins = () =>
    backend.control.operations('Login').map(({ variables }) => (variables!.credentials as { username: string }).username);
  await phone.until('the login by fingerprint', async () => logins().length > 4);
  await phone.see('home-courses-for-you-lessons-item-0');
  assert.deepEqual(
    logins(),
    ['mia', 'june', 'minseo', 'mia', 'mia'].map((name) => `${name}@example.com`),
  );
});
