import assert from 'node:assert/strict';
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { slide } from './hands.ts';
import { findConnection, journey, loseConnection, until } from './harness.ts';

const portrait = fileURLToPath(new URL('../backend/files/badges/first-steps.jpg', import.meta.url));

const message = (page: Page, text: string | RegExp) => page.getByText(text).first().waitFor();
const input = (page: Page, name: string) => page.getByTestId(`settings-${name}-input`);
const save = (page: Page, tab: string) => page.getByTestId(`settings-${tab}-save`).click();
const seeView = (page: Page) => page.getByTestId('settings-edit').waitFor();

async function openSettings(page: Page) {
  await page.getByTestId('more-tab').click();
  await page.getByText('Settings', { exact: true }).click();
  await seeView(page);
}

const edit = (page: Page) => page.getByTestId('settings-edit').click();

journey(
  'a changed profile is found again after a restart, and neither a new photo nor a pull costs edits',
  async ({ page, backend, open, signIn }) => {
    await signIn();
    await openSettings(page);
    await edit(page);
    await input(page, 'personal-data-firstName').fill('Amelia');
    await slide(page, { x: 195, y: 200 }, 0, 400);
    await page.getByLabel('Change Photo').click();
    const choosing = page.waitForEvent('filechooser');
    await page.getByTestId('settings-add-photo-dialog-choose-photo-button').click();
    await (await choosing).setFiles(portrait);
    await page.waitForResponse(/user-photo/);

    await input(page, 'personal-data-phoneNumber').fill('7400 123456');
    await page.getByTestId('settings-personal-data-notification-switch').click();
    await save(page, 'personal-data');
    await seeView(page);
    await open();
    await openSettings(page);
    await message(page, 'Amelia');
    await message(page, '+44 7400 123456');
    const { user } = backend.control.account('mia@example.com');
    assert.deepEqual([user.firstName, user.notification, user.retailer?.name], ['Amelia', false, 'Marlowe & Finch']);
  },
);

journey('a new name leaves alone what the backend cannot load of the profile', async ({ page, backend, signIn }) => {
  const { user } = backend.control.account('mia@example.com');
  const others = () => {
    const places = [...(user.location ?? []), user.city, user.retailer, user.door, ...(user.brand ?? [])];
    return [user.phone, user.notification, ...places.map((place) => place?.name)];
  };
  const before = others();
  const gaps = ['location', 'city', 'door', 'brand', 'phone', 'notification'].map((name) => `currentUser.${name}`);
  backend.control.faults = [
    ...gaps.flatMap((path) => ['CurrentUser', 'MoreData'].map((match) => ({ match, kind: 'gap', path }) as const)),
    // The form does without the list of calling codes.
    { match: 'Countries', kind: 'graphqlError', code: '500' },
  ];
  await signIn();
  await openSettings(page);
  await edit(page);
  await input(page, 'personal-data-firstName').fill('Amelia');
  await save(page, 'personal-data');
  await seeView(page);
  assert.equal(user.firstName, 'Amelia');
  assert.deepEqual(others(), before);
});

