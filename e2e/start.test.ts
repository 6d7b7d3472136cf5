import assert from 'node:assert/strict';
import { journey } from './harness.ts';

journey('the app starts', async ({ page, open, look }) => {
  await open();
  await page.getByText('Zaq').waitFor();
  await look('start');
  assert.ok(true);
});
