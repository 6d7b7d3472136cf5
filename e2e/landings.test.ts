/*
 * Walks the landing pages for lessons and news as a signed-in user, from the choices on them to
 * the lists behind them. Expected results come from the test backend: its content tells how many
 * cards a list should have, its log shows which filters the app asked for, and its fault list
 * makes a request fail on demand.
 */
import assert from 'node:assert/strict';
import { journey } from './harness.ts';

journey('the lessons landing leads to a topic, to a lesson of it, and back', async ({ page, backend, signIn, open, look }) => {
  await signIn();
  await open('/lessons');
  const tile = page.getByTestId('lessons-landing-looking-tile');
  await tile.getByRole('link', { name: 'anything' }).click();
  await look('landing picker');
  await page.getByRole('dialog').getByText('Artistry').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await tile.getByText('Artistry').waitFor();
  await page.getByTestId('lessons-landing-looking-tile-go').click();

  const artistry = backend.state.content.lessons.filter(({ terms }) => terms.lessonCategory?.some(({ name }) => name === 'Artistry'));
  await page.getByTestId('lessons-card-0').waitFor();
  // With n matching lessons the cards run from 0 to n - 1. For three, card 2 must come into view
  // and card 3 must not exist.
  await page.getByTestId(`lessons-card-${artistry.length - 1}`).scrollIntoViewIfNeeded();
  assert.equal(await page.getByTestId(`lessons-card-${artistry.length}`).count(), 0);
  await page.getByTestId('lessons-card-0').scrollIntoViewIfNeeded();
  await page.getByTestId('lessons-card-0').click({ position: { x: 20, y: 20 } });
  await page.getByTestId('lesson-path-title').waitFor();
  await page.goBack();
  await page.getByTestId('lessons-card-0').waitFor();
  await page.goBack();

  // What was chosen is still there, and the sections turn from brands to topics.
  await tile.getByText('Artistry').waitFor();
  await page.getByTestId('lessons-landing-for-you-type').click();
  await page.getByTestId('lessons-landing-0-carousel-title').getByText('Product knowledge').waitFor();
  await page.getByTestId('lessons-landing-0-carousel-view-all-link').click();
  await page.getByTestId('lessons-card-0').waitFor();
  // The names of the facets in the latest request are compared, not their values, so a brand
  // filter kept from the earlier sections would fail here.
  const { variables } = backend.control.operations('PageLessons').at(-1)!;
  assert.deepEqual(Object.keys(variables!.facets as object), ['lessonCategory']);
});

journey('a landing page that fails to load offers another try', async ({ page, backend, signIn, open }) => {
  await signIn();
  // No count is given, so the fault lasts until the list is emptied, which has to happen before
  // the button is pressed.
  backend.control.faults = [{ match: 'FacetsLessons', kind: 'status', status: 500 }];
  await open('/lessons');
  const failure = page.getByTestId('lessons-landing-load-failure');
  await failure.waitFor();
  backend.control.faults = [];
  await failure.getByRole('button').click();
  await page.getByTestId('lessons-landing-0-carousel-title').waitFor();
});

journey('the news lead to all posts', async ({ page, signIn, open, look }) => {
  await signIn();
  await open('/news-trends');
  await page.getByTestId('news-trends-preview-4-item').first().waitFor();
  await look('landing news');
  await page.getByTestId('news-trends-view-all-button').click();
  await page.getByTestId('articles-card-0').waitFor();
});
