import assert from 'node:assert/strict';
import { journey } from './harness.ts';

journey('the gallery shows every family in the brand’s own fonts', async ({ page, open, look }) => {
  await open('/gallery');
  await page.getByRole('tab').first().waitFor();
  for (const tab of await page.getByRole('tab').all()) {
    await tab.click();
    await page.getByRole('tab', { selected: true, name: await tab.innerText() }).waitFor();
    await page.evaluate(() => document.fonts.ready);
    await look(`gallery ${await tab.innerText()}`);
  }
  const loaded = await page.evaluate(() => [...document.fonts].filter(({ status }) => status === 'loaded').map(({ family }) => family));
  assert.deepEqual(loaded, ['OptimaLTStd', 'OptimaLTStd-Bold', 'OptimaDisplay-Book', 'OptimaDisplay-Light']);
});
