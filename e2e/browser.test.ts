import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey, journeyForAll, seeModuleClosed, seeRoute } from './harness.ts';

const signOut = (page: Page) => page.getByRole('button', { name: 'Sign out' });

journey('the splash screen shows before any script runs, and stays until the app has a screen', async ({ page, open, look }) => {
  const scripts = Promise.withResolvers<void>();
  const update = Promise.withResolvers<void>();
  await page.route(/_expo.*\.js/, (route) => scripts.promise.then(() => route.continue()));
  await page.route(/mobile-versions/, (route) => update.promise.then(() => route.continue()));
  const opened = open();
  const splash = page.locator('#splash');
  await page.waitForFunction(() => document.querySelector<HTMLImageElement>('#splash img')?.naturalWidth);
  await look('splash');
  const asked = page.waitForRequest(/mobile-versions/);
  scripts.resolve();
  await opened;
  await asked;
  assert.ok(await splash.isVisible());
  update.resolve();
  await page.getByLabel('Email or employee ID').waitFor();
  await splash.waitFor({ state: 'detached' });
  // Companies' proxies and extensions put bars on top of pages.
  const isWhole = await page.evaluate(() => {
    document.body.prepend(Object.assign(document.createElement('p'), { textContent: 'This page was checked' }));
    return document.getElementById('root')!.getBoundingClientRect().bottom === innerHeight;
  });
  assert.ok(isWhole);
});

journey('the browser’s back button closes dialogs, steps back, and leaves only from the first screen', async (journey) => {
  const { page, signIn, open, look } = journey;
  await signIn();
  await page.goto('about:blank');
  await open('/lessons/step-2-2501?type=LearningPath');
  // An earlier version has left its own marks in the tab.
  await page.evaluate(() => {
    history.replaceState('ground', '');
    history.pushState('guard', '');
  });
  // Extensions of the browser leave dialogs of their own there.
  const foreign = await page.evaluateHandle(() => {
    const dialog = Object.assign(document.createElement('div'), { role: 'dialog', ariaModal: 'true', hidden: true });
    document.body.append(dialog);
    return dialog;
  });
  await page.getByRole('heading', { name: 'From Hello to See You Soon' }).click();
  await page.goBack();
  await seeRoute(page, 'Home screen');
  await foreign.evaluate((dialog) => dialog.remove());

  const search = page.getByTestId('home-screen-top-search-button');
  await search.press('Enter');
  await seeRoute(page, 'Search overlay');
  await page.goBack();
  await seeRoute(page, 'Home screen');
  await page.waitForFunction(() => document.activeElement?.matches('[data-testid=home-screen-top-search-button]'));

  await page.getByTestId('more-tab').press('Enter');
  await signOut(page).press('Enter');
  const dialog = page.getByRole('dialog');
  await dialog.waitFor();
  await look('dialog before back');
  await page.goBack();
  await dialog.waitFor({ state: 'detached' });
  await seeRoute(page, 'More overlay');
  assert.ok(await signOut(page).evaluate((button) => button === document.activeElement));
  await page.goBack();
  await seeRoute(page, 'Home screen');
  await look('back at home');

  // The first press comes while the dialog fades in, the second as soon as it is closed.
  await page.getByTestId('more-tab').click();
  await signOut(page).click();
  const covered = page.locator('#root[inert]');
  await covered.waitFor({ state: 'attached' });
  await page.goBack();
  await covered.waitFor({ state: 'detached' });
  await page.goBack();
  await seeRoute(page, 'Home screen');

  await page.getByTestId('more-tab').click();
  await signOut(page).click();
  await dialog.getByRole('button', { name: 'Sign out' }).click();
  await page.getByLabel('Email or employee ID').waitFor();
  await page.goBack();
  await page.waitForURL('about:blank');
  await page.goForward();
  await page.getByLabel('Email or employee ID').waitFor();
});

/** Runs in the page. Browsers translate each text as it comes, and put an element in its place. */
function translate() {
  const replaceTexts = () => {
    const walker = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    const texts: Text[] = [];
    while (walker.nextNode()) texts.push(walker.currentNode as Text);
    for (const text of texts.filter(({ parentElement }) => parentElement?.matches('#root :not(font)'))) {
      const translated = document.createElement('font');
      translated.append(text.data);
      text.replaceWith(translated);
    }
  };
  new MutationObserver(replaceTexts).observe(document, { childList: true, characterData: true, subtree: true });
}

journey('whoever has the browser translate the app can search and filter', async ({ page, signIn, open }) => {
  await page.addInitScript(translate);
  await signIn();
  await page.getByTestId('home-screen-top-search-button').click();
  const suggestion = page.getByTestId('search-suggestions-link-0').filter({ visible: true });
  for (const letter of 'lipst') {
    await page.keyboard.type(letter);
    await suggestion.waitFor();
    await page.waitForTimeout(500);
  }
  await suggestion.getByText('Lipst', { exact: true }).waitFor();

  await open('/products');
  await page.getByRole('button', { name: /^Filter/ }).click();
  for (const count of [1, 2]) {
    await page.getByRole('checkbox', { checked: false }).first().click();
    await page.getByTestId('filter-results-counter').getByText(`(${count})`).waitFor();
  }
});

journey('after a lesson whose pages have addresses of their own, the back button leads on at once', async (journey) => {
  const { page, backend, signIn, open } = journey;
  const { teaser } = backend.state.content.lessons.find(({ modules }) => modules.length > 0)!;
  await page.route(/\/modules\//, (route) =>
    route.fulfill({ contentType: 'text/html', body: '<a href="#/2">Two</a> <a href="#/3">Three</a>' }),
  );
  await signIn();
  await page.goto('about:blank');
  const read = async () => {
    await open(`/lessons/${teaser.id}?type=Course`);
    await page.getByTestId('lesson-path-launch').click();
    for (const name of ['Two', 'Three']) await page.frameLocator('iframe').getByText(name).click();
  };
  await read();
  await page.getByTestId('web-view-close').click();
  await seeModuleClosed(page);
  await page.goBack();
  await seeRoute(page, 'Home screen');
  await page.goBack();
  await page.waitForURL('about:blank');
  // Whoever comes back may be somebody else.
  await page.goForward();
  assert.equal(new URL(page.url()).pathname, '/');

  await read();
  await page.reload();
  await page.getByRole('heading', { name: teaser.name }).first().click();
  await page.goBack();
  await seeRoute(page, 'Home screen');
});

journeyForAll('the browser’s back button leads to the page before also where the tab’s history is full', async ({ page, open }) => {
  for (let count = 1; count <= 50; count += 1) await page.goto(`about:blank?${count}`);
  await open();
  const field = page.getByLabel('Email or employee ID');
  await field.click();
  await page.goBack();
  await page.waitForURL('about:blank?50');

  await page.goForward();
  await field.click();
  await page.reload();
  await field.click();
  await page.goBack();
  await page.waitForURL('about:blank?50');
});
