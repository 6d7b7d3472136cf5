import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { findConnection, goBack, journey, loseConnection, phone, seeRoute } from './harness.ts';

const card = (page: Page, index: number) => page.getByTestId(`products-card-${index}`);
const more = (page: Page) => page.getByTestId('products-more-results-button');

/** The filter page waits for quiet before it counts. */
async function seeCounts(page: Page) {
  const spinner = page.getByTestId('filter-results-loading-overlay-spinner');
  await spinner.waitFor();
  await spinner.waitFor({ state: 'detached' });
}

journey('a list shows what its filter page has counted, also on a slow line', async ({ page, backend, signIn, open, look }) => {
  await signIn();
  await open('/products');
  await card(page, 0).waitFor();

  // The answer for the category comes long after the one for the order chosen next.
  backend.control.faults = [{ match: 'PageProducts', kind: 'delay', milliseconds: 2500, times: 1 }];
  await page.getByTestId('products-category-1-item').click();
  await page.getByTestId('products-sort-button').click();
  await page.getByTestId('products-sort-button-Title-DESC').click();
  const makeup = backend.state.content.products.filter(({ terms }) => terms.productCategory?.[0]?.name === 'Makeup');
  const last = makeup.map(({ teaser }) => teaser.name).sort((one, other) => other.localeCompare(one, 'en'))[0]!;
  await card(page, 0).getByText(last).waitFor();

  await page.getByTestId('products-filter-button').click();
  await seeCounts(page);
  // Lips with all its kinds, then all but the first of them
  const group = 'filter-results-accordion-section-1';
  await page.getByTestId(`${group}-title`).click();
  await page.getByTestId(`${group}-item-0`).click();
  await seeCounts(page);
  await page.getByTestId(`${group}-title`).click();
  await page.getByTestId(`${group}-item-0-open`).click();
  await page.getByTestId(`${group}-item-0`).click();
  await seeCounts(page);
  await look('lists filters');
  assert.ok(await card(page, 0).getByText(last).count());
  const tag = await page.getByTestId('filter-results-tag-0').textContent();
  await page.getByTestId('filter-results-footer-show-button').click();

  const fitting = backend.state.content.products.filter(({ terms }) => terms.makeupType?.some(({ name }) => name === tag));
  await card(page, 0).waitFor();
  await look('lists filtered');
  await card(page, fitting.length - 1).waitFor();
  assert.equal(await card(page, fitting.length).count(), 0);

  await page.getByText('Clear all').click();
  await page.getByTestId('filter-results-tag-0').waitFor({ state: 'detached' });
  await card(page, 11).waitFor();
});

journey('a list keeps its place through a page above it and a lost connection', async ({ page, backend, signIn, open, look }) => {
  await signIn();
  await open('/products');
  await more(page).click();
  await card(page, 14).scrollIntoViewIfNeeded();
  const { y } = (await card(page, 14).boundingBox())!;
  await card(page, 14).click({ position: { x: 20, y: 20 } });
  await page.waitForFunction(() => document.body.dataset.route !== 'Products list');
  await page.goBack();
  await seeRoute(page, 'Products list');
  assert.equal((await card(page, 14).boundingBox())!.y, y);

  await loseConnection(page);
  await more(page).waitFor({ state: 'detached' });
  await card(page, 14).waitFor();
  await look('lists offline');
  // It is loaded anew as far as somebody has read.
  const renewed = page.waitForResponse((response) => response.request().postData()?.includes('"limit":24') ?? false);
  await findConnection(page);
  await renewed;
  await card(page, 14).waitFor();
  backend.control.faults = [{ match: 'PageProducts', kind: 'status', status: 500, times: 1 }];
  await more(page).click();
  await page.getByText('Some results could not be loaded').waitFor();
  await look('lists next page failed');
  await page.getByTestId('products-more-failure-button').click();
  await card(page, 30).waitFor();
});

