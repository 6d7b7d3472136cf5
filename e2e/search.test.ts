import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { findConnection, journey, loseConnection, tablet, seeRoute, seeCacheStored } from './harness.ts';

const input = (page: Page) => page.getByTestId('search-bar-input');
const suggestion = (page: Page, index = 0) => page.getByTestId(`search-suggestions-link-${index}`);
const recent = (page: Page, index = 0) => page.getByTestId(`search-recently-searched-link-${index}`);
const trend = (page: Page) => page.getByTestId('search-trending-searches-link-0');
const result = (page: Page, index = 0) => page.getByTestId(`search-screen-card-${index}`);
const title = (page: Page) => page.getByTestId('search-misspelled-title').filter({ visible: true });
const searchAgain = (page: Page) => page.getByTestId('search-misspelled-search-button').filter({ visible: true });

async function openSearch(page: Page) {
  await page.getByTestId('home-screen-top-search-button').click();
  await trend(page).waitFor();
}

journey('typing fast on a slow line shows what fits the last text, and clearing calls it off', async ({ page, backend, signIn, look }) => {
  await signIn();
  await openSearch(page);
  await look('search start');
  backend.control.faults = [{ match: 'Autocomplete', kind: 'delay', milliseconds: 3000, times: 1 }];
  const isCalledOff = page.waitForEvent('requestfailed');
  await page.keyboard.type('ser');
  await page.getByTestId('search-screen-loading-spinner').waitFor();
  await input(page).fill('lip');
  await isCalledOff;
  await suggestion(page).getByText('Lip', { exact: true }).waitFor();
  await look('search suggestions');

  // One request for all three letters, and none for what says nothing.
  backend.control.requests = [];
  await input(page).fill('');
  await trend(page).waitFor();
  await page.keyboard.type(' // ');
  await page.keyboard.press('Enter');
  await input(page).click();
  await page.keyboard.type('lip', { delay: 20 });
  await suggestion(page).waitFor();
  assert.deepEqual(
    backend.control.operations('Autocomplete').map(({ variables }) => variables),
    [{ search: 'lip' }],
  );
});

journey('a misspelt word finds what was meant, and no match gets a kind answer', async ({ page, signIn, look }) => {
  await signIn();
  await openSearch(page);
  await page.keyboard.type('matinee lipstik');
  await suggestion(page).getByText('matinee lipstick').waitFor();
  await look('search misspelt');
  await page.keyboard.press('Enter');
  await title(page).getByText('Results for “matinee lipstick”').waitFor();
  await page.getByText('Your search for “matinee lipstik” did not match any results').last().waitFor();
  await result(page).waitFor();
  await look('search corrected');

  await searchAgain(page).click();
  await input(page).fill('qqqqqqq');
  await page.getByText('find any results for “qqqqqqq”').waitFor();
  await look('search nothing');
  await page.getByTestId('search-bar-clear-button').click();
  await recent(page).getByText('matinee lipstick').waitFor();
  assert.ok(await input(page).evaluate((field) => field === document.activeElement));
});

journey('a failed search can be tried again, and its results keep their place', async ({ page, backend, signIn, look }) => {
  await signIn();
  backend.control.faults = [
    { match: 'SearchTrends', kind: 'status', status: 500, times: 1 },
    { match: 'PageSearch', kind: 'status', status: 503, times: 1 },
  ];
  await page.getByTestId('home-screen-top-search-button').click();
  await page.getByTestId('error-text').getByText('500').waitFor();
  await look('search without trends');
  await page.keyboard.type('li');
  await suggestion(page).waitFor();
  assert.equal(await page.getByTestId('error-text').count(), 0);
  // What was scrolled away comes back with the next letter.
  await page.getByTestId('top-search-results-card-5').scrollIntoViewIfNeeded();
  await input(page).fill('lip');
  await page.waitForFunction(() => document.querySelector('[data-testid=top-search-results]')?.scrollTop === 0);
  await page.keyboard.press('Enter');
  await page.getByTestId('error-text').getByText('503').waitFor();
  await look('search failed');
  await page.getByTestId('search-retry-button').click();
  await result(page).waitFor();
  await look('search results');

  await page.getByTestId('search-more-results-button').click();
  await result(page, 14).scrollIntoViewIfNeeded();
  await look('search floating');
  const { y } = (await result(page, 14).boundingBox())!;
  await result(page, 14).click({ position: { x: 20, y: 20 } });
  await page.waitForFunction(() => document.body.dataset.route !== 'Search results');
  await page.goBack();
  await seeRoute(page, 'Search results');
  assert.equal((await result(page, 14).boundingBox())!.y, y);

  await loseConnection(page);
  // The bar over the list has a button of its own.
  await searchAgain(page).first().click();
  await recent(page).click();
  await page.getByTestId('error-text').waitFor();
  await look('search offline');
  await findConnection(page);
  await result(page).waitFor();
});

