import assert from 'node:assert/strict';
import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { journey, readOn, seeRoute, seeWholeHome } from './harness.ts';

/** What a screen reader speaks of now */
const hear = (page: Page, text: string) =>
  page.waitForFunction((wanted) => {
    const { ariaLabel, textContent, tagName } = document.activeElement!;
    return tagName !== 'BODY' && (ariaLabel ?? textContent)?.includes(wanted);
  }, text);

const seeTitle = (page: Page, title: string) => page.waitForFunction((wanted) => document.title === `${wanted} – Zaq`, title);

journey(
  'whoever hears the app is told where they are, and goes on from there when what they used is gone',
  async ({ page, backend, signIn, open }) => {
    await signIn();
    await hear(page, 'Welcome back, Mia!');
    // Extensions of the browser leave dialogs of their own in the page.
    await page.evaluate(() => document.body.append(Object.assign(document.createElement('div'), { role: 'dialog' })));
    const course = page.getByTestId('home-courses-for-you-lessons-item-0');
    await readOn(page, course);
    await course.click();
    await seeRoute(page, 'Lesson details');
    await hear(page, 'Finding the Right Red');
    await seeTitle(page, 'Finding the Right Red');
    await page.goBack();
    await hear(page, 'Finding the Right Red, Course');
    await seeTitle(page, 'Welcome back, Mia!');

    await page.getByTestId('more-tab').click();
    await page.getByTestId('settings').click();
    await hear(page, 'Settings');
    await page.getByTestId('settings-edit').click();
    await hear(page, 'Personal data');
    await page.getByRole('switch').first().click();
    await page.getByTestId('settings-personal-data-save').click();
    await hear(page, 'Change Photo');

    await open('/events');
    await hear(page, 'Events');
    await seeTitle(page, 'Events');

    // Nothing on the player's page takes the focus.
    const film = backend.state.content.resources.find(({ teaser }) => teaser.name?.startsWith('Application Film'))!;
    await open(`/resources/${film.teaser.id}`);
    await page.getByTestId('resource-video').click();
    await page.getByTestId('video-player-time-left').getByText('00:01').waitFor();
    await page.goBack();
    await hear(page, 'Play Application Film');
  },
);

async function judge(page: Page, where: string) {
  await page.evaluate(axe.source);
  const found = await page.evaluate(async () => {
    const { violations, passes } = await (window as unknown as { axe: typeof axe }).axe.run();
    const faults = violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.slice(0, 300)}`));
    return { faults, passed: passes.length };
  });
  assert.ok(found.passed > 10, `${where} was judged`);
  assert.deepEqual(found.faults, [], where);
}

journey('the pages that share all components have no serious fault for screen readers', async ({ page, signIn, open }) => {
  await open();
  await page.getByLabel('Email or employee ID').fill('nobody');
  await page.keyboard.press('Enter');
  await page.getByTestId('login-email-error').waitFor();
  await judge(page, 'login');
  await signIn();
  await seeWholeHome(page);
  await judge(page, 'home');
  await open('/products');
  await page.getByTestId('products-card-0').waitFor();
  await page.getByTestId('products-sort-button').click();
  await page.getByRole('dialog').waitFor();
  await judge(page, 'a dialog');
  await page.keyboard.press('Escape');
  await page.getByTestId('products-filter-button').click();
  await page.getByTestId('filter-results-footer-show-button').waitFor();
  await judge(page, 'filters');
  await open('/lessons/step-2-2501?type=LearningPath');
  await page.getByTestId('lesson-path-comments-leave-comment').waitFor();
  await judge(page, 'a learning path');
  await open();
  await page.getByTestId('more-tab').click();
  await judge(page, 'more');
  await page.getByTestId('settings').click();
  await page.getByTestId('settings-edit').click();
  await page.getByTestId('settings-personal-data-save').waitFor();
  await judge(page, 'a form');
});
