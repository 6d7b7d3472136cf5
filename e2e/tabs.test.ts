import { journey, until } from './harness.ts';

journey('a second tab shows what the first one downloads, and can stop it', async ({ page, backend, signIn }) => {
  const film = /\.mp4/;
  let isAsked = false;
  let isStopped = false;
  await page.route(film, () => void (isAsked = true));
  page.on('requestfailed', (request) => (isStopped ||= film.test(request.url())));
  await signIn();
  await page.getByTestId('more-tab').click();
  await page.getByTestId('settings').click();
  await page.getByText('Downloads', { exact: true }).click();
  await page.getByRole('switch').click();

  const other = await page.context().newPage();
  await other.goto(backend.url);
  await other.getByTestId('more-tab').click();
  await other.getByTestId('my-library').click();
  const marks = other.getByTestId(/^bookmarks-card-.*download-status$/);
  await marks.first().waitFor();
  await until(() => isAsked);

  // The film never arrives. One of the items waits for it.
  let paused = marks.first();
  for (const mark of await marks.all()) {
    if (isStopped) break;
    if ((await mark.getByTestId(/-success$/).count()) > 0) continue;
    paused = mark;
    await mark.click();
    // A busy machine takes a while to stop it, and the next press would meet another item.
    for (let wait = 0; wait < 30 && !isStopped; wait += 1) await other.waitForTimeout(100);
  }
  await until(() => isStopped);
  await page.unroute(film);
  // Until its two bars show, a press would stop it once more.
  const done = paused.getByTestId(/-success$/);
  await paused.locator('rect').or(done).first().waitFor();
  await paused.click();
  // Those behind it have gone on meanwhile, and it waits for its turn.
  await done.waitFor({ timeout: 60_000 });
});
