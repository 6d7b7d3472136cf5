import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { scrollToEnd } from './hands.ts';
import {
  findConnection,
  goBack,
  haveFingerprint,
  isStored,
  journey,
  loseConnection,
  readOn,
  refusedLogout,
  seeCacheStored,
  seeRoute,
  seeWholeHome,
  until,
  viewed,
} from './harness.ts';
import { patience } from './patience.ts';

const emailField = (page: Page) => page.getByLabel('Email or employee ID');
const home = (page: Page, name: string) => page.getByRole('heading', { name: new RegExp(`, ${name}!`) }).waitFor();

async function signIn(page: Page, email: string, isShared = false) {
  await emailField(page).fill(email);
  await emailField(page).press('Enter');
  const password = page.getByLabel('Password', { exact: true });
  await password.fill('Sample-pass1');
  if (isShared) await page.getByRole('checkbox', { name: "I'm using a public device" }).click();
  await password.press('Enter');
}

async function signOut(page: Page) {
  await page.getByTestId('more-tab').click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
}

journey('all tabs follow a logout and a login', async ({ page, open }) => {
  await open();
  await signIn(page, 'mia@example.com');
  await home(page, 'Mia');
  const other = await page.context().newPage();
  await other.goto(new URL('/events', page.url()).href);
  await seeRoute(other, 'Events');

  await signOut(page);
  await Promise.all([emailField(page).waitFor(), emailField(other).waitFor()]);
  await signIn(page, 'june@example.com');
  await Promise.all([home(page, 'June'), home(other, 'June')]);
});

journey('a tab that missed the change neither becomes the next user nor harms their session', async ({ page, backend, open }) => {
  await open();
  await signIn(page, 'mia@example.com');
  await home(page, 'Mia');
  const forgotten = await page.context().newPage();
  await forgotten.addInitScript(() => delete (window as Partial<typeof window>).BroadcastChannel);
  await forgotten.goto(new URL('/no/such/page', page.url()).href);
  await forgotten.getByTestId('more-tab').waitFor();
  await signOut(page);
  await emailField(page).waitFor();
  await signIn(page, 'june@example.com');
  await home(page, 'June');

  // A press sends the old token, whose refusal asks for a new one.
  backend.control.requests = [];
  await forgotten.getByTestId('more-tab').click();
  await forgotten.getByTestId('home-tab').click();
  await home(forgotten, 'June');
  assert.equal(new URL(forgotten.url()).pathname, '/');
  const senders = backend.control.requests.map(({ headers }) => [headers.email, headers.authorization]);
  const ofJune = new Set(senders.filter(([email]) => email === 'june@example.com').map(([, authorization]) => authorization));
  assert.ok(ofJune.size > 0);
  assert.ok(senders.every(([email, authorization]) => email !== 'mia@example.com' || !ofJune.has(authorization)));

  await seeCacheStored(page);
  await loseConnection(page);
  await open();
  await home(page, 'June');
});

journey(
  'signing out takes no longer than people wait, and is never believed done when it is not',
  async ({ page, backend, open, look }) => {
    await open();
    await signIn(page, 'mia@example.com');
    await home(page, 'Mia');
    backend.control.faults = [refusedLogout];
    const answer = page.waitForEvent('dialog');
    await signOut(page);
    assert.match((await answer).message(), /still signed in/);
    await (await answer).accept();
    await page.getByRole('dialog').waitFor({ state: 'detached' });

    backend.control.faults = [{ match: 'Logout', kind: 'delay', milliseconds: 20_000 }];
    await signOut(page);
    await page.getByTestId('sign-out-loading-spinner').waitFor();
    await look('signing out');
    await emailField(page).waitFor({ timeout: patience(8000) });
  },
);

journey('the address of the login is a bookmark of the app, and signs nobody out', async ({ page, open }) => {
  await open('/login');
  await signIn(page, 'mia@example.com');
  await home(page, 'Mia');
  await open('/login');
  await home(page, 'Mia');
});

journey('the login goes on by itself when the internet comes late', async ({ page, open, signIn }) => {
  await signIn();
  await seeCacheStored(page);
  await page.clock.setSystemTime(Date.now() + 2 * 60 * 60_000);
  await loseConnection(page);
  await open();
  await emailField(page).waitFor();
  await findConnection(page);
  await home(page, 'Mia');
});

