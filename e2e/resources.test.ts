import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Backend } from '../backend/server.ts';
import { scrollToEnd } from './hands.ts';
import { journey, journeyForAll, loseConnection, readOn, viewed } from './harness.ts';

const resourceNamed = ({ state }: Backend, name: string) => state.content.resources.find(({ teaser }) => teaser.name === name)!;

const pages = (page: Page) => page.getByTestId('resource-pdf-full-pdf-view').getByRole('img');

journeyForAll('a document is read to its end, and then counts as read once', async ({ page, backend, signIn, open, look }) => {
  const { teaser } = resourceNamed(backend, 'Training Handbook');
  await signIn();
  await open(`/resources/${teaser.id}`);
  await page.getByText('12 pages').waitFor();
  await pages(page)
    .and(page.getByLabel(/Welcome to the counter/))
    .waitFor();
  assert.ok((await pages(page).count()) < 6, 'pages far away are not drawn');
  assert.deepEqual(viewed(backend), []);

  const link = page.getByRole('link', { name: 'https://academy.example/handbook' });
  await readOn(page, link);
  await look('resource pdf end');
  const followed = page.waitForEvent('popup');
  await link.click();
  await (await followed).close();
  await readOn(page, page.getByText('Comments').first());
  await scrollToEnd(page);
  await page.waitForTimeout(500);
  assert.deepEqual(viewed(backend), [teaser.uuid]);

  await loseConnection(page);
  await page.getByTestId('resource-screen-no-internet-no-internet-label').waitFor();
  assert.ok(await page.getByText('Comments').first().isVisible(), 'what others say stays for whoever is reading it');
  await pages(page).last().waitFor();
});

journey('a document that is torn, lost or no PDF is never taken for read', async ({ page, backend, signIn, open }) => {
  const torn = resourceNamed(backend, 'Torn Leaflet');
  const lost = resourceNamed(backend, 'Product Guide: Essentials');
  lost.details.resource![0]!.document!.url = '/documents/lost.pdf';
  await signIn();
  for (const { teaser } of [torn, lost]) {
    await open(`/resources/${teaser.id}`);
    await page.getByTestId('resource-pdf-failure').waitFor();
    await readOn(page, page.getByText('Comments').first());
  }
  assert.deepEqual(viewed(backend), []);

  lost.details.resource![0]!.document!.url = '/documents/product-guide.pdf';
  await open(`/resources/${lost.teaser.id}`);
  await page.getByText('3 pages').waitFor();

  await open(`/resources/${resourceNamed(backend, 'Tester List').teaser.id}`);
  await page.getByText('Size: 167 Bytes').waitFor();
  const opened = page.waitForEvent('popup');
  await page.getByTestId('resource-intro-download').click();
  await (await opened).close();

  await open('/resources/999999');
  await page.getByTestId('error-text').waitFor();
});

journey('a page whose record is missing says so, and offers nothing that is not there', async ({ page, backend, signIn, open, look }) => {
  await signIn();
  for (const [operation, field, path] of [
    ['ProductDetails', 'data', '/products/1'],
    ['ResourceDetails', 'resourceDetails', '/resources/1'],
    ['Article', 'article', '/blog/1'],
    ['Event', 'event', '/events/1'],
    ['LessonDetails', 'data', '/lessons/1?type=Course'],
    ['BrandLanding', 'brand', '/brands/1'],
  ] as const) {
    backend.control.faults = [{ match: operation, kind: 'status', status: 200, body: { data: { [field]: null } } }];
    await open(path);
    await page.getByText('Error code: 404').waitFor();
  }
  backend.control.faults = [];

  const list = resourceNamed(backend, 'Tester List');
  list.details.resource![0]!.document!.url = null;
  await open(`/resources/${list.teaser.id}`);
  await page.getByTestId('resource-intro-title').waitFor();
  assert.equal(await page.getByTestId('resource-intro-download').count(), 0);
  await look('resource without address');

  const film = backend.state.content.videos[0]!;
  film.details.preview = { ...film.details.preview!, video: null };
  await open(`/videos/${film.teaser.id}`);
  await page.getByRole('heading', { name: film.teaser.name! }).first().waitFor();
  await page.getByText('Comments').first().waitFor();
  assert.equal(await page.getByTestId('article-details-video').count(), 0);
  await look('video without film');
});

journey('a tab whose build the site has replaced starts anew for what it lacks', async ({ page, backend, signIn, open }) => {
  const { teaser } = resourceNamed(backend, 'Training Handbook');
  await signIn();
  const reader = /_expo.*\/pdf-/;
  await page.route(reader, (route) => route.fulfill({ status: 404 }));
  await open(`/resources/${teaser.id}`);
  await page.getByTestId('resource-pdf-failure').waitFor();
  await page.route(`${backend.url}/`, async (route) => {
    await page.unroute(reader);
    await route.fulfill({ body: '<div id="root"></div><script src="/newer.js" defer></script>' });
  });
  const restarted = page.waitForEvent('load');
  await page.getByTestId('resource-pdf-failure').getByRole('button').click();
  await restarted;
  await page.getByText('12 pages').waitFor();
});
