import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { findConnection, goBack, haveFingerprint, journey, type Journey, loseConnection, routeOf, seeRoute, until } from './harness.ts';

const PASSWORD = 'Sample-pass1';

const emailField = (page: Page) => page.getByLabel('Email or employee ID');
const passwordField = (page: Page) => page.getByLabel('Password', { exact: true });
const message = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
const dashboard = (page: Page) => page.getByTestId('more-tab').waitFor();
const refreshes = ({ backend }: Journey) => backend.control.requests.filter(({ path }) => path === '/auth/refresh-token');

async function giveEmail(page: Page, email: string) {
  await emailField(page).fill(email);
  await emailField(page).press('Enter');
}

async function signIn(page: Page, email: string, { isShared = false } = {}) {
  await giveEmail(page, email);
  await passwordField(page).fill(PASSWORD);
  const shared = page.getByRole('checkbox', { name: "I'm using a public device" });
  if (isShared) await shared.press('Space');
  await (isShared ? shared : passwordField(page)).press('Enter');
}

async function signOut(page: Page) {
  await page.getByTestId('more-tab').click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
}

journey('a session outlasts restarts, online and offline, until its token is too old', async (journey) => {
  const { page, backend, open } = journey;
  await open();
  await signIn(page, 'mia@example.com');
  await dashboard(page);

  await open();
  await dashboard(page);
  assert.equal(refreshes(journey).length, 1);

  backend.control.faults = [{ match: '/auth/refresh-token', kind: 'status', status: 500 }];
  await open();
  await dashboard(page);
  backend.control.faults = [];

  const asked = await loseConnection(page);
  await open();
  await dashboard(page);
  await page.clock.install({ time: Date.now() + 2 * 3600_000 });
  await open();
  await emailField(page).waitFor();
  assert.ok(!asked.includes('/auth/refresh-token'));

  // The token is old, but nobody refused it. The open page must not notice: what it would renew is lost with it.
  await page.unrouteAll();
  await open();
  await dashboard(page);

  backend.state.people.sessions.closeAll(backend.control.account('mia@example.com').user.id);
  backend.control.faults = [{ match: 'HeroImages', kind: 'status', status: 401 }];
  await emailField(page).waitFor();
});

journey('whoever signs in next meets nothing of the last user, not even after a logout offline', async ({ page, backend, open }) => {
  await page.clock.install();
  await open();
  await signIn(page, 'mia@example.com');
  await dashboard(page);
  await loseConnection(page);
  await signOut(page);
  await emailField(page).waitFor();
  await findConnection(page);

  backend.control.requests = [];
  await signIn(page, 'june@example.com', { isShared: true });
  await dashboard(page);
  await page.waitForTimeout(500);
  const headers = backend.control.requests.flatMap(({ headers }) => headers.email ?? []);
  assert.deepEqual([...new Set(headers)], ['june@example.com']);
  assert.ok(!JSON.stringify(backend.control.requests).includes('mia@'));

  // Whoever walks away from a shared device is signed out.
  await page.clock.fastForward('16:00');
  await emailField(page).waitFor();
});

journey('nobody goes back from a login under way, whose answer could meet the next user', async ({ page, backend, open }) => {
  await open();
  backend.control.faults = [{ match: 'Login', kind: 'delay', milliseconds: 2000 }];
  const asked = page.waitForRequest((request) => Boolean(request.postData()?.includes('"Login"')));
  await signIn(page, 'mia@example.com');
  await asked;
  await page.goBack();
  await page.waitForTimeout(500);
  assert.equal(await routeOf(page), 'LoginPassword');
  await dashboard(page);
});

journey('what a renewal brings after the logout signs nobody in again', async (journey) => {
  const { page, backend, open } = journey;
  await open();
  await signIn(page, 'mia@example.com');
  backend.control.faults = [
    { match: 'UserBookmarks', kind: 'status', status: 401 },
    { match: '/auth/refresh-token', kind: 'delay', milliseconds: 3000 },
  ];
  await dashboard(page);
  await page.waitForRequest(/refresh-token/);
  const answered = page.waitForResponse(/refresh-token/);
  await signOut(page);
  await emailField(page).waitFor();
  await answered;
  backend.control.faults = [];
  const { length } = refreshes(journey);
  await open();
  await emailField(page).waitFor();
  assert.equal(refreshes(journey).length, length);
});

journey('two tabs that renew their tokens at once both stay signed in', async ({ page, backend, open }) => {
  backend.state.settings.tokenLifetime = 120;
  await open();
  await signIn(page, 'mia@example.com');
  await dashboard(page);
  const other = await page.context().newPage();
  await other.goto(page.url());
  await dashboard(other);
  backend.control.faults = [{ match: '/auth/refresh-token', kind: 'delay', milliseconds: 1000 }];
  await Promise.all([page.reload(), other.reload()]);
  await Promise.all([dashboard(page), dashboard(other)]);
});

