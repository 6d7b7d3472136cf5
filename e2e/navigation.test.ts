import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { goBack, haveFingerprint, journey, phone, seeRoute, seeWholeHome, tablet } from './harness.ts';

// The page is titled after the route that is open.
const press = (page: Page, tab: string) => page.getByTestId(`${tab}-tab`).click();
const isSelected = (page: Page, tab: string) => page.getByTestId(`${tab}-tab`).getAttribute('aria-selected');

journey('tabs keep their place, sections open above them, and a second press leads to a tab’s first screen', async (journey) => {
  const { page, signIn, open, look } = journey;
  await signIn();
  await seeRoute(page, 'Home screen');
  await look('frame home');

  await open('/lessons/list');
  await seeRoute(page, 'Lessons List');
  for (const [tab, route] of [
    ['brands', 'Brands overlay'],
    ['consumers', 'Consumers overlay'],
    ['selling-tips', 'SellingTips overlay'],
  ] as const) {
    await press(page, tab);
    await seeRoute(page, route);
    await goBack(page);
    await seeRoute(page, 'Lessons List');
    assert.equal(await isSelected(page, 'home'), 'true');
  }

  await press(page, 'more');
  await seeRoute(page, 'More overlay');
  await look('frame more');
  const reachable = (testID: string) =>
    page.getByTestId(testID).evaluate((element) => {
      element.focus();
      return document.activeElement === element;
    });
  assert.deepEqual([await reachable('sign-out'), await reachable('home-screen-top-search-button')], [true, false]);
  await press(page, 'home');
  await seeRoute(page, 'Home screen');
  assert.equal(await isSelected(page, 'home'), 'true');

  await open('/videos');
  await seeRoute(page, 'Videos listing');
  await goBack(page);
  await seeRoute(page, 'Home screen');
});

journey('a link leads to its lesson after the login and the fingerprint offer, and only once', async ({ page, open }) => {
  await haveFingerprint(page);
  await open('/lessons/step-2-2501?type=LearningPath');
  await page.getByLabel('Email or employee ID').fill('mia@example.com');
  await page.keyboard.press('Enter');
  await page.getByLabel('Password', { exact: true }).fill('Sample-pass1');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Turn on Fingerprint' }).click();
  await page.getByRole('heading', { name: 'From Hello to See You Soon' }).waitFor();

  await goBack(page);
  await press(page, 'more');
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await page.getByText('Welcome back, Mia!').waitFor();
  await seeRoute(page, 'Home screen');
  await page.reload();
  await seeWholeHome(page);
  await seeRoute(page, 'Home screen');
});

journey('a reload finds the page again, also for whoever has to sign in first', async ({ page, backend, signIn }) => {
  await signIn();
  await page.getByTestId('home-courses-for-you-lessons-item-0-poster-image').tap();
  await page.waitForURL(/\/lessons\/\d+/);
  const address = page.url();
  backend.state.people.sessions.closeAll(backend.control.account('mia@example.com').user.id);
  await page.reload();
  await page.getByLabel('Email or employee ID').fill('mia@example.com');
  await page.keyboard.press('Enter');
  await page.getByLabel('Password', { exact: true }).fill('Sample-pass1');
  await page.keyboard.press('Enter');
  await seeRoute(page, 'Lesson details');
  await page.waitForURL(address);

  await page.getByTestId('lesson-path-launch').click();
  await page.getByTestId('web-view-close').waitFor();
  assert.equal(page.url(), address);
  await page.getByTestId('web-view-close').click();
  await goBack(page);
  await page.waitForURL((url) => url.pathname === '/');
});

