import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Backend } from '../backend/server.ts';
import { slide } from './hands.ts';
import { journey, loseConnection, seeKept, seeRoute, seeWholeHome, until } from './harness.ts';

const productNamed = ({ state }: Backend, name: string) => state.content.products.find(({ teaser }) => teaser.name === name)!;
const seeProduct = (page: Page, name: string) => page.getByTestId('product-brand-title').getByText(name).waitFor();
const goBack = (page: Page) =>
  page
    .getByTestId(/top-back-button$/)
    .last()
    .click();

journey('a card’s product opens before the backend answers, and leads on to a lesson and back', async (journey) => {
  const { page, backend, signIn, open, look } = journey;
  await signIn();
  await open('/products');
  const card = page.getByText('Daybreak Serum').first();
  await card.waitFor();
  backend.control.faults = [{ match: 'ProductDetails', kind: 'delay', milliseconds: 2000 }];
  await card.click();
  await seeProduct(page, 'Daybreak Serum');
  assert.equal(await page.getByTestId('product-overview-title').count(), 0);
  await look('product from its card');

  await page.getByTestId('product-overview-title').waitFor();
  await page.getByTestId('product-highlights-link').click();
  await page.getByTestId('product-accordion-ingredients-body').waitFor();
  await page.getByTestId('product-accordion-title-1').click();
  await page.getByTestId('product-accordion-faq-question-0').waitFor();
  const demo = page.getByTestId('product-demo-carousel-step-count');
  await page.getByTestId('product-demo-carousel-pagination-arrow-next').click();
  await demo.getByText('step 2').waitFor();
  await page.waitForFunction(() => window.analyticsLog!.some(({ name }) => name === 'interaction_slider'));
  await page.getByTestId('product-comments').waitFor();

  const lesson = page.getByTestId('product-related-learning-item-0');
  await lesson.click();
  await page.getByTestId('lesson-path-title').waitFor();
  await goBack(page);
  await page.getByTestId('product-accordion-faq-question-0').waitFor();
  const events = (await page.evaluate(() => window.analyticsLog!)).map(({ name }) => name);
  for (const name of ['interaction_accordion', 'interaction_related']) assert.ok(events.includes(name), name);
});

journey('a link from one product to another shows the other in every part of the page', async ({ page, backend, signIn, open }) => {
  const from = productNamed(backend, 'Encore Lipstick');
  const to = productNamed(backend, 'Letter to Iris Eau de Parfum');
  from.details.summary!.overview = `Goes with [a scent](/products/iris-${to.teaser.id}).`;
  await signIn();
  await open(`/products/${from.teaser.id}`);
  await page.getByRole('link', { name: 'a scent' }).click();
  await seeProduct(page, to.teaser.name!);
  await page.getByTestId('product-tasting-notes-title').waitFor();
  await page.getByTestId('spp-top-like-button').last().click();
  await until(() => backend.control.operations('UpdateFlag').length > 0);
  assert.ok(JSON.stringify(backend.control.operations('UpdateFlag')).includes(to.teaser.uuid!));
  await goBack(page);
  await seeProduct(page, from.teaser.name!);
});

journey('a product that fails can be asked for again', async ({ page, backend, signIn, open, look }) => {
  await signIn();
  await seeWholeHome(page);
  backend.control.faults = [{ match: 'ProductDetails', kind: 'graphqlError', code: '500', times: 1 }];
  await open('/products/1002');
  await page.getByTestId('error-text').waitFor();
  await look('product failed');
  await page.getByRole('button', { name: 'Refresh' }).click();
  await seeProduct(page, 'Daybreak Serum');
});

journey('a long film is played, dragged, filled and closed, and what was seen is reported', async ({ page, signIn, open, look }) => {
  await signIn();
  await open('/products/1006');
  await seeProduct(page, 'Northshore Day Cream');
  await page.getByTestId('product-carousel-pagination').locator('> *').last().click();
  await page.getByRole('button', { name: 'Play Northshore Day Cream in motion' }).click();
  await page.getByTestId('video-player-time-right').getByText('1:02:03').waitFor();
  await page.getByTestId('video-player-fullScreen').click();
  const slider = (await page.getByTestId('video-player-slider-bar').boundingBox())!;
  await slide(page, { x: slider.x + 5, y: slider.y + slider.height / 2 }, slider.width / 2, 0);
  await page
    .getByTestId('video-player-time-left')
    .getByText(/^3\d:\d\d /)
    .waitFor();
  await look('long film');
  await page.getByTestId('video-player-close').click();
  await page.getByTestId('video-player').waitFor({ state: 'detached' });
  const films = (await page.evaluate(() => window.analyticsLog!)).filter(({ name }) => name?.startsWith('video_'));
  assert.deepEqual(
    films.map(({ name, params }) => [name, params?.video_location]),
    [
      ['video_play', 'SPP'],
      ['video_dropoff', 'SPP'],
      ['video_watched_time', 'SPP'],
    ],
  );
});

journey('a bookmarked product opens from the device without internet, others say that they can’t', async (journey) => {
  const { page, signIn, look } = journey;
  await signIn();
  await page.getByTestId('more-tab').click();
  await page.getByText('Settings', { exact: true }).click();
  await page.getByText('Downloads', { exact: true }).click();
  await page.getByRole('switch').click();

  await page.getByTestId('more-tab').click();
  await page.getByTestId('products-link-label').click();
  await page.getByText('Daybreak Serum').first().click();
  await page.getByTestId('product-overview-title').waitFor();
  await page
    .getByTestId(/^spp-top-bookmark/)
    .first()
    .click();
  // Five were in the library before.
  await seeKept(page, 6);
  await goBack(page);
  await loseConnection(page);
  await page.getByText('Daybreak Serum').first().click();
  await page.getByTestId('product-overview-title').waitFor();
  await look('product offline');
  assert.equal(await page.getByTestId('product-related-learning-title').count(), 0);
  assert.equal(await page.getByTestId('product-comments').count(), 0);

  await goBack(page);
  await page.getByText('Nine Lives Eyeshadow Palette').first().click();
  await page.getByTestId('error-text').waitFor();
});

journey('a collection chosen on a list that a link opened leads back to that list', async ({ page, signIn, open }) => {
  await signIn();
  await open('/products');
  await page.getByText('Daybreak Serum').first().waitFor();
  await page.getByRole('button', { name: 'Filters' }).filter({ visible: true }).click();
  await page.getByTestId('filter-results-filters-collections-element-0').click();
  await page.getByTestId('filter-results-footer-show-button').click();
  await seeRoute(page, 'Collection listing');
  await page.goBack();
  await seeRoute(page, 'Products list');
});
