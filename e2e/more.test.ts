import assert from 'node:assert/strict';
import { scrollToEnd, swipe } from './hands.ts';
import { journey, type Journey, loseConnection, routeOf, seeRoute, until } from './harness.ts';

async function openMenu({ page, signIn }: Journey) {
  await signIn();
  await page.getByTestId('more-tab').click();
  await page.getByTestId('device-version').waitFor();
}

/** Swipes a notification aside until its button lies free. */
async function revealDelete({ page }: Journey) {
  const remove = page.getByTestId('notification-0-delete');
  const isFree = () =>
    remove.click({ trial: true, timeout: 1500 }).then(
      () => true,
      () => false,
    );
  do await swipe(page.getByTestId('notification-0'), -120);
  while (!(await isFree()));
  return remove;
}

journey('each row of the menu opens its page, and the way back leads to the menu', async (journey) => {
  const { page, look } = journey;
  await openMenu(journey);
  await look('more');
  const pages: Record<string, string | undefined> = {
    terms: 'Technical info',
    policy: 'Technical info',
    surveys: 'Surveys',
    language: 'Language',
    'notifications-link': 'Notifications',
    'dev-settings': 'DEV Settings',
  };
  const labels = page.getByTestId(/-link-label$/).filter({ visible: true });
  const rows = await labels.evaluateAll((found) => found.map((label) => label.dataset.testid!.replace('-link-label', '')));
  assert.deepEqual(
    Object.keys(pages).filter((row) => !rows.includes(row)),
    [],
  );
  for (const row of rows.filter((name) => name !== 'sign-out')) {
    await page.getByTestId(row).click();
    await (pages[row] ? seeRoute(page, pages[row]) : until(async () => (await routeOf(page)) !== 'More overlay'));
    await look(`more-${row}`);
    await page.goBack();
    await seeRoute(page, 'More overlay');
  }
});

journey('without internet, the end of the menu can be scrolled clear of the banner', async (journey) => {
  const { page } = journey;
  await openMenu(journey);
  await loseConnection(page);
  const banner = page.getByTestId('more-screen-no-internet-container');
  await banner.waitFor();
  await until(async () => {
    await scrollToEnd(page);
    const [end, edge] = [await page.getByTestId('device-version').boundingBox(), await banner.boundingBox()];
    return end!.y + end!.height <= edge!.y;
  });
});

journey('a survey opens without any right to the account', async (journey) => {
  const { page, backend } = journey;
  await openMenu(journey);
  await page.getByTestId('surveys').click();
  const opened = page.waitForEvent('popup');
  await page.getByTestId('surveys-0-open').click();
  const survey = await opened;
  await survey.getByRole('button').first().waitFor();
  await survey.close();
  await seeRoute(page, 'Surveys');
  const asked = backend.control.requests.filter(({ path }) => path.startsWith('/surveys'));
  assert.ok(asked.length > 0);
  assert.deepEqual(
    asked.filter(({ headers }) => headers.authorization),
    [],
  );
});

journey('notifications are read, deleted on a failing line, and cleared', async (journey) => {
  const { page, backend, look } = journey;
  await openMenu(journey);
  const mia = backend.control.account('mia@example.com').user.id;
  const count = () => backend.state.people.notifications.filter(({ userId }) => userId === mia).length;
  const before = count();

  await page.getByTestId('notifications-link').click();
  const row = page.getByTestId('notification-0');
  await row.waitFor();
  await look('notification-center');
  backend.control.faults = [{ match: 'DeleteNotificationById', kind: 'status', status: 500, times: 1 }];
  const remove = await revealDelete(journey);
  await look('notification-swiped');
  await remove.click();
  await page.waitForTimeout(500);
  assert.ok(await row.isVisible());
  await remove.click();
  await row.waitFor({ state: 'detached' });
  assert.equal(count(), before - 1);

  // The next page begins where this one ends, whatever was deleted.
  await page.getByTestId('notification-center-more-results-button').click();
  await page.getByTestId('notification-23').waitFor();
  const pages = backend.control.operations('Notifications').map(({ variables }) => (variables!.page as { offset: number }).offset);
  assert.deepEqual(pages, [0, 11]);

  await page.getByTestId('notification-center-clear-all').filter({ visible: true }).click();
  await page.getByTestId('notification-center-no-content').waitFor();
  assert.equal(count(), 0);
  await look('notification-center-empty');
  await page.getByTestId('indicator-more-tab').waitFor({ state: 'detached' });
});

journey('a list of notifications whose last one is deleted says so, and rows that the menu missed come back', async (journey) => {
  const { page, backend } = journey;
  backend.control.faults = [{ match: 'MoreData', kind: 'status', status: 500, times: 1 }];
  await openMenu(journey);
  const { people } = backend.state;
  const last = people.notifications.find(({ notification }) => notification.type === 'RankAchieved')!;
  people.notifications = [last];

  await page.getByTestId('notifications-link').click();
  await (await revealDelete(journey)).click();
  await page.getByTestId('notification-center-no-content').waitFor();

  await page.goBack();
  await page.getByTestId('news').waitFor();
});

journey('testers see the page of an error, and play a video by its number', async (journey) => {
  const { page } = journey;
  await openMenu(journey);
  await page.getByTestId('dev-settings').click();
  await page.getByLabel('Error status code').fill('404');
  await page.keyboard.press('Enter');
  await page.getByText('Error code: 404').waitFor();
  await page.goBack();
  await page.getByText('Open player').click();
  await page.locator('video').waitFor();
});