journey('a double tap on what closes a page presses nothing on the page below', async ({ page, signIn }) => {
  await signIn();
  await seeWholeHome(page);
  await page.getByTestId('home-courses-for-you-lessons-item-0-poster-image').tap();
  await seeRoute(page, 'Lesson details');
  const isReachedAtOnce = await page.getByRole('button', { name: 'Back' }).evaluate(async (button: HTMLElement) => {
    const { x, y, width, height } = button.getBoundingClientRect();
    const below = document.createElement('button');
    below.style.cssText = `position: fixed; z-index: 99; left: ${x}px; top: ${y}px; width: ${width}px; height: ${height}px`;
    document.querySelector('[data-testid="home-screen-top-search-button"]')!.closest('[inert]')!.firstElementChild!.append(below);
    const isReached = () => document.elementFromPoint(x + width / 2, y + height / 2) === below;
    const nextFrame = () => new Promise(requestAnimationFrame);
    button.click();
    while (below.closest('[inert]')) await nextFrame();
    const atOnce = isReached();
    while (!isReached()) await nextFrame();
    return atOnce;
  });
  assert.equal(isReachedAtOnce, false);
});

journey(
  'the second half of a double click on a card marks no text on the page that it opens',
  async ({ page, signIn, open }) => {
    // A slow machine presses later than any double click does.
    await page.addInitScript(() => {
      const { setTimeout } = window;
      Object.assign(window, { setTimeout: (run: () => void, time?: number) => setTimeout(run, time === 400 ? 4000 : time) });
    });
    await signIn();
    await open('/products');
    // The pointer stays there for the second half.
    await page.getByTestId('products-card-0').click({ position: { x: 40, y: 40 } });
    await seeRoute(page, 'SPP');
    await page.mouse.down({ clickCount: 2 });
    await page.mouse.up({ clickCount: 2 });
    await page.getByText('Overview').waitFor();
    assert.equal(await page.evaluate(() => String(getSelection())), '');
  },
  { viewport: phone.viewport },
);

journey('an address that the app does not know leads home, in the same tab', async ({ page, signIn, open }) => {
  await signIn();
  await open('/no/such/page');
  await seeWholeHome(page);
  await seeRoute(page, 'Home screen');
  await page.waitForTimeout(1000);
  assert.equal(page.context().pages().length, 1);
});

journey(
  'a tablet turns and keeps the open screen',
  async ({ page, signIn, look }) => {
    await signIn();
    await press(page, 'more');
    await seeRoute(page, 'More overlay');
    await look('frame tablet');
    await page.setViewportSize({ width: 1180, height: 820 });
    await page.waitForFunction(() => document.querySelector('[data-testid="more-tab"]')!.getBoundingClientRect().bottom <= 820);
    await look('frame tablet turned');
    assert.equal(await isSelected(page, 'more'), 'true');
  },
  tablet,
);

journey('who must update cannot open the app again without it', async ({ page, backend, open, look }) => {
  backend.state.settings.outdatedBuild = 175;
  const store = page.context().waitForEvent('page');
  await page.context().route('https://store.example/**', (route) => route.fulfill({ body: 'The store' }));
  await open();
  await page.getByTestId('force-update-loading').waitFor();
  await look('frame update');
  assert.equal((await store).url(), 'https://store.example/zaq');

  await open();
  await store;
  await page.getByTestId('force-update-loading').waitFor();
  await page.waitForEvent('popup');
  assert.equal(await page.getByLabel('Email or employee ID').count(), 0);
  const checks = () => backend.control.requests.filter(({ path }) => path.endsWith('/mobile-versions.json')).length;
  assert.equal(checks(), 1);
});

journey('screens whose script did not arrive open once there is a connection', async ({ page, signIn }) => {
  const scripts = '**/later-*.js';
  await page.route(scripts, (route) => route.abort());
  const findConnection = async () => {
    await page.getByTestId('screen-spinner').waitFor();
    await page.unroute(scripts);
  };
  await Promise.all([signIn(), findConnection()]);
});

journey('a link to a list leaves the home screen behind it as it is', async ({ page, backend, signIn, open }) => {
  await signIn();
  await seeWholeHome(page);
  backend.control.requests = [];
  await open('/events');
  await seeRoute(page, 'Events');
  await goBack(page);
  await seeWholeHome(page);
  assert.equal(backend.control.operations('HomePage').length, 1);
});
