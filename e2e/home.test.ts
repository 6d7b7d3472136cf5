import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { findConnection, journey, type Journey, loseConnection, seeWholeHome, seeRoute } from './harness.ts';

const names = ['HomePage', 'HomePageLessons', 'HomePageSocialMedia', 'Trapdoors', 'WelcomeBanner'];
const askedOfHome = ({ backend }: Journey) =>
  backend.control.requests.flatMap(({ operation = '' }) => (names.includes(operation) ? operation : []));

async function readHeadings(page: Page) {
  const headings = await page.getByRole('heading').all();
  const found = await Promise.all(
    headings.map(async (heading) => ({ text: await heading.textContent(), box: await heading.boundingBox() })),
  );
  return found.sort((one, other) => one.box!.y - other.box!.y).map(({ text }) => text);
}

async function pullDown(page: Page) {
  const finger = await page.context().newCDPSession(page);
  const move = (type: 'touchStart' | 'touchMove', y: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 195, y }] });
  await move('touchStart', 100);
  for (let y = 120; y <= 300; y += 20) await move('touchMove', y);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

async function signOut(page: Page) {
  await page.getByTestId('more-tab').click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await page.getByLabel('Email or employee ID').waitFor();
}

const firstBanners = ['Red is back', 'Three drops', 'Say hello better', 'This month, live'];
const more = ['For you', 'My Brands', 'News & Trends'];

journey('a new user and then a returning one are greeted, and find the same page with their own lessons', async (journey) => {
  const { page, backend, signIn, look } = journey;
  await signIn('june@example.com');
  await seeWholeHome(page);
  await look('home new user');
  assert.deepEqual(await readHeadings(page), [...firstBanners, 'Welcome, June!', 'My lessons', ...more]);
  assert.match((await page.getByTestId('home-welcome-banner-lessons').textContent())!, /^0 \/ \d+Lessons$/);

  await signOut(page);
  backend.control.requests = [];
  await signIn();
  await seeWholeHome(page);
  await look('home returning user');
  assert.deepEqual(await readHeadings(page), [...firstBanners, 'Welcome back, Mia!', 'My lessons', 'Keep learning', ...more]);
  for (const name of ['HomePage', 'HomePageSocialMedia', 'Trapdoors']) assert.equal(backend.control.operations(name).length, 1, name);
  // A list is asked for once more when another one arrives while it is on its way.
  const lists = backend.control.operations('HomePageLessons').map(({ variables }) => JSON.stringify(variables));
  assert.equal(new Set(lists).size, 2);
});

journey('a lesson opens and leads back to the page as it was; the profile opens over the menu', async (journey) => {
  const { page, backend, signIn } = journey;
  await signIn();
  await seeWholeHome(page);
  const card = page.getByTestId('home-courses-for-you-lessons-item-0');
  const name = 'Finding the Right Red';
  await card.getByText(name).click();
  await page.getByTestId('lesson-details').or(page.getByRole('heading', { name })).first().waitFor();

  backend.control.requests = [];
  const refreshed = page.waitForResponse((response) => response.request().postData()?.includes('"WelcomeBanner"') ?? false);
  await page.getByRole('button', { name: 'Back' }).first().click();
  await refreshed;
  assert.ok(await card.isVisible());
  assert.deepEqual(askedOfHome(journey), ['WelcomeBanner']);

  await page.getByTestId('home-welcome-banner-badges').click();
  await seeRoute(page, 'Profile');
  await page.getByTestId('more-tab').click();
  await seeRoute(page, 'More overlay');
});

journey('pictures go on by themselves until somebody touches them', async ({ page, backend, signIn }) => {
  const { banners } = backend.state.content;
  backend.state.content.banners = banners.filter(({ content }) => !content?.mobile?.video);
  await page.clock.install();
  await signIn();
  await seeWholeHome(page);
  const seeBanner = (place: number, timeout?: number) =>
    page.locator(`[data-testid=home-hero-banner-pagination-${place}][aria-selected=true]`).waitFor({ timeout });
  await seeBanner(0);
  await page.clock.fastForward(8000);
  await seeBanner(1);
  await page.getByTestId('home-hero-banner-1').tap({ position: { x: 20, y: 300 } });
  await page.clock.fastForward(8000);
  await assert.rejects(seeBanner(2, 1500), { name: 'TimeoutError' });
});

