import assert from 'node:assert/strict';
import { findConnection, journey, type Journey, loseConnection, readOn, seeCacheStored, seeWholeHome, until } from './harness.ts';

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

  const cards = page.getByTestId(/^bookmarks-card-\d$/);
  const see = async (name: string, testID: string) => {
    await cards.filter({ hasText: name }).click({ position: { x: 20, y: 20 } });
    await page.getByTestId(testID).filter({ visible: true }).first().waitFor();
    await look(`offline ${name}`);
    await page.goBack();
  };
  // Without any internet, an open tab has no script that it hasn't loaded yet.
  await page.context().setOffline(true);
  await see('Product Guide', 'resource-pdf-page-count');
  await page.context().setOffline(false);

  await loseConnection(page);
  await page.route(files, (route) => route.abort());
  await open();
  await seeWholeHome(page);
  await openLibrary(page);
  await seeMarks(journey, 'success', 5);
  const picture = page.getByTestId('bookmarks-card-0').locator('img').first();
  assert.match((await picture.getAttribute('src')) ?? '', /^blob:/);
  await look('offline library');

  await see('The Counter That Never Sells', 'article-details-screen');
  await see('Product Guide', 'resource-pdf-page-count');
  await see('The Serum Ritual', 'article-details-video');
});

/** As if an app of earlier had kept the copies: their records have other shapes now. */
const ageCopies = (page: Journey['page']) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const opening = indexedDB.open('device');
        opening.onsuccess = () => {
          const transaction = opening.result.transaction('persistent', 'readwrite');
          const store = transaction.objectStore('persistent');
          const keys = store.getAllKeys();
          keys.onsuccess = () => {
            for (const key of keys.result.map(String).filter((name) => name.startsWith('versions|'))) {
              const stored = store.get(key) as IDBRequest<string>;
              stored.onsuccess = () => store.put(stored.result.replaceAll(/:\d+/g, ':0'), key);
            }
          };
          transaction.oncomplete = () => {
            opening.result.close();
            resolve();
          };
        };
      }),
  );

journey('the library opens without a connection after an update of the app, and after a change of language', async (journey) => {
  const { page, backend, signIn, open, look } = journey;
  await signIn();
  await keepLibrary(journey);
  await seeMarks(journey, 'success', 5);
  await ageCopies(page);
  await loseConnection(page);
  await open();
  await openLibrary(page);
  await seeMarks(journey, 'success', 5);

  await findConnection(page);
  const before = backend.control.operations('Article').length;
  await open();
  await until(() => backend.control.operations('Article').length > before);
  await page.getByTestId('more-tab').click();
  await page.getByTestId('language').click();
  await page.getByTestId('languages-lang-ko').click();
  await page.locator('html[lang=ko]').waitFor();
  await loseConnection(page);
  await open();
  await openLibrary(page);
  await seeMarks(journey, 'success', 5);
  await look('offline library in Korean');
});

journey('an article is read on while the store is full of other things, also after a restart without a connection', async (journey) => {
  const { page, backend, signIn, open } = journey;
  const { id, name } = backend.state.content.articles[0]!.teaser;
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('"TechnicalInfo"')) return route.continue();
    const response = await route.fetch();
    const { data } = (await response.json()) as { data: { footerBFF: { policy: object } } };
    Object.assign(data.footerBFF.policy, { body: 'x'.repeat(1_100_000) });
    await route.fulfill({ response, json: { data } });
  });
  await signIn();
  await page.getByTestId('more-tab').click();
  await page.getByTestId('terms').click();
  await page.getByTestId('technical-info-text').waitFor();
  await seeCacheStored(page);
  await open(`/blog/${id}`);
  const end = page.getByTestId('article-details-footnotes');
  await readOn(page, end);
  await seeCacheStored(page);
  const place = await end.boundingBox();
  backend.control.tell('mia@example.com', { type: 'CourseCreated', id: backend.state.content.lessons[0]!.teaser.id });
  await page.getByTestId('notification').waitFor();
  await seeCacheStored(page);
  assert.deepEqual(await end.boundingBox(), place);
  assert.equal(backend.control.operations('Article').length, 1);

  await loseConnection(page);
  await open(`/blog/${id}`);
  await page.getByTestId('article-details-title').getByText(name!).waitFor();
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

journey('what a network sends a page in place of is not kept, and comes once it has gone through', async (journey) => {
  const { page, signIn } = journey;
  await signIn();
  const body = '<html><body>Your file is being checked</body></html>';
  await page.route(files, (route) => route.fulfill({ contentType: 'text/html', body }));
  await keepLibrary(journey);
  await seeMarks(journey, 'error_network', 5);
  await page.unroute(files);
  await openLibrary(page);
  await seeMarks(journey, 'success', 5);
});