journey(
  'a list that still moves under the press on its card is whole after the page',
  async ({ page, signIn, open }) => {
    await signIn();
    await open('/products');
    for (let place = 12; place <= 72; place += 12) {
      await more(page).click();
      await card(page, place).waitFor();
    }
    await card(page, 74).scrollIntoViewIfNeeded();
    await page.mouse.wheel(0, -200);
    await page.mouse.click(195, 400);
    await page.getByTestId('product-brand-title').waitFor();
    // So long, a browser takes to say that scrolling has ended.
    await page.waitForTimeout(300);
    await goBack(page);
    await card(page, 74).waitFor();
  },
  { viewport: phone.viewport },
);

journey('a refused list offers another try, and an empty one says so', async ({ page, backend, signIn, open, look }) => {
  await signIn();
  backend.control.faults = [{ match: 'PageProducts', kind: 'status', status: 503 }];
  await open('/products');
  await page.getByTestId('error-text').getByText('503').waitFor();
  await look('lists refused');
  backend.control.faults = [];
  await page.getByTestId('products-retry-button').click();
  await card(page, 0).waitFor();

  await open('/products?brand=nobody');
  await page.getByText('There are no products here yet').waitFor();
  await look('lists empty');
});

const tag = (page: Page) => page.getByTestId('filter-results-tag-0').filter({ visible: true });
const apply = (page: Page) => page.getByTestId('filter-results-footer-show-button');

journey('a chosen filter outlives a failed count and a failed list, and says so where nothing fits', async (journey) => {
  const { page, backend, signIn, open, look } = journey;
  await signIn();
  await open('/products');
  await page.getByTestId('products-filter-button').click();
  await seeCounts(page);
  backend.control.faults = [{ match: 'FacetsProducts', kind: 'status', status: 503, times: 1 }];
  await page.getByTestId('filter-results-accordion-section-0-item-0').click();
  await page.getByTestId('error-text').waitFor();
  await look('lists count failed');
  await page.getByTestId('filter-results-retry-button').click();
  await seeCounts(page);
  // A count that the connection took away comes by itself.
  await page.getByTestId('filter-results-accordion-section-0-item-1').click();
  await loseConnection(page);
  await page.getByTestId('error-text').waitFor();
  await findConnection(page);
  await page.getByTestId('filter-results-tag-1').waitFor();
  const brand = (await tag(page).textContent())!;

  backend.control.faults = [{ match: 'PageProducts', kind: 'status', status: 503, times: 1 }];
  await apply(page).click();
  await page.getByTestId('products-retry-button').waitFor();
  await tag(page).getByText(brand).waitFor();
  await page.getByTestId('products-category-1-item').click();
  await card(page, 0).waitFor();
  await tag(page).getByText(brand).waitFor();

  const { content } = backend.state;
  const { products } = content;
  content.products = [];
  await page.getByTestId('products-category-0-item').click();
  await page.getByText('Nothing fits these filters').waitFor();
  await look('lists nothing fits');
  await page.getByTestId('products-filter-button').click();
  await apply(page).getByText('Nothing fits these filters').waitFor();
  await look('lists nothing to show');
  await page.goBack();
  content.products = products;
  await page.getByTestId('products-tags-clear').click();
  await card(page, 11).waitFor();
});

for (const isOnline of [true, false]) {
  const how = isOnline ? 'something' : 'without internet';
  journey(`whoever bookmarks ${how} from the empty library finds it there on the way back`, async ({ page, signIn, open, look }) => {
    await signIn('june@example.com');
    await open('/library');
    await page.getByTestId('bookmarks-noContent-products-link').click();
    await card(page, 0).waitFor();
    if (!isOnline) await loseConnection(page);
    await page.getByTestId('products-card-0-description-bookmark').click();
    await page.goBack();
    if (!isOnline) {
      await page.getByTestId('error-text').waitFor();
      await findConnection(page);
    }
    await page.getByTestId('bookmarks-card-0').waitFor();
    await look('lists library');
  });
}
