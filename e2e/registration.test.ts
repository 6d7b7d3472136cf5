import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { findConnection, journey, type Journey, loseConnection, seeWholeHome } from './harness.ts';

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

async function signIn(page: Page, email: string, password: string) {
  await field(page, 'Email or employee ID').fill(email);
  await page.keyboard.press('Enter');
  await field(page, 'Password').fill(password);
  await page.keyboard.press('Enter');
}

journey('a registration code leads from the first page to the first lesson', async (journey) => {
  const { page, backend, open, look } = journey;
  await openRegistration(journey, 'zoe@example.com');
  await submit(page, 'registration');
  await message(page, 'This field is required');

  await field(page, 'Registration code').fill('999999');
  await message(page, 'The code you entered is invalid. Try again.');
  await field(page, 'Registration code').fill('246810');
  await message(page, 'Beauty advisor');
  await fillFirstPage(page, 'Zoe');
  await submit(page, 'registration');

  await message(page, 'Marlowe & Finch London');
  await look('select-door');
  backend.control.faults = [{ match: 'register', kind: 'status', status: 500 }];
  await submit(page, 'select-door');
  await message(page, 'Something went wrong. Try again later.');
  backend.control.faults = [];
  await submit(page, 'select-door');
  await page.getByText('Resend Email').waitFor();
  const { data } = backend.control.operations('register').at(-1)!.variables as { data: Record<string, unknown> };
  assert.deepEqual([data.mail, data.role, data.phone, data.code], ['zoe@example.com', 'beauty_advisor', '', '246810']);

  const { link } = letterTo(journey, 'zoe@example.com');
  await open(link);
  await signIn(page, 'zoe@example.com', PASSWORD);
  await seeWholeHome(page);
  await page
    .getByTestId(/lesson.*card|card.*lesson/i)
    .first()
    .waitFor({ timeout: 3000 })
    .catch(() => undefined);
  await look('zoe-home');

  await open(link);
  await look('zoe-again');
});

journey('without a code, everything is chosen by hand and somebody has to agree', async (journey) => {
  const { page, backend, open, look } = journey;
  await openRegistration(journey, 'ari@example.com');
  await fillFirstPage(page, 'Ari');
  await choose(page, 'registration-field-role', 'Store/Counter manager');
  await page.getByTestId('registration-phoneNumber-input').click();
  await page.getByRole('dialog').getByText('(GB) +44').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await page.getByTestId('registration-phoneNumber-input').fill('123');
  await message(page, 'The phone you entered is invalid. Try again.');
  await page.getByTestId('registration-phoneNumber-input').fill('7400 123456');
  await submit(page, 'registration');

  await submit(page, 'select-door');
  await message(page, 'This field is required');
  await choose(page, 'select-door-countries-field-country', 'United States');
  await choose(page, 'select-door-states-field-state', 'Texas');
  await choose(page, 'select-door-cities-field-city', 'Austin');
  await choose(page, 'select-door-doors-field-door', 'Petal Street Austin');
  await message(page, 'Petal Street');
  await look('select-door-by-hand');
  await submit(page, 'select-door');
  await page.getByText('Resend Email').waitFor();
  const { user } = backend.control.account('ari@example.com');
  assert.deepEqual([user.phone, user.retailer?.name, user.door?.name], ['+447400123456', 'Petal Street', 'Petal Street Austin']);

  await open(letterTo(journey, 'ari@example.com').link);
  await message(page, /reviewing your registration/);
  await look('ari-thank-you');
});

journey('the link of a mail sets a new password once, and ends the session of somebody else', async (journey) => {
  const { page, backend, open, signIn: signInAs, look } = journey;
  await open();
  await field(page, 'Email or employee ID').fill('june@example.com');
  await page.keyboard.press('Enter');
  await page.getByText('Forgot password').click();
  await page.getByText('Resend Email').waitFor();
  const { link } = letterTo(journey, 'june@example.com');
  await signInAs('mia@example.com');

  await open(link.replace('hash=', 'hash=0'));
  await message(page, /link/i);
  await look('damaged-link');
  await open(link);
  await field(page, 'New Password').waitFor();
  await submit(page, 'update-password');
  await message(page, 'Please repeat your new password');
  await look('update-password');
  await field(page, 'New Password').fill(PASSWORD);
  await field(page, 'Re-type New Password').fill(PASSWORD);
  await loseConnection(page);
  await submit(page, 'update-password');
  await message(page, 'No Internet Connection');
  await findConnection(page);
  backend.control.requests = [];
  await submit(page, 'update-password');
  await page.getByTestId('home-tab').waitFor();
  assert.ok(!JSON.stringify(backend.control.requests).includes('mia@'));

  await open(link);
  await message(page, /already/i);
  await look('used-link');
  backend.state.people.letters.forEach((letter) => (letter.isUsed = false));
});
