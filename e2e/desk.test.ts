import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { journey, readOn, routeOf, seeRoute, until } from './harness.ts';

const laptop = { viewport: { width: 1280, height: 585 } };

/** Drags with the mouse what lies at the middle of something, and lets go in the move. */
async function drag(page: Page, target: Locator, distance: number) {
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + distance, y + height / 2, { steps: 10 });
  await page.mouse.up();
}

journey(
  'a mouse drags the slides of a short lesson to its end',
  async ({ page, backend, signIn, open }) => {
    await signIn();
    backend.state.settings.offeredMicrolearnings = 1;
    await open();
    const { modules } = backend.state.content.microlearnings[0]!;
    for (const { id } of modules) {
      const frame = page.getByTestId(`microlearning-module-${id}-page`).locator('iframe');
      await frame.contentFrame().getByRole('button', { name: 'Done' }).click();
      await frame.contentFrame().getByText('Saved').waitFor();
      await drag(page, frame, -700);
    }
    await page.getByTestId('microlearning-complete').click();
    await seeRoute(page, 'Home screen');
  },
  laptop,
);

journey(
  'keys scroll the page that is seen, however it was opened, and bring into view what they reach',
  async ({ page, signIn, open, look }) => {
    await signIn();
    const scroll = async (mark: Locator, key: string) => {
      await mark.waitFor();
      const read = async () => (await mark.boundingBox())!.y;
      let before = Infinity;
      // The page may still glide from the key before.
      await until(async () => before === (before = await read()));
      await page.keyboard.press(key);
      await until(async () => (await read()) < before);
    };
    await page.getByTestId('home-courses-for-you-lessons-item-0').click();
    await seeRoute(page, 'Lesson details');
    for (const key of ['PageDown', 'Space', 'ArrowDown', 'End']) await scroll(page.getByTestId('lesson-path-comments'), key);
    await page.getByTestId('more-tab').click();
    await scroll(page.getByTestId('leadership'), 'End');
    await look('desk keys');

    await open('/products/1002');
    // Of this one, no more than the edge can be seen before.
    const card = page.getByTestId('product-related-products-item-5');
    await card.focus();
    await until(async () => {
      const { x, width } = (await card.boundingBox())!;
      return x + width <= 1366;
    });

    // Whoever comes back from another tab by the keyboard lets go of the key here, and reads on where they were.
    const isOutOfView = async () => (await card.boundingBox())!.y > 768;
    await page.mouse.move(600, 400);
    await page.mouse.wheel(0, -3000);
    await until(isOutOfView);
    await page.keyboard.up('Tab');
    assert.ok(await isOutOfView());
  },
  { viewport: { width: 1366, height: 768 } },
);

journey(
  'a mouse drags a row of cards to its last one, and opens none on the way',
  async ({ page, signIn, open, look }) => {
    await signIn();
    const row = page.getByTestId('home-courses-for-you-lessons-list');
    await readOn(page, row);
    await row.scrollIntoViewIfNeeded();
    await drag(page, row, -600);
    await drag(page, row, -600);
    assert.equal(await page.evaluate(() => String(getSelection())), '');
    assert.equal(await routeOf(page), 'Home screen');
    await look('desk row');
    await row.getByTestId(/-item-4$/).click();
    await seeRoute(page, 'Lesson details');
    // Nothing there can be dragged: the hand has slipped.
    await drag(page, page.getByTestId('more-tab'), 25);
    await seeRoute(page, 'More overlay');
    // Who leaves a card's button doesn't mean the card.
    await open('/products');
    const like = page.getByTestId('products-card-0-description-like-button');
    await like.scrollIntoViewIfNeeded();
    await drag(page, like, 40);
    const picture = page.getByTestId('products-card-1').locator('img').first();
    await page.mouse.wheel(0, -200);
    await until(async () => (await picture.boundingBox())!.y > 0);
    await drag(page, picture, 10);
    await page.getByTestId('product-brand-title').getByText('Daybreak Serum').waitFor();
  },
  laptop,
);

journey(
  'a mouse swipes a notification without opening it',
  async ({ page, signIn }) => {
    await signIn();
    await page.getByRole('button', { name: /^Notifications/ }).click();
    const first = page.getByTestId('notification-0');
    await first.waitFor();
    await drag(page, first, -300);
    await page.getByTestId('notification-0-delete').click();
    assert.equal(await routeOf(page), 'Notifications');
  },
  laptop,
);

