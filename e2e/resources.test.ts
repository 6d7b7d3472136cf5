import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { Backend } from '../backend/server.ts';
import { findConnection, journey, loseConnection } from './harness.ts';

const resourceNamed = ({ state }: Backend, name: string) => state.content.resources.find(({ teaser }) => teaser.name === name)!;

/** The items that the record store knows as viewed, once for each time */
const viewed = ({ state }: Backend) =>
  [...state.people.statements.values()].flatMap(({ statement }) => {
    const { verb, object } = statement as { verb: { id: string }; object: { id: string } };
    return verb.id.endsWith('viewed') ? object.id.replace('http://', '') : [];
  });

/** Scrolls down until something comes into view. */
async function readOn(page: Page, target: Locator) {
  const { width, height } = page.viewportSize()!;
  await page.mouse.move(width / 2, height / 2);
  const isInView = async () => ((await target.boundingBox().catch(() => null))?.y ?? Infinity) < height - 100;
  while (!((await target.count()) > 0 && (await isInView()))) {
    await page.mouse.wheel(0, height / 2);
    await page.waitForTimeout(100);
  }
}

const pages = (page: Page) => page.getByTestId('resource-pdf-full-pdf-view').getByRole('img');

journey('a document is read to its end, with and without internet', async ({ page, backend, signIn, open, look }) => {
  const { teaser } = resourceNamed(backend, 'Training Handbook');
  await signIn();
  await open(`/resources/${teaser.id}`);
  await page.getByText('12 pages').waitFor();
  await pages(page).and(page.getByLabel(/Welcome to the counter/)).waitFor();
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

  await page.getByTestId('resource-floating-header-bookmark-icon').click();
  await page.waitForTimeout(3000);
  await loseConnection(page);
  await open(`/resources/${teaser.id}`);
  await page.getByText('12 pages').waitFor();
  await look('resource offline');
  await findConnection(page);
});
