import assert from 'node:assert/strict';
import { scrollToEnd } from './hands.ts';
import { journey, loseConnection, readOn, viewed, until } from './harness.ts';

journey('an article is read with its notes and counts at its end; a video counts in its player', async (person) => {
  const { page, backend, signIn, open, look } = person;
  const [article] = backend.state.content.articles;
  const [video] = backend.state.content.videos;
  await signIn();
  await open(`/blog/${article!.teaser.id}`);
  await page.getByTestId('article-details-title').getByText(article!.teaser.name!).waitFor();
  await readOn(page, page.getByTestId('article-details-related-products-title'));
  assert.equal(await page.getByTestId('article-details-related-videos-title').count(), 0);
  assert.deepEqual(viewed(backend), []);
  await readOn(page, page.getByTestId('article-details-footnotes'));
  await scrollToEnd(page);
  await until(() => viewed(backend).length > 0);
  assert.deepEqual(viewed(backend), [article!.teaser.uuid]);
  await look('article notes');
  // Whoever reads it twice on one page has read it once.
  await scrollToEnd(page, -1);
  await scrollToEnd(page);

  await open(`/videos/${video!.teaser.id}`);
  await readOn(page, page.getByTestId('article-details-related-videos-title'));
  await loseConnection(page);
  await page.getByTestId('article-details-screen-no-internet-container').waitFor();
  // What somebody reads below it stays where it is.
  await page.getByTestId('article-details-related-videos-title').waitFor();
  assert.deepEqual(viewed(backend), [article!.teaser.uuid]);
});
