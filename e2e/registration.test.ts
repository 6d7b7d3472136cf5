import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { doors } from '../backend/content/locations.ts';
import { samplePassword } from '../backend/people/accounts.ts';
import { letter } from '../backend/people/letters.ts';
import { findConnection, finishModule, journey, type Journey, loseConnection, seeWholeHome, until } from './harness.ts';
import { patience } from './patience.ts';

const PASSWORD = 'Lovely-day7';

const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });
const message = (page: Page, text: string | RegExp) => page.getByText(text).first().waitFor();

/** This build lets nobody register but for its developers' switch. */
async function openRegistration({ page, open }: Journey, email: string) {
  await open();
  await field(page, 'Email or employee ID').waitFor();
  await page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        indexedDB.open('device').onsuccess = ({ target }) => {
          const database = (target as IDBOpenDBRequest).result;
          const write = database.transaction('persistent', 'readwrite');
          write.objectStore('persistent').put('true', 'DEV_SETTINGS_REGISTRATION_ENABLED');
          write.oncomplete = () => resolve(database.close());
        };
      }),
  );
  await field(page, 'Email or employee ID').fill(email);
  await page.keyboard.press('Enter');
  await field(page, 'Registration code').waitFor();
}

async function fillFirstPage(page: Page, firstName: string) {
  await field(page, 'Password').fill(PASSWORD);
  await field(page, 'Repeat password').fill(PASSWORD);
  await field(page, 'First name').fill(firstName);
  await field(page, 'Last name').fill('Marsh');
  await page.getByTestId('registration-checkbox-termsAndPrivacy').click();
}

async function choose(page: Page, testID: string, option: string) {
  await page.getByTestId(testID).click();
  await page.getByRole('dialog').getByText(option, { exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
}

const submit = (page: Page, form: string) => page.getByTestId(`${form}-submit`).click();

const letterTo = ({ backend }: Journey, email: string) => backend.state.people.letters.findLast(({ to }) => to === email)!;

/** The backend does what it is asked, but nobody hears of it. */
const loseAnswer = (page: Page, operation: string) =>
  page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes(`"${operation}"`)) return route.continue();
    await route.fetch();
    await route.abort();
  });

async function signIn(page: Page, email: string, password: string, label = 'Password') {
  await field(page, 'Email or employee ID').fill(email);
  await page.keyboard.press('Enter');
  await field(page, label).fill(password);
  await page.keyboard.press('Enter');
}

journey('a registration code leads from the first page to the first lesson', async (journey) => {
  const { page, backend, open } = journey;
  await openRegistration(journey, 'zoe@example.com');
  await submit(page, 'registration');
  await message(page, 'This field is required');

  await field(page, 'Registration code').fill('999999');
  await message(page, 'The code you entered is invalid. Try again.');
  await fillFirstPage(page, 'Zoe');
  // Whoever is faster than the answer about the code still gets on with one press.
  backend.control.faults = [{ match: 'RegistrationCodeRole', kind: 'delay', milliseconds: 1000 }];
  await field(page, 'Registration code').fill(' 246810 ');
  await submit(page, 'registration');

  await message(page, 'Marlowe & Finch London');
  backend.control.faults = [{ match: 'register', kind: 'status', status: 500 }];
  await submit(page, 'select-door');
  await message(page, 'Something went wrong. Try again later.');
  backend.control.faults = [];
  // The account is made, but nobody hears of it.
  await loseAnswer(page, 'register');
  await page.getByTestId('select-door-submit').dblclick();
  await page.getByText('Resend Email').waitFor();
  await page.unrouteAll();
  assert.equal(backend.control.operations('register').length, 2);
  const { data } = backend.control.operations('register').at(-1)!.variables as { data: Record<string, unknown> };
  assert.deepEqual([data.mail, data.role, data.phone, data.code], ['zoe@example.com', 'beauty_advisor', '', '246810']);

  const { link } = letterTo(journey, 'zoe@example.com');
  await open(link);
  await signIn(page, 'zoe@example.com', PASSWORD);
  await seeWholeHome(page);
  // The used link is over, whatever the address bar said.
  await page.reload();
  await seeWholeHome(page);
  await page.getByTestId('home-courses-for-you-lessons-item-0').click();
  await page.getByTestId('lesson-path-launch').waitFor();
});

