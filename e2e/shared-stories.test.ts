import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey, until } from './harness.ts';

/** What the app tells, each confirmed at once */
function hearAlerts(page: Page): string[] {
  const told: string[] = [];
  page.on('dialog', (dialog) => {
    told.push(dialog.message());
    void dialog.accept();
  });
  return told;
}

const START = 'Your download has started.';

journey('material to share is copied and saved, and a failure is never called a success', async ({ page, open, look }) => {
  const told = hearAlerts(page);
  const expectTold = async (...messages: string[]) => {
    await until(() => told.length >= messages.length);
    assert.deepEqual(told.splice(0), messages);
  };
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await open('/gallery#SharedStories');
  await page.getByTestId('social-assets-details-copy').click();
  await expectTold('Copied to clipboard');
  assert.match(await page.evaluate(() => navigator.clipboard.readText()), /I put one Encore aside/);
  await look('shared stories');

  const save = async () => {
    await page.getByTestId('social-assets-details-image-download-icon').click();
    await page.getByTestId('social-assets-details-image-downloadOptions-1').click();
  };
  const saved = page.waitForEvent('download');
  await save();
  assert.match((await saved).suggestedFilename(), /^[\da-f-]{36}\.jpg$/);
  await expectTold(START, 'Saved to your photos.');

  await page.route('**/scenes/vanity-mirror.jpg', (route) => route.fulfill({ status: 500, body: 'Out of order' }));
  await save();
  await expectTold(START, 'The download didn’t work. Please try again.');
});
