import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Backend } from '../backend/server.ts';
import { journey, loseConnection, readOn, viewed } from './harness.ts';

const resourceNamed = ({ state }: Backend, name: string) => state.content.resources.find(({ teaser }) => teaser.name === name)!;

const pages = (page: Page) => page.getByTestId('resource-pdf-full-pdf-view').getByRole('img');

journey('a document is read to its end, and then counts as read once', async ({ page, backend, signIn, open, look }) => {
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
  await link.click();
  await page.getByTestId('web-view-close').click();
  await readOn(page, page.getByText('Comments').first());
  await page.mouse.wheel(0, 20_000);
  await page.waitForTimeout(500);
  assert.deepEqual(viewed(backend), [teaser.uuid]);

  await loseConnection(page);
  await page.getByTestId('resource-screen-no-internet-no-internet-label').waitFor();
  assert.equal(await page.getByText('Comments').count(), 0);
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