journey('on a shared device a lesson remembers nobody, and a survey is said to', async ({ page, open, look }) => {
  await open();
  const visits: (string | null)[] = [];
  for (const email of ['mia@example.com', 'june@example.com']) {
    await signIn(page, email, { isShared: true });
    await page.getByTestId('home-courses-for-you-lessons-item-0-poster-image').click();
    await page.getByTestId('lesson-path-launch').click();
    const lesson = page.frameLocator('iframe').getByRole('button').first();
    visits.push(
      await lesson.evaluate(() => {
        const known = localStorage.getItem('isKnown') ?? document.cookie;
        localStorage.setItem('isKnown', 'yes');
        document.cookie = 'isKnown=yes';
        return known;
      }),
    );
    await page.getByTestId('web-view-close').click();
    await goBack(page);
    await signOut(page);
  }
  assert.deepEqual(visits, ['', '']);

  await signIn(page, 'mia@example.com', { isShared: true });
  await page.getByTestId('more-tab').click();
  await page.getByTestId('surveys').click();
  await page.getByTestId('surveys-0-open').click();
  await page.getByText('This browser keeps what you do').waitFor();
  await look('survey on a shared device');
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Open', exact: true }).click();
  await (await opened).getByRole('radio').first().waitFor();
  await seeRoute(page, 'Surveys');
});

journey('each trouble with a login is called by its name', async ({ page, backend, open }) => {
  await open();
  await giveEmail(page, 'elsewhere@example.com');
  await message(page, 'No access to the platform');
  backend.control.faults = [{ match: '/brand-theme-settings', kind: 'status', status: 500 }];
  await giveEmail(page, 'mia@example.com');
  await passwordField(page).fill('wrong');
  await passwordField(page).press('Enter');
  await message(page, 'The password you entered is incorrect. Try again.');
  await page.waitForFunction(() => document.activeElement?.matches('[type=password]'));
  backend.control.faults = [{ match: 'GetUserInfo', kind: 'status', status: 500 }];
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await message(page, 'Something went wrong. Try again later.');
  await loseConnection(page);
  await passwordField(page).press('Enter');
  // A line at the edge of the screen says the same before the login has failed.
  await page.getByTestId('login-password-password-error').getByText('No Internet Connection').waitFor();
  await findConnection(page);
  backend.control.faults = [];

  backend.control.faults = [{ match: 'ResendUserPasswordResetEmail', kind: 'status', status: 500 }];
  await page.getByText('Forgot password').click();
  await message(page, 'Something went wrong. Try again later.');
  backend.control.faults = [];
  await page.getByText('Resend Email').click();
  await message(page, /We.ve sent you an email/);

  await goBack(page);
  await giveEmail(page, 'blocked@example.com');
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await message(page, 'Your account is blocked');
});

journey('a fingerprint signs in, and no secret leaves its place', async ({ page, backend, open }) => {
  const log: string[] = [];
  page.on('console', (entry) => log.push(entry.text()));
  await haveFingerprint(page);
  await open();
  await signIn(page, 'MIA001');
  await page.getByRole('button', { name: 'Turn on Fingerprint' }).click();
  await dashboard(page);
  await signOut(page);
  await dashboard(page);

  const kept = await page.evaluate(async () => {
    const databases = await indexedDB.databases();
    const tables = await Promise.all(databases.map(async ({ name }) => readAll(await opened(indexedDB.open(name!)))));
    return JSON.stringify([tables, { ...localStorage }, { ...sessionStorage }, history.state, location.href]);

    function opened<Result>(request: IDBRequest<Result>) {
      return new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    }
    function readAll(database: IDBDatabase) {
      const names = [...database.objectStoreNames];
      return Promise.all(names.map((name) => opened(database.transaction(name).objectStore(name).getAll())));
    }
  });
  const tokens = backend.control.requests.flatMap(({ headers }) => headers.authorization?.split(' ')[1] ?? []);
  assert.ok(log.length > 0 && tokens.length > 0);
  for (const secret of [PASSWORD, ...tokens]) assert.ok(!(kept + log.join()).includes(secret));
});

journey('a fingerprint signs in with the password that was changed in the settings', async ({ page, backend, open }) => {
  await haveFingerprint(page);
  await open();
  await signIn(page, 'mia@example.com');
  await page.getByRole('button', { name: 'Turn on Fingerprint' }).click();
  await page.getByTestId('more-tab').click();
  await page.getByTestId('settings').click();
  await page.getByRole('tab', { name: 'Password' }).click();
  await page.getByTestId('settings-edit').click();
  const fill = (name: string, text: string) => page.getByTestId(`settings-password-${name}-input`).fill(text);
  await fill('oldPassword', PASSWORD);
  await fill('newPassword', 'Lovely-day7');
  await fill('repeatPassword', 'Lovely-day7');
  await page.getByTestId('settings-password-save').click();
  await page.getByTestId('settings-edit').waitFor();
  await goBack(page);
  await signOut(page);
  const logins = () => backend.control.operations('Login').map(({ variables }) => variables!.credentials);
  await until(() => logins().length > 1);
  assert.deepEqual(logins().at(-1), { username: 'mia@example.com', password: 'Lovely-day7' });
  await dashboard(page);

  for (const status of ['Blocked', 'Rejected'] as const) {
    backend.control.changeUser('mia@example.com', { status });
    await open();
    await message(page, 'This account is blocked');
  }
});