journey('a picture that nobody can read is said to fail, and another one can be chosen', async ({ page, signIn, look }) => {
  await signIn();
  await openSettings(page);
  await page.getByLabel('Change Photo').click();
  const choose = async (file: string | { name: string; mimeType: string; buffer: Buffer }) => {
    const choosing = page.waitForEvent('filechooser');
    await page.getByTestId('settings-add-photo-dialog-choose-photo-button').click();
    await (await choosing).setFiles(file);
  };
  const told = page.waitForEvent('dialog');
  await choose({ name: 'torn.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('torn') });
  const alert = await told;
  assert.equal(alert.message(), '“torn.jpg” can’t be opened as a photo. Choose another one.');
  await alert.accept();
  await look('settings photo failed');
  const uploaded = page.waitForResponse(/user-photo/);
  await choose(portrait);
  await uploaded;
});

journey('a phone number whose calling code is not offered keeps nobody from saving', async ({ page, backend, signIn }) => {
  const telephone = { __typename: 'Telephone', formatted: '+44 1481 960194', code: '44', country: 'GG' } as const;
  backend.control.changeUser('mia@example.com', { user: { phone: '+441481960194', telephone } });
  await signIn();
  await openSettings(page);
  await edit(page);
  await input(page, 'personal-data-firstName').fill('Amelia');
  await save(page, 'personal-data');
  await seeView(page);
  const { user } = backend.control.account('mia@example.com');
  assert.deepEqual([user.firstName, user.phone], ['Amelia', '+441481960194']);
});

journey('what cannot be saved stays in its form, and leaving it asks once', async ({ page, backend, signIn }) => {
  await signIn();
  await openSettings(page);
  await edit(page);
  const name = input(page, 'personal-data-firstName');
  await name.fill('');
  await save(page, 'personal-data');
  await message(page, 'This field is required');
  await name.fill('Amelia');

  const refuse = (text: string) =>
    (backend.control.faults = [{ match: 'UpdateCurrentUser', kind: 'graphqlError', code: '422', message: text }]);
  refuse('field_phone_number.0: No.');
  await save(page, 'personal-data');
  await message(page, 'The phone you entered is invalid. Try again.');
  refuse('Trouble');
  await save(page, 'personal-data');
  await message(page, 'Something went wrong. Try again later.');
  backend.control.faults = [];
  await loseConnection(page);
  await save(page, 'personal-data');
  await page.getByTestId('settings-personal-data-error').getByText('No Internet Connection').waitFor();
  await findConnection(page);
  assert.equal(await name.inputValue(), 'Amelia');

  await page.goBack();
  await page.getByText('Return to editing').click();
  assert.equal(await name.inputValue(), 'Amelia');
  await page.getByTestId('settings-hero-tabs-personalData').last().click();
  await page.getByText('Leave without saving').click();
  await page.locator('[aria-modal]').waitFor({ state: 'detached' });
  await page.goBack();
  await page.getByTestId('settings-edit').waitFor({ state: 'detached' });
});

journey('a new password takes the old one, and then only the new one signs in', async ({ page, backend, signIn }) => {
  await signIn();
  await openSettings(page);
  await page.getByTestId('settings-hero-tabs-personalData').last().click();
  await edit(page);
  const fill = async (name: string, text: string) => input(page, `password-${name}`).fill(text);
  await fill('oldPassword', 'Wrong-pass1');
  await fill('newPassword', 'Wrong-pass1');
  await save(page, 'password');
  await message(page, 'Your new password cannot be the same as old password');
  await fill('newPassword', 'Lovely-day7');
  await fill('repeatPassword', 'Lovely-day7');
  await save(page, 'password');
  await message(page, 'The password you entered is incorrect. Try again.');
  assert.equal(await input(page, 'password-newPassword').inputValue(), 'Lovely-day7');
  await fill('oldPassword', 'Sample-pass1');
  await save(page, 'password');
  await seeView(page);
  assert.equal(backend.control.account('mia@example.com').password, 'Lovely-day7');
});

journey('an answer that comes late leaves the next form open, with what was typed', async ({ page, backend, signIn }) => {
  await signIn();
  await openSettings(page);
  await page.getByText('Password', { exact: true }).click();
  await edit(page);
  for (const name of ['newPassword', 'repeatPassword']) await input(page, `password-${name}`).fill('Lovely-day7');
  await input(page, 'password-oldPassword').fill('Sample-pass1');
  backend.control.faults = [{ match: 'UpdateUserPassword', kind: 'delay', milliseconds: 3000 }];
  // It follows the answer.
  const renewal = page.waitForResponse(/refresh-token/);
  await save(page, 'password');
  await page.getByText('Personal data').first().click();
  await page.getByText('Leave without saving').click();
  await edit(page);
  const name = input(page, 'personal-data-lastName');
  await name.fill('Hart');
  await renewal;
  assert.equal(await name.inputValue(), 'Hart');
});

journey('copies on the device are kept and deleted on demand', async ({ page, signIn }) => {
  await signIn();
  await openSettings(page);
  await page.getByText('Downloads', { exact: true }).click();
  await page.getByRole('switch', { name: 'Save My Library items to my device' }).click();
  const button = page.getByRole('button', { name: 'Delete all' });
  await page.waitForFunction(() => document.querySelector('[data-testid="settings-downloads-delete"]:not([aria-disabled="true"])'));
  await button.click();
  await message(page, 'Downloads are deleted');
});

journey("a header whose picture fails shows the app's own", async ({ page, signIn }) => {
  await page.route(/textures/, (route) => route.abort());
  await signIn();
  await openSettings(page);
  const pictures = page.getByTestId('settings-header-personalData-hero-image').locator('img');
  await until(() => pictures.evaluateAll((images) => images.length === 1 && (images[0] as HTMLImageElement).naturalWidth > 0));
});
