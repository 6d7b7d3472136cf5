import { failPart, journey, readOn } from './harness.ts';

journey('what a shop needs stands in tabs, and a link opens one of them', async ({ page, signIn, open, look }) => {
  await signIn();
  await open('/retail-operations/retail-store-manuals');
  await readOn(page, page.getByTestId('retail-operations-rsm-card-7'));
  await look('retail manuals');
  await page.mouse.wheel(0, -20_000);
  await look('retail top');
  await page.getByTestId('retail-operations-subnavigation-select').click();
  await page
    .getByTestId(/^retail-operations-subnavigation-tab-selector/)
    .getByText('Resources', { exact: true })
    .click();
  await page.getByText('Confirm', { exact: true }).click();
  await page.getByTestId('retail-operations-resources-card-0').click();
  await page.getByTestId('resource-intro-title').waitFor();
});

journey('a list that fails leaves the other tabs, and can be asked for again', async ({ page, backend, signIn, open, look }) => {
  await signIn();
  await failPart(page, 'RetailOperationsLanding', 'rsm');
  backend.control.faults = [{ match: 'PageRsm', kind: 'status', status: 500 }];
  await open('/retail-operations/retail-store-manuals');
  const retry = page.getByRole('button', { name: 'Refresh' });
  await readOn(page, retry);
  await page.getByTestId('retail-operations-subnavigation-select').waitFor();
  await look('retail list failed');
  backend.control.faults = [];
  await retry.click();
  await page.getByTestId('retail-operations-rsm-card-0').waitFor();
});
