import assert from 'node:assert/strict';
import { scroll } from './hands.ts';
import { journey, journeyForAll, until, seeRoute } from './harness.ts';

const mia = 'mia@example.com';

journeyForAll('a badge just earned leads to the badge, and every earned one is on show', async ({ page, backend, signIn, look }) => {
  const learner = { marks: new Map(), events: new Set<string>() };
  const withBadge = backend.state.content.lessons.filter(({ badge }) => badge);
  for (const { modules } of withBadge) for (const { uuid } of modules) learner.marks.set(uuid, { progress: 100, at: new Date() });
  backend.state.content.learners.set(backend.control.account(mia).user.id, learner);
  await signIn();
  await until(() => backend.control.operations('BadgesReceived').length + backend.control.operations('OnBadgesReceived').length > 0);
  await page.evaluate(() => fetch('/'));
  backend.control.tell(mia, { type: 'BadgeAssigned', id: '9601' });
  await page.getByTestId('notification').click();

  const badges = page.locator('[data-testid^="my-badges-badge-row"][data-testid$="container"]');
  await badges.first().waitFor();
  assert.equal(await badges.count(), withBadge.length);
  await look('my badges');
  await badges.first().tap();
  const dialog = page.getByRole('dialog');
  await dialog.getByTestId('badge-details-description').waitFor();
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
});

journey('the leaderboard shows the scope chosen last, though another answers later', async ({ page, backend, signIn, open, look }) => {
  await signIn();
  await open('/profile');
  await page.getByTestId('leaderboard').tap();
  const people = page.locator('[data-testid^="leaderboard-user-"][data-testid$="-name"]');
  await people.first().waitFor();
  const select = page.getByTestId('leaderboard-header-subnavigation-select');
  const choose = async (scope: string) => {
    await select.tap();
    await page.getByRole('dialog').getByText(scope, { exact: true }).tap();
    await page.getByRole('dialog').getByText('Confirm').tap();
  };
  backend.control.faults = [{ match: 'Leaderboard', kind: 'delay', milliseconds: 3000, times: 1 }];
  const slow = page.waitForResponse((response) => Boolean(response.request().postData()?.includes('"Region"')));
  await scroll(page, { x: 200, y: 400 }, 0, 430);
  await page.waitForTimeout(500);
  const place = await select.boundingBox();
  await choose('Region');
  await people.first().waitFor({ state: 'detached' });
  assert.deepEqual(await select.boundingBox(), place);
  await choose('Store');
  await people.first().waitFor();
  // A list draws its items in steps.
  await page.waitForTimeout(500);
  const inStore = await people.allInnerTexts();
  assert.ok(inStore.includes('Mia Hartley'));
  await (await slow).finished();
  await page.waitForTimeout(200);
  assert.deepEqual(await people.allInnerTexts(), inStore);
  await look('leaderboard');
});

journey('who has earned nothing yet is invited to start', async ({ page, signIn, open, look }) => {
  await signIn('june@example.com');
  await open('/profile');
  await page.getByText('No badges yet!').waitFor();
  await look('profile of a beginner');
  assert.deepEqual(await page.locator('[data-testid^="my-profile-achievements-item"]').allInnerTexts(), [
    '0\nPoints',
    '0\nBadges',
    '0\nLearning paths',
    '0\nCourses',
  ]);
  await page.getByTestId('no-badges-start').tap();
  await seeRoute(page, 'Lessons List');
});

journey('whoever completes the profile finds the way back to what was asked for, and is asked no more', async (journey) => {
  const { page, backend, signIn } = journey;
  const { user } = backend.control.account(mia);
  const city = user.city!.name!;
  Object.assign(user, { city: null, door: null });
  await signIn();
  await page.getByTestId('more-tab').click();
  await page.getByTestId('profile').click();
  const invitation = page.getByText('Complete your profile');
  await invitation.click();
  await page.getByRole('tab', { name: 'Personal Data' }).click();
  await page.getByTestId('settings-personal-data-lastName-input').waitFor();
  await page.getByRole('tab', { name: 'Job Data' }).click();
  await page.getByTestId('settings-job-data-cities-field-city').click();
  await page.getByRole('dialog').getByText(city, { exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await page.getByTestId('settings-job-data-save').click();
  await page.getByTestId('settings-edit').waitFor();
  assert.equal(user.city?.name, city);
  await invitation.waitFor({ state: 'detached' });
});