journey('one banner shows its film, the others their pictures', async ({ page, signIn, look }) => {
  await signIn();
  await seeWholeHome(page);
  await page.getByTestId('home-hero-banner-pagination-1').click();
  const film = page.getByTestId('home-hero-banner-1-video');
  const isPaused = (wanted: boolean) =>
    page.waitForFunction(
      (paused) => document.querySelector<HTMLVideoElement>('[data-testid=home-hero-banner-1-video]')?.paused === paused,
      wanted,
    );
  await isPaused(false);
  await look('home film');
  await page.getByRole('button', { name: 'Pause' }).click();
  await isPaused(true);
  await page.getByRole('button', { name: 'Play', exact: true }).first().click();
  await isPaused(false);

  await page.getByTestId('home-hero-banner-pagination-2').click();
  await isPaused(true);
  assert.equal(await film.count(), 1);
  assert.match((await page.getByTestId('home-hero-banner-2-image').locator('img').getAttribute('src'))!, /hello-tall/);
});

journey('what fails on home says so in its place, and comes with a press or with the internet', async (journey) => {
  const { page, backend, signIn, look } = journey;
  const parts = ['WelcomeBanner', 'HomePageLessons', 'Trapdoors'];
  backend.control.faults = parts.map((match) => ({ match, kind: 'graphqlError', code: '500' }));
  await signIn();
  const missing = ['home-welcome-banner-failure', 'home-courses-failure', 'home-trapdoors-failure'];
  for (const part of missing) await page.getByTestId(part).waitFor();
  await look('home parts failed');
  backend.control.faults = [];
  await page.getByTestId('home-trapdoors-failure-button').click();
  await seeWholeHome(page);

  await loseConnection(page);
  await page.getByTestId('home-screen-no-internet-no-internet-label').waitFor();
  await findConnection(page);
  await page.getByTestId('home-courses-for-you-lessons-item-0').waitFor();
  await page.getByTestId('home-welcome-banner-badges').waitFor();
  for (const part of missing) assert.equal(await page.getByTestId(part).count(), 0);
});

journey(
  'a page that could not load says so, fills with a pull, and stays whole without internet, also after a restart',
  async (journey) => {
    const { page, backend, signIn, open, look } = journey;
    backend.control.faults = [{ match: 'HomePage', kind: 'status', status: 500 }];
    await signIn();
    const failure = page.getByTestId('home-screen-load-failure');
    await failure.waitFor();
    await seeWholeHome(page);
    await look('home failed');
    backend.control.faults = [];
    await pullDown(page);
    await page.getByRole('heading', { name: 'My Brands' }).waitFor();
    await failure.waitFor({ state: 'detached' });

    await loseConnection(page);
    await page.getByText('No internet').waitFor();
    await pullDown(page);
    await look('home offline');
    assert.ok(await page.getByRole('heading', { name: 'My Brands' }).isVisible());

    await open();
    await seeWholeHome(page);
    await look('home started offline');
    assert.equal(await failure.count(), 0);
  },
);

journey('neither a first start nor a later one asks for the same thing again', async ({ page, backend, open, signIn }) => {
  const seeRepeated = async () => {
    // Some of a start's work waits for up to six seconds.
    await page.waitForTimeout(8000);
    const asked = backend.control.requests.map(({ operation, path, variables }) => `${operation ?? path} ${JSON.stringify(variables)}`);
    backend.control.requests = [];
    return [...new Set(asked.filter((request, place) => asked.indexOf(request) !== place).map((request) => request.split(' ')[0]))];
  };
  await signIn();
  // Each step of the login looks anew whether the person may sign in, and the brand is kept for a start without internet.
  const onPurpose = ['GetUserInfo', 'PageBrands'];
  assert.deepEqual((await seeRepeated()).filter((name) => !name!.startsWith('/brand-theme-settings')).sort(), onPurpose);
  await open();
  assert.deepEqual(await seeRepeated(), []);
});