journey('who has no mail address registers by employee id, takes a course to its end and finds it counted', async (journey) => {
  const { page, backend, open, look } = journey;
  const course = backend.state.content.lessons
    .filter(({ modules, units, prerequisites }) => modules.length > 0 && units.length + prerequisites.length === 0)
    .toSorted((one, other) => one.modules.length - other.modules.length)[0]!;
  await open();
  await signIn(page, 'NOOR12', samplePassword, 'Corporate password');
  // Where the backend says nothing about the code, it is asked again with the form, and decides the role then.
  backend.control.faults = [{ match: 'RegistrationCodeRole', kind: 'status', status: 503, times: 1 }];
  await field(page, 'Registration code').fill('246810');
  await until(() => backend.control.faults.length === 0);
  await submit(page, 'registration');
  // Only the consent is missing.
  await until(() => page.getByTestId('registration-checkbox-termsAndPrivacy').evaluate((box) => box === document.activeElement));
  await page.keyboard.press('Space');
  await submit(page, 'registration');
  await submit(page, 'select-door');
  await signIn(page, 'NOOR12', samplePassword, 'Corporate password');
  await seeWholeHome(page);

  await open(`/lessons/${course.teaser.id}?type=Course`);
  for (let left = course.modules.length; left > 0; left -= 1) {
    await page.getByTestId('lesson-path-launch').click();
    await finishModule(page);
  }
  await page.waitForFunction(() => document.querySelector('[data-testid="lesson-path-progress"]')?.getAttribute('aria-valuenow') === '100');
  await look('course of somebody without an address');
  const launched = [...backend.state.people.statements.values()].filter(({ statement }) => JSON.stringify(statement).includes('/launched'));
  const { uuid } = backend.control.account('NOOR12').user;
  assert.deepEqual(
    launched.map(({ statement }) => (statement as { actor?: unknown }).actor),
    [{ account: { homePage: backend.url, name: uuid } }],
  );
});

journey('without a code, everything is chosen by hand and somebody has to agree', async (journey) => {
  const { page, backend, open } = journey;
  await openRegistration(journey, 'ari@example.com');
  await fillFirstPage(page, 'Ari');
  await choose(page, 'registration-field-role', 'Store/Counter manager');
  await page.getByTestId('registration-phoneNumber-input').click();
  await page.getByRole('dialog').getByText('(GB) +44').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await page.getByTestId('registration-phoneNumber-input').fill('123');
  await message(page, 'The phone you entered is invalid. Try again.');
  await page.getByTestId('registration-phoneNumber-input').fill('07400 123456');
  await submit(page, 'registration');

  await submit(page, 'select-door');
  await message(page, 'This field is required');
  await choose(page, 'select-door-countries-field-country', 'United States');
  await choose(page, 'select-door-states-field-state', 'Texas');
  await choose(page, 'select-door-cities-field-city', 'Austin');
  await choose(page, 'select-door-doors-field-door', 'Petal Street Austin');
  await message(page, 'Petal Street');
  await submit(page, 'select-door');
  await page.getByText('Resend Email').waitFor();
  const { user } = backend.control.account('ari@example.com');
  assert.deepEqual([user.phone, user.retailer?.name, user.door?.name], ['+447400123456', 'Petal Street', 'Petal Street Austin']);

  await open(letterTo(journey, 'ari@example.com').link);
  await message(page, /reviewing your registration/);
});

journey('a connection lost on the way to the second page costs nothing, and what was put right is no longer wrong', async (journey) => {
  const { page, look } = journey;
  await openRegistration(journey, 'noa@example.com');
  await submit(page, 'registration');
  await message(page, 'This field is required');
  await page.getByTestId('registration-lang').click();
  await page.getByRole('radio', { name: '한국어' }).click();
  await page.getByTestId('registration-tab-selector-confirm-button').click();
  await message(page, '필수 항목이에요');
  await page.getByText('This field is required').first().waitFor({ state: 'detached' });
  await page.getByTestId('registration-lang').click();
  await page.getByRole('radio', { name: 'English' }).click();
  await page.getByTestId('registration-tab-selector-confirm-button').click();

  await field(page, 'Registration code').fill('135790');
  await message(page, 'Store/Counter manager');
  await fillFirstPage(page, 'Noa');
  await loseConnection(page);
  await submit(page, 'registration');
  await page.getByTestId('select-door-load-failure').waitFor();
  await look('select door without connection');
  await findConnection(page);
  await message(page, 'The Powder Room');

  const country = page.getByTestId('select-door-countries-field-country');
  await country.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await country.locator('..').getByText('This field is required').waitFor();
  await choose(page, 'select-door-countries-field-country', 'Ireland');
  await country.getByText('Ireland').waitFor();
  await page.getByText('This field is required').waitFor({ state: 'detached' });
  await look('select door country');
});

