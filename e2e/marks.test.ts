import assert from 'node:assert/strict';
import { findConnection, journey, loseConnection, seeWholeHome, until } from './harness.ts';

journey('hearts are asked for together, and a bookmark set offline outlasts a restart and reaches the backend', async (journey) => {
  const { page, backend, signIn, open, look } = journey;
  await signIn();
  await seeWholeHome(page);
  const hearts = page.getByTestId(/^home.*like-button$/);
  await page.waitForFunction(() => !document.querySelector('[data-testid$=like-button][aria-disabled=true]'));
  // A request for each of the lists that arrive one after the other
  assert.ok((await hearts.count()) > 10 && backend.control.operations('FlagStatus').length <= 4);

  await loseConnection(page);
  const bookmark = page.getByTestId('home-courses-for-you-lessons-item-1-description-bookmark');
  await bookmark.click();
  await page.locator('[data-testid=home-courses-for-you-lessons-item-1-description-bookmark][aria-checked=true]').waitFor();
  await look('marks offline');
  assert.deepEqual(backend.control.operations('UpdateFlag'), []);

  await findConnection(page);
  const isSent = page.waitForRequest((request) => request.postData()?.includes('UpdateFlag') ?? false);
  await open();
  await isSent;
  await page.waitForResponse((response) => response.request().postData()?.includes('"UserBookmarks"') ?? false);
  assert.deepEqual(
    backend.control.operations('UpdateFlag').map(({ variables }) => variables?.flagged),
    [true],
  );
  assert.equal(await bookmark.getAttribute('aria-checked'), 'true');

  // The next start is without internet, where it is still set, and taken back for good.
  const shown = (isSet: boolean) =>
    page.locator(`[data-testid=home-courses-for-you-lessons-item-1-description-bookmark][aria-checked=${isSet}]`);
  await loseConnection(page);
  await open();
  await shown(true).click();
  await shown(false).waitFor();
  await findConnection(page);
  await open();
  await until(() => backend.control.operations('UpdateFlag').some(({ variables }) => variables?.flagged === false));
  await shown(false).waitFor();
});
