import { scrollToEnd } from './hands.ts';
import { findConnection, journey, loseConnection, readOn, until } from './harness.ts';
import { patience } from './patience.ts';

journey('what a shop needs stands in tabs, and a link opens one of them', async ({ page, signIn, open, look }) => {
  await signIn();
  await open('/retail-operations/retail-store-manuals');
  await readOn(page, page.getByTestId('retail-operations-rsm-card-7'));
  await look('retail manuals');
  await scrollToEnd(page, -1);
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
  backend.control.faults = [
    { match: 'RetailOperationsLanding', kind: 'gap', path: 'rsm' },
    { match: 'PageRsm', kind: 'status', status: 500 },
  ];
  await open('/retail-operations/retail-store-manuals');
  const retry = page.getByRole('button', { name: 'Refresh' });
  await readOn(page, retry);
  await page.getByTestId('retail-operations-subnavigation-select').waitFor();
  await look('retail list failed');
  backend.control.faults = [];
  await retry.click();
  await page.getByTestId('retail-operations-rsm-card-0').waitFor();
});

journey('whoever has read on keeps the place when the internet comes back', async ({ page, backend, signIn, open }) => {
  const { control, state } = backend;
  const { content } = state;
  content.resources = [1, 2, 3, 4].flatMap((round) =>
    content.resources.map((item) => ({ ...item, teaser: { ...item.teaser, id: `${item.teaser.id}${round}` } })),
  );
  await signIn();
  await open('/retail-operations/resources');
  const more = page.getByTestId('retail-operations-resources-more-results-button');
  await readOn(page, more);
  await more.click();
  const last = page.getByTestId('retail-operations-resources-card-13');
  await last.waitFor();
  await loseConnection(page);
  await more.waitFor({ state: 'detached' });
  const before = control.operations('PageResources').length;
  await findConnection(page);
  await until(() => control.operations('PageResources').length > before);
  await page.getByTestId('retail-operations-resources-more-loading').waitFor({ state: 'detached' });
  await last.waitFor({ timeout: patience(1000) });
});
