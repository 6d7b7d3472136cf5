import type { Page } from 'playwright-core';
import { journey, readOn, seeRoute } from './harness.ts';

/** What a screen reader speaks of now */
const hear = (page: Page, text: string) =>
  page.waitForFunction((wanted) => {
    const { ariaLabel, textContent, tagName } = document.activeElement!;
    return tagName !== 'BODY' && (ariaLabel ?? textContent)?.includes(wanted);
  }, text);

const seeTitle = (page: Page, title: string) => page.waitForFunction((wanted) => document.title === `${wanted} – Zaq`, title);

journey('whoever hears the app is told where they are, and goes on from there when what they used is gone', async ({ page, signIn }) => {
  await signIn();
  await hear(page, 'Welcome back, Mia!');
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
});