journey('a silent backend keeps nobody from a home that is on the device', async ({ page, open, signIn }) => {
  await signIn();
  await seeWholeHome(page);
  await seeCacheStored(page);
  await page.route(/graphql|\/auth\//, () => undefined);
  await open();
  await home(page, 'Mia');
  await page.getByTestId('home-screen-loading-overlay-spinner').waitFor({ state: 'detached' });
});

journey('whoever closes the app while it signs out is signed out, and what they learned is sent later', async ({ page, backend, open }) => {
  const [article] = backend.state.content.articles;
  await open(`/blog/${article!.teaser.id}`);
  await signIn(page, 'mia@example.com');
  backend.control.faults = ['/lrs', 'Logout'].map((match) => ({ match, kind: 'delay', milliseconds: 20_000 }));
  await readOn(page, page.getByTestId('article-details-footnotes'));
  await scrollToEnd(page);
  await until(() => isStored(page, 'unsent-progress'));
  await goBack(page);
  const other = await page.context().newPage();
  await other.goto(backend.url);
  await home(other, 'Mia');
  await signOut(page);
  await until(async () => !(await isStored(page, 'tokens')));
  await page.close();
  await emailField(other).waitFor();
  await other.reload();
  await emailField(other).waitFor();

  backend.control.faults = [];
  await signIn(other, 'mia@example.com');
  await until(() => viewed(backend).includes(article!.teaser.uuid!));
});

journey('on a full device, too, whoever signs out is out, and the next person can work', async ({ page, open }) => {
  await open();
  await signIn(page, 'mia@example.com');
  await home(page, 'Mia');
  await seeCacheStored(page);
  const fillDevice = () => {
    IDBObjectStore.prototype.put = function () {
      this.transaction.abort();
      return {} as IDBRequest<IDBValidKey>;
    };
  };
  await page.evaluate(fillDevice);
  await page.addInitScript(fillDevice);
  await signOut(page);
  await emailField(page).waitFor();
  await loseConnection(page);
  await open();
  await emailField(page).waitFor();

  await findConnection(page);
  await signIn(page, 'june@example.com');
  await home(page, 'June');
  await open();
  await emailField(page).waitFor();
});

async function chooseKorean(page: Page, place: string) {
  await page.getByTestId(`${place}-lang`).click();
  await page.getByRole('radio', { name: '한국어' }).click();
  await page.getByTestId(`${place}-tab-selector-confirm-button`).click();
}

journey(
  'a language chosen before the first login shows that it is on its way or refused, and stays',
  async ({ page, backend, open, look }) => {
    await open();
    backend.control.faults = [{ match: '/translations/ko', kind: 'status', status: 500, times: 1 }];
    await chooseKorean(page, 'login');
    await look('language refused');
    await page
      .getByRole('dialog', { name: /couldn’t change the language/ })
      .getByRole('button', { name: 'Close' })
      .click();

    backend.control.faults = [{ match: '/translations/ko', kind: 'delay', milliseconds: 1000 }];
    await chooseKorean(page, 'login');
    await page.getByTestId('login-lang-loading-spinner').waitFor();
    await look('language loads');
    const korean = page.getByTestId('login-lang').getByText('한국어');
    for (let restart = 0; restart < 2; restart++) {
      await korean.waitFor();
      await open();
    }
    await korean.waitFor();
  },
);

journey('a language chosen between the login and home stays', async ({ page, open }) => {
  await haveFingerprint(page);
  await open();
  await signIn(page, 'mia@example.com');
  await chooseKorean(page, 'auth-error-language-help');
  await page.getByTestId('auth-error-language-help-lang').getByText('한국어').waitFor();
  await page.getByTestId('auth-error-secondary-button').click();
  const korean = page.getByTestId('home-tab').getByText('홈');
  await korean.waitFor();
  await open();
  await korean.waitFor();
});

journey('who opens the app without internet finds help once it is back', async ({ page, open }) => {
  await open();
  const help = page.getByTestId('login-help');
  await help.waitFor();
  await loseConnection(page);
  await page.reload();
  await page.getByTestId('login-lang').waitFor();
  assert.equal(await help.count(), 0);
  await findConnection(page);
  await help.waitFor();
});

journey('a shared device forgets its user, but not in the middle of a module', async ({ page, backend, open }) => {
  const { id } = backend.state.content.lessons.find(({ teaser }) => teaser.name === 'Finding the Right Red')!.teaser;
  await page.clock.install();
  await open(`/lessons/red-${id}?type=Course`);
  await signIn(page, 'mia@example.com', true);
  await page.getByTestId('lesson-path-launch').click();
  const next = page.frameLocator('iframe').getByRole('button', { name: 'Next' });
  await next.waitFor();
  // Browsers list addresses.
  assert.equal(new URL(page.url()).pathname, '/');
  await page.clock.runFor('10:00');
  await next.click();
  await page.clock.runFor('00:03');
  await page.clock.runFor('10:00');
  assert.ok(await next.isVisible());
  await page.getByTestId('web-view-close').click();
  // The hurried clock has ended what asks for the internet before it was answered.
  await Promise.all([page.waitForResponse(/generate_204/), findConnection(page)]);
  await page.clock.fastForward('16:00');
  await emailField(page).waitFor();
  assert.equal(new URL(page.url()).pathname, '/');
  await until(() => backend.control.operations('Logout').length === 1);
});

journey('after a renewal, a page is asked for once more and not twice', async ({ page, backend, signIn }) => {
  await signIn();
  await seeWholeHome(page);
  backend.control.requests = [];
  backend.control.faults = [{ match: 'LessonDetails', kind: 'status', status: 401, times: 1 }];
  await page.getByTestId('home-courses-for-you-lessons-item-0').click();
  await page.getByTestId('lesson-path-launch').waitFor();
  assert.equal(backend.control.operations('LessonDetails').length, 2);
});