journey('the link of a mail sets a new password once, and ends the session of somebody else', async (journey) => {
  const { page, backend, open, signIn: signInAs } = journey;
  await open();
  await field(page, 'Email or employee ID').fill('june@example.com');
  await page.keyboard.press('Enter');
  await page.getByText('Forgot password').click();
  await page.getByText('Resend Email').waitFor();
  await until(() => letterTo(journey, 'june@example.com') !== undefined);
  const { link } = letterTo(journey, 'june@example.com');
  await signInAs('mia@example.com');

  await open(link.replace('hash=', 'hash=0'));
  await message(page, 'Broken Link');
  await open(link);
  await field(page, 'New Password').waitFor();
  await submit(page, 'update-password');
  await message(page, 'Please repeat your new password');
  await field(page, 'New Password').fill(PASSWORD);
  await field(page, 'Re-type New Password').fill(PASSWORD);
  await page.getByRole('checkbox', { name: "I'm using a public device" }).click();
  await loseConnection(page);
  await submit(page, 'update-password');
  // The page's own line says the same while the form still tries.
  await page.getByTestId('update-password-error').getByText('No Internet Connection').waitFor();
  await findConnection(page);
  backend.control.requests = [];
  await submit(page, 'update-password');
  await page.getByTestId('home-tab').waitFor();
  assert.ok(!JSON.stringify(backend.control.requests).includes('mia@'));
  await open();
  await field(page, 'Email or employee ID').waitFor();

  await open(link);
  await message(page, 'Used Link');

  Object.assign(letterTo(journey, 'june@example.com'), { isUsed: false, timestamp: 1 });
  await open(link.replace(/timestamp=\d+/, 'timestamp=1'));
  await message(page, /expired/i);

  assert.equal(backend.control.account('june@example.com').password, PASSWORD);
});

journey('a new password whose answer is lost leads to the login', async ({ page, backend, open }) => {
  const reset = letter(backend.control.account('june@example.com'), 'reset');
  backend.state.people.letters.push(reset);
  await open(reset.link);
  await field(page, 'New Password').click();
  await page.goBack();
  await field(page, 'Email or employee ID').waitFor();
  // Whoever has left the form doesn't find it again.
  await page.reload();
  await field(page, 'Email or employee ID').waitFor();
  await open(reset.link);
  await field(page, 'New Password').fill(PASSWORD);
  await field(page, 'Re-type New Password').fill(PASSWORD);
  await loseAnswer(page, 'ResetUserPassword');
  backend.control.faults = [{ match: 'ResetUserPassword', kind: 'delay', milliseconds: 3000, times: 1 }];
  await submit(page, 'update-password');
  // Nobody leaves while it saves.
  await page.goBack();
  await message(page, 'Something went wrong. Try again later.');
  await page.unrouteAll();
  await submit(page, 'update-password');
  await signIn(page, 'june@example.com', PASSWORD);
  await page.getByTestId('home-tab').waitFor();

  await open(reset.link);
  await message(page, 'Used Link');
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByTestId('home-tab').waitFor();
});

journey('who confirms an address is not led into the last session, which an old mail leaves alone', async (journey) => {
  const { page, backend, open, signIn: signInAs } = journey;
  const login = field(page, 'Email or employee ID');
  const account = backend.control.account('june@example.com');
  const fresh = letter(account, 'confirmation');
  const used = { ...letter(account, 'confirmation'), isUsed: true };
  backend.state.people.letters.push(fresh, used);
  for (const isRefused of [false, true]) {
    await signInAs('mia@example.com');
    backend.control.faults = isRefused ? [{ match: 'Logout', kind: 'status', status: 401 }] : [];
    await open(fresh.link);
    await login.waitFor();
    await open();
    await login.waitFor();
  }
  await signInAs('mia@example.com');
  await open(used.link);
  await page.getByTestId('home-tab').waitFor();
});

journey('among a thousand shops, the choice opens at once, and letters reach the last', async (journey) => {
  const { page } = journey;
  const [example] = doors.filter(({ city }) => city.name === 'York');
  const many = Array.from({ length: 1000 }, (_, index) => ({ ...example!, id: String(50_001 + index), name: `Shop ${index + 1}` }));
  doors.push(...many);
  await openRegistration(journey, 'kim@example.com');
  await fillFirstPage(page, 'Kim');
  await choose(page, 'registration-field-role', 'Beauty advisor');
  await submit(page, 'registration');
  await choose(page, 'select-door-countries-field-country', 'United Kingdom');
  await choose(page, 'select-door-cities-field-city', 'York');

  const start = Date.now();
  await page.getByTestId('select-door-doors-field-door').click();
  const panel = page.getByRole('dialog');
  await panel.getByText('Shop 1', { exact: true }).waitFor();
  assert.ok(Date.now() - start < patience(2000), `The shops opened after ${Date.now() - start} ms`);
  // Letters lead to the end, for which a finger would need minutes. The shops come page by page, and a pause begins a new word.
  const last = panel.getByText('Shop 1000', { exact: true });
  await until(async () => {
    await page.keyboard.type('1000');
    await page.waitForTimeout(1100);
    return last.isVisible();
  });
  await last.click();
  await panel.getByRole('button', { name: 'Confirm' }).click();
  await page.getByTestId('select-door-doors-field-door').getByText('Shop 1000').waitFor();
});
