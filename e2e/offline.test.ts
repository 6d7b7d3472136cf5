import assert from 'node:assert/strict';
import { journey, type Journey, loseConnection, seeWholeHome, until } from './harness.ts';

const files = /\/(products|scenes|videos|documents|banners|logos|brands|textures)\//;

/** Says in the settings that the library is to be kept on this device, and goes there. */
async function keepLibrary({ page }: Journey) {
  await page.getByTestId('more-tab').click();
  await page.getByTestId('settings').click();
  await page.getByText('Downloads', { exact: true }).click();
  await page.getByRole('switch').click();
  await page.goBack();
  await openLibrary(page);
}

async function openLibrary(page: Journey['page']) {
  await page.getByTestId('more-tab').click();
  await page.getByTestId('my-library').click();
  await page.getByTestId('bookmarks-card-0').waitFor();
}

const marks = ({ page }: Journey, status: string) => page.getByTestId(new RegExp(`^bookmarks-card-.*-${status}$`));

async function seeMarks(journey: Journey, status: string, count: number) {
  await until(async () => (await marks(journey, status).count()) >= count);
}

journey('home and the library are on the device after a restart without a connection', async (journey) => {
  const { page, signIn, open, look } = journey;
  await signIn();
  await seeWholeHome(page);
  await keepLibrary(journey);
  // A course has no copy.
  await seeMarks(journey, 'success', 5);

  await loseConnection(page);
  await page.route(files, (route) => route.abort());
  await open();
  await seeWholeHome(page);
  await openLibrary(page);
  await seeMarks(journey, 'success', 5);
  const picture = page.getByTestId('bookmarks-card-0').locator('img').first();
  assert.match((await picture.getAttribute('src')) ?? '', /^blob:/);
  await look('offline library');

  const cards = page.getByTestId(/^bookmarks-card-\d$/);
  const see = async (name: string, testID: string) => {
    await cards.filter({ hasText: name }).click({ position: { x: 20, y: 20 } });
    await page.getByTestId(testID).filter({ visible: true }).first().waitFor();
    await look(`offline ${name}`);
    await page.goBack();
  };
  await see('The Counter That Never Sells', 'article-details-screen');
  await see('Product Guide', 'resource-pdf-page-count');
  await see('The Serum Ritual', 'article-details-video');
});

journey('a full device says so, and what is missing comes once there is room, also after a restart', async (journey) => {
  const { page, signIn, open, look } = journey;
  // The browser itself can't be filled from here.
  await page.addInitScript(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (value, key) {
      if (value instanceof Blob && window.name === 'full') throw new DOMException('No room', 'QuotaExceededError');
      return put.call(this, value, key);
    };
  });
  await signIn();
  await page.evaluate(() => (window.name = 'full'));
  await keepLibrary(journey);
  await seeMarks(journey, 'error_no_space', 5);
  await look('offline full');
  await page.evaluate(() => (window.name = ''));
  await marks(journey, 'error_no_space').first().click();
  await seeMarks(journey, 'success', 1);
  await open();
  await openLibrary(page);
  await seeMarks(journey, 'error_no_space', 4);
  for (let left = 4; left > 0; left -= 1) await marks(journey, 'error_no_space').first().click();
  await seeMarks(journey, 'success', 5);
});