journey(
  'beside a scroll bar, a brand’s cards stand in three columns',
  async ({ page, signIn, open, look }) => {
    await signIn();
    await open('/brands/1');
    const cards = page.getByTestId(/^brand-products-card-\d$/);
    await readOn(page, cards.nth(5));
    await look('desk brand');
    const places = await cards.evaluateAll((all) =>
      all.map((card) => card.getBoundingClientRect()).map(({ left, top }) => ({ left, top })),
    );
    assert.deepEqual(
      places.slice(0, 6).map(({ left }) => left),
      [0, 1, 2, 0, 1, 2].map((column) => places[column]!.left),
    );
    assert.equal(new Set(places.slice(0, 6).map(({ top }) => top)).size, 2);
  },
  laptop,
);

journey(
  'keys order a list, and go on from its old cards to those that it loads',
  async ({ page, signIn, open }) => {
    await signIn();
    await open('/products');
    const hasFocus = (target: Locator) => until(() => target.evaluate((element) => element.contains(document.activeElement)));
    await page.getByTestId('products-sort-button').press('Enter');
    const orders = page.getByRole('dialog').getByRole('radio');
    await orders.first().waitFor();
    await hasFocus(page.getByRole('radio', { checked: true }).or(orders.first()).first());
    await page.keyboard.press('ArrowDown');
    await hasFocus(orders.nth(1));
    await page.keyboard.press('Space');
    await orders.first().waitFor({ state: 'detached' });

    const cards = page.getByTestId(/^products-card-\d+$/);
    const more = page.getByTestId('products-more-results-button');
    await more.waitFor();
    const count = await cards.count();
    await more.press('Enter');
    await cards.nth(count).waitFor();
    await page.keyboard.press('Tab');
    await hasFocus(cards.nth(count));
  },
  laptop,
);

journey(
  'a key that is held too long presses nothing of what its press brings up',
  async ({ page, backend, open }) => {
    await open();
    await page.getByLabel('Email or employee ID').fill('mia@example.com');
    await page.keyboard.down('Enter');
    const password = page.getByLabel('Password', { exact: true });
    await until(() => password.evaluate((field) => field === document.activeElement));
    await page.keyboard.down('Enter');
    await page.keyboard.up('Enter');
    await page.keyboard.type('Sample-pass1');
    await page.keyboard.press('Enter');
    await page.getByTestId('home-tab').waitFor();
    assert.equal(backend.control.operations('Login').length, 1);

    await open('/products/1002');
    const write = page.getByTestId('product-comments-leave-comment');
    await write.press('Enter');
    await page.keyboard.type('Not yet');
    await page.keyboard.press('Escape');
    await write.focus();
    await page.keyboard.down('Enter');
    await page.getByTestId('comment-input').waitFor();
    await page.keyboard.down('Enter');
    await page.keyboard.up('Enter');
    await page.keyboard.type(' done');
    await page.keyboard.press('Enter');
    await until(() => backend.control.operations('CreateComment').length > 0);
    assert.equal(backend.control.operations('CreateComment')[0]!.variables?.comment, 'Not yet done');
  },
  laptop,
);

journey(
  'a film’s picture fits a low window; its player heeds the mouse, and Escape closes it',
  async ({ page, backend, signIn, open, look }) => {
    await signIn();
    const film = backend.state.content.resources.find(({ teaser }) => teaser.name?.startsWith('Application Film'))!;
    await open(`/resources/${film.teaser.id}`);
    const picture = page.getByTestId('resource-video');
    await picture.waitFor();
    await look('desk film');
    const { y, height } = (await picture.boundingBox())!;
    assert.ok(y + height / 2 < 700, 'the play sign is in view');
    await picture.click();
    const controls = page.getByTestId('video-player-player-controls');
    await controls.waitFor();
    await controls.waitFor({ state: 'detached' });
    await page.mouse.move(300, 300);
    await controls.waitFor();
    await look('desk player');
    await controls.waitFor({ state: 'detached' });
    await page.keyboard.press('Escape');
    await seeRoute(page, 'Resource details');
  },
  { viewport: { width: 1366, height: 768 } },
);

journey(
  'in a low window, and with the letters of 200 %, a mouse reaches the button of a page that has failed',
  async ({ page, backend, signIn, open, look }) => {
    await signIn();
    backend.control.faults = [{ match: 'ProductDetails', kind: 'status', status: 200, body: { data: null } }];
    for (const viewport of [
      { width: 1280, height: 550 },
      { width: 640, height: 292 },
    ]) {
      await page.setViewportSize(viewport);
      await open('/products/1002');
      await page.getByTestId('error-button').click();
      await look(`desk failure ${viewport.width}`);
    }
  },
  laptop,
);