journey('suggestions that fail leave none of another word, and come once they can', async ({ page, backend, signIn, look }) => {
  await signIn();
  await openSearch(page);
  await page.keyboard.type('lip');
  await suggestion(page).waitFor();
  backend.control.faults = [{ match: 'Autocomplete', kind: 'status', status: 500 }];
  await input(page).fill('serum');
  await page.getByTestId('error-text').waitFor();
  await look('search without suggestions');
  assert.equal(await suggestion(page).count(), 0);
  backend.control.faults = [];
  await page.getByTestId('search-suggestions-retry-button').click();
  await suggestion(page).getByText('serum').waitFor();

  await loseConnection(page);
  await input(page).fill('lip');
  await page.getByTestId('error-text').waitFor();
  await findConnection(page);
  await suggestion(page).getByText('Lip', { exact: true }).waitFor();
});

journey('no filter leads to an empty kind of result, from which there is no way back', async ({ page, signIn }) => {
  await signIn();
  await openSearch(page);
  await page.keyboard.type('lip');
  await page.keyboard.press('Enter');
  await result(page).waitFor();
  await page.getByTestId('search-bar-filters-section-filter-button').filter({ visible: true }).click();
  await page.getByTestId('filter-results-accordion-section-1-title').click();
  await page.getByTestId('filter-results-accordion-section-1-item-0').click();
  await page.getByTestId('filter-results-footer-show-button').click();
  const products = page.getByTestId('search-bar-categories1-item');
  await products.getByText('0', { exact: true }).waitFor();
  assert.ok(await products.isDisabled());
  assert.ok(await page.getByTestId('search-bar-categories2-item').isEnabled());
});

journey('a collection is searched with all that was chosen, and a filter without finds leaves the way back', async (journey) => {
  const { page, backend, signIn, look } = journey;
  await signIn();
  await openSearch(page);
  await page.keyboard.type('lip');
  await page.keyboard.press('Enter');
  await result(page).waitFor();
  const filterBy = async (group: string, ...names: string[]) => {
    await page.getByTestId('search-bar-filters-section-filter-button').filter({ visible: true }).click();
    for (const name of names) {
      // Each count leaves only the first group open.
      if (group !== 'Brand') await page.getByText(group, { exact: true }).click();
      await page.getByRole('checkbox', { name }).click();
      await page
        .getByTestId(/^filter-results-tag-/)
        .getByText(name)
        .waitFor();
    }
    await page.getByTestId('filter-results-footer-show-button').click();
  };
  await filterBy('Brand', 'Zaq', 'Sorelle');
  const { content } = backend.state;
  for (const kind of ['products', 'lessons', 'articles', 'videos', 'resources'] as const) {
    Object.assign(content, { [kind]: content[kind].filter(({ teaser }) => teaser.brand?.name !== 'Sorelle') });
  }
  await page.getByTestId('filter-results-tag-0').click();
  await page.getByText('Nothing fits these filters').waitFor();
  await look('search nothing fits');
  await page.getByTestId('filter-results-tag-0').click();
  await result(page).waitFor();

  await page.getByTestId('search-bar-categories1-item').click();
  await result(page).waitFor();
  await filterBy('Collection', 'Golden Season');
  await page.getByTestId('-card-0').waitFor();
  await look('search collection');
  const { filters, facets } = backend.control.operations('PageSearch').at(-1)!.variables as { filters: object; facets: object };
  assert.deepEqual([filters, Object.keys(facets).toSorted()], [{ search: 'lip' }, ['bundle', 'collection']]);
});

journey('recent searches survive a restart and stay with their person', async ({ page, signIn, open, look }) => {
  await signIn();
  await openSearch(page);
  for (const term of ['serum', 'lip', 'gift', 'Lip']) {
    await input(page).fill(term);
    await page.keyboard.press('Enter');
    await result(page).waitFor();
    await searchAgain(page).click();
    await recent(page).getByText(term, { exact: true }).waitFor();
  }
  await seeCacheStored(page);
  await open();
  await openSearch(page);
  const terms = page.getByTestId(/^search-recently-searched-link-\d+$/);
  assert.deepEqual(await terms.allTextContents(), ['Lip', 'gift', 'lip']);
  await look('search recent');

  await page.goBack();
  await page.getByTestId('more-tab').click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await page.getByLabel('Email or employee ID').waitFor();
  await signIn('june@example.com');
  await openSearch(page);
  assert.equal(await terms.count(), 0);
});

journey(
  'who reads Korean finds content by its Korean name on a tablet',
  async ({ page, signIn, look }) => {
    await signIn('minseo@example.com');
    await openSearch(page);
    await page.keyboard.type('레드');
    await suggestion(page).waitFor();
    await look('search tablet suggestions');
    await page.keyboard.press('Enter');
    await result(page).getByText('레드').waitFor();
    await look('search tablet results');
  },
  tablet,
);

journey('back from the results leads to the list that was searched from, and from home out of the app', async ({ page, signIn, open }) => {
  await signIn();
  await page.goto('about:blank');
  await open();
  await page.getByTestId('more-tab').click();
  await page.getByTestId('products').click();
  await page.getByTestId('products-search-button').click();
  await page.keyboard.type('lip');
  await page.keyboard.press('Enter');
  await result(page).waitFor();
  await page.goBack();
  await page.getByTestId('products-search-button').click({ trial: true });
  await page.getByTestId('home-tab').click();
  await seeRoute(page, 'Home screen');
  await page.goBack();
  await page.waitForURL('about:blank');
});
