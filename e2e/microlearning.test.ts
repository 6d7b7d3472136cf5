import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { goBack, journey, phone, until } from './harness.ts';

const closeButton = (page: Page) => page.getByTestId('microlearning-screen-close');

/** Reads the only card of a module, and waits until that is recorded. */
async function read(page: Page, moduleId: string) {
  const module = page.getByTestId(`microlearning-module-${moduleId}-page`).frameLocator('iframe');
  await module.getByRole('button', { name: 'Done' }).click();
  await module.getByText('Saved').waitFor();
}

journey('a short lesson is chosen, played to its end and recorded', async ({ page, backend, signIn, look }) => {
  backend.state.settings.offeredMicrolearnings = 3;
  const { teaser, modules } = backend.state.content.microlearnings[1]!;
  await signIn();
  const chooser = page.getByRole('dialog');
  const go = chooser.getByRole('button', { name: 'Continue' });
  await go.waitFor();
  assert.ok(await go.isDisabled());
  await chooser.getByText(teaser.name).click();
  await look('microlearning chooser');
  await go.click();
  // Older browsers don't know the rule.
  const silencesHidden = await page.evaluate(() =>
    (document as unknown as { featurePolicy: { features(): string[] } }).featurePolicy
      .features()
      .includes('media-playback-while-not-visible'),
  );
  for (const [index, module] of modules.entries()) {
    await read(page, module.id);
    if (index === 0) {
      await look('microlearning slide');
      assert.equal(await page.title(), `${teaser.name} – Zaq`);
    }
    // A module that was left would speak on.
    else await page.getByTestId(`microlearning-module-${modules[index - 1]!.id}-page`).waitFor({ state: 'detached' });
    // The last module of the lesson isn't recorded before somebody has read it.
    if (index === 1) assert.equal(await page.getByTestId(`microlearning-module-${modules[2]!.id}-page`).count(), 0);
    const speech = await page
      .getByTestId(`microlearning-module-${module.id}-page`)
      .frameLocator('iframe')
      .locator('body')
      .evaluateHandle(async (_, film) => {
        const playing = Object.assign(document.createElement('video'), { src: film, loop: true });
        await playing.play();
        return playing;
      }, `${backend.url}/videos/brushes.mp4`);
    // The line is dead for the moment in which the second module would load.
    await page.context().setOffline(index === 0);
    await page.getByTestId(`microlearning-segment-${index + 1}`).click();
    if (silencesHidden) await until(() => speech.evaluate(({ paused }) => paused));
    if (index > 0) continue;
    await page.getByTestId(`microlearning-module-${modules[1]!.id}-failure-button`).waitFor();
    // It loads anew by itself.
    await page.context().setOffline(false);
  }
  await page.getByText(`You’ve completed “${teaser.name}”`).waitFor();
  await look('microlearning outcome');
  await page.goBack();
  await page.getByTestId('microlearning-complete').click();
  await page.getByTestId('home-tab').waitFor();
  assert.equal(await page.getByTestId('microlearning-screen').count(), 0);
  const recorded = JSON.stringify([...backend.state.people.statements.values()]);
  assert.ok(modules.every(({ uuid }) => recorded.includes(uuid)));
});

journey('whoever opens a link reads its page, and is offered the short lessons back at home', async ({ page, backend, open, signIn }) => {
  await signIn();
  backend.state.settings.offeredMicrolearnings = 3;
  const { id, name } = backend.state.content.products[0]!.teaser;
  const dialog = page.getByRole('dialog');
  for (let start = 0; start < 3; start += 1) {
    backend.control.requests = [];
    await open(`/products/${id}`);
    await page.getByTestId('product-brand-title').getByText(name!).waitFor();
    await until(() => backend.control.operations('Microlearnings').length > 0);
    await page.waitForLoadState('networkidle');
    await goBack(page);
    await dialog.getByRole('button', { name: 'Continue' }).waitFor();
  }
});

journey(
  'on a phone that lies on its side, any of the short lessons can be chosen',
  async ({ page, backend, signIn, look }) => {
    backend.state.settings.offeredMicrolearnings = 5;
    await signIn();
    await page.getByTestId('microlearning-option-4-text').click();
    await look('microlearning chooser on its side');
    await page.getByTestId('microlearning-continue').click();
    await page.getByTestId('microlearning-screen').waitFor();
  },
  { ...phone, viewport: { width: 667, height: 375 } },
);

journey('a short lesson that fails to load can be tried again and closed', async ({ page, backend, open, signIn, look }) => {
  await signIn();
  backend.state.settings.offeredMicrolearnings = 1;
  backend.control.faults = [{ match: 'MicrolearningDetails', kind: 'status', status: 503 }];
  await open();
  const retry = page.getByTestId('microlearning-failure-button');
  await retry.waitFor();
  await look('microlearning failed');
  backend.control.faults = [];
  await retry.click();
  await page.locator('iframe').waitFor();
  await closeButton(page).click();
  await page.getByTestId('microlearning-screen').waitFor({ state: 'detached' });
});
