/*
 * Gives the benchmarks a common phone: its screen, a signed-in start, the way back from a page,
 * and the selectors and number formats they share. Each opened phone is a browser context of its
 * own, which the caller closes through its page.
 */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';

export const phone = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  locale: 'en-US',
} satisfies BrowserContextOptions;

export async function openPhone(browser: Browser): Promise<Page> {
  const page = await (await browser.newContext(phone)).newPage();
  page.setDefaultTimeout(60_000);
  return page;
}

/**
 * The password field is awaited after the email is sent. Done only when home's first card is free
 * of its veil.
 */
export async function signIn(page: Page, address: string): Promise<void> {
  await page.goto(address);
  await page.getByLabel('Email or employee ID').fill('mia@example.com');
  await page.keyboard.press('Enter');
  await page.getByLabel('Password', { exact: true }).fill('Sample-pass1');
  await page.keyboard.press('Enter');
  await page.locator(firstCard).waitFor();
}

/**
 * Waits for the title first, so that the back button is that of the opened page; the last one in
 * the document is taken.
 */
export async function goBack(page: Page, title: string) {
  await page.locator(title).first().waitFor();
  await page.locator('[data-testid$="back-button"]:not([data-testid*="floating"])').last().tap();
  await page.locator(title).first().waitFor({ state: 'detached' });
}

export const byTestID = (id: string) => `[data-testid="${id}"]`;
const free = ':not(:has([data-testid*="loading-overlay"]))';
/** On a home screen that has no veil over it any more */
export const firstCard = `#root${free} ${byTestID('home-courses-for-you-lessons-item-0-poster-image')}`;

/**
 * Sorts a copy. Of an even number of values it takes the upper middle one: 1, 2, 3, 4 gives 3.
 */
export const median = (values: readonly number[]): number => values.toSorted((a, b) => a - b)[values.length >> 1]!;

export const milliseconds = (value: number) => `${Math.round(value)} ms`.padStart(9);
