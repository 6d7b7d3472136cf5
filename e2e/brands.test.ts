import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { brandTeasers } from '../backend/content/brands.ts';
import { journey, readOn, until } from './harness.ts';

const idOf = (name: string) => brandTeasers.find((brand) => brand.name === name)!.id;

async function choose(page: Page, tab: string) {
  await page.getByTestId('brand-subnavigation-select').click();
  await page
    .getByTestId(/^brand-subnavigation-tab-selector/)
    .getByText(tab, { exact: true })
    .click();
  await page.getByText('Confirm', { exact: true }).click();
}

const panels = {
  Lessons: 'brand-lessons-card-0',
  'In focus': 'brand-focus-primary',
  'Our Story': 'story-description',
  'From the counter': 'brand-footnotes',
  Resources: 'brand-resources-card-11',
};

journey('a brand shows its products, and all that its other tabs hold', async ({ page, signIn, open, look }) => {
  await signIn();
  await open(`/brands/${idOf('Zaq')}`);
  await readOn(page, page.getByTestId('brand-products-more'));
  assert.equal(await page.getByTestId('brand-products-card-6').count(), 0);
  await page.getByTestId('brand-products-more').click();
  await page.getByTestId('brand-products-card-6').waitFor();
  for (const [tab, content] of Object.entries(panels)) {
    await choose(page, tab);
    await page.getByTestId(content).first().waitFor();
    await look(`brand ${tab}`);
  }
  // A row wider than the screen would begin before its edge.
  const firstCategory = await page.getByTestId('brand-resources-categories0-item').boundingBox();
  assert.ok(firstCategory!.x >= 0);

  await readOn(page, page.getByTestId('brand-connect-instagram-icon'));
  await page.getByTestId('brand-connect-instagram-icon').click();
  const opened = page.waitForEvent('popup');
  await page.getByTestId('brand-connect-open-link').click();
  await (await opened).close();
});

journey('a link opens a brand at its tab, which leads to the brand’s own lists', async ({ page, backend, signIn, open }) => {
  await signIn();
  await open(`/brands/${idOf('Solvane')}/lessons`);
  await page.getByTestId('brand-lessons-explore-button').click();
  const asked = () => JSON.stringify(backend.control.operations('PageLessons').at(-1) ?? '');
  await until(() => asked().includes(`"brand":["${idOf('Solvane')}"]`));

  const { content } = backend.state;
  const bare = idOf('Castellor');
  for (const kind of ['products', 'lessons', 'articles', 'videos', 'resources'] as const) {
    Object.assign(content, { [kind]: content[kind].filter(({ teaser }) => teaser.brand?.id !== bare) });
  }
  await open(`/brands/${bare}`);
  await page.getByTestId('error-text').waitFor();
});

journey('a brand without a logo is called by its name', async ({ page, signIn, open, look }) => {
  await signIn();
  await page.route('**/logos/solvane-*', (route) => route.abort());
  for (const name of ['Rootwell', 'Solvane']) {
    await open(`/brands/${idOf(name)}`);
    const heading = page.getByRole('heading', { name, exact: true }).first();
    await heading.waitFor();
    assert.ok((await heading.boundingBox())!.y < 450);
    await look(`brand ${name} without logo`);
  }
});

journey('what fails in a tab of a brand is said there, and can be asked for again', async ({ page, backend, signIn, open, look }) => {
  await signIn();
  for (const [operation, tab] of [
    ['PageResources', 'Resources'],
    ['Article', 'From the counter'],
  ] as const) {
    backend.control.faults = [{ match: operation, kind: 'status', status: 500 }];
    await open(`/brands/${idOf('Zaq')}`);
    await choose(page, tab);
    const retry = page.getByRole('button', { name: 'Refresh' });
    await readOn(page, retry);
    await look(`brand ${tab} failed`);
    backend.control.faults = [];
    await retry.click();
    await page.getByTestId(panels[tab]).first().waitFor();
    assert.equal(await retry.count(), 0);
  }

  // The device knows the lessons of the brand above.
  backend.control.faults = [{ match: 'BrandLanding', kind: 'gap', path: 'lessons' }];
  await open(`/brands/${idOf('Rootwell')}`);
  await page.getByTestId('brand-products-card-0').waitFor();
  await choose(page, 'Lessons');
  await page.getByTestId('brand-lessons-load-failure').waitFor();
  await look('brand lessons failed');
  backend.control.faults = [];
  await page.getByRole('button', { name: 'Refresh' }).click();
  await page.getByTestId(panels.Lessons).waitFor();
});
