import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey, systemBars } from './harness.ts';

/** What a finger on the phone's own bars would press in the app */
const pressableBehindBars = (page: Page) =>
  page.evaluate(({ top, bottom }) => {
    const found = new Set<string>();
    for (let x = 2; x < innerWidth; x += 8) {
      for (const y of [2, top - 2, innerHeight - bottom + 2, innerHeight - 2]) {
        const control = document.elementFromPoint(x, y)?.closest('a, button, input, iframe, [tabindex="0"]');
        if (control) found.add(control.textContent || control.outerHTML);
      }
    }
    return [...found];
  }, systemBars);

const smallest = { viewport: { width: 320, height: 640 }, hasTouch: true, isMobile: true };

journey(
  'what must be pressed lies clear of the phone’s own bars',
  async ({ page, signIn, open, look }) => {
    const seeClear = async (testID: string) => {
      await page.getByTestId(testID).filter({ visible: true }).first().waitFor();
      await look(`bars ${testID}`);
      assert.deepEqual(await pressableBehindBars(page), [], testID);
    };
    await open();
    await page.getByLabel('Email or employee ID').fill('unconfirmed@example.com');
    await page.keyboard.press('Enter');
    await seeClear('login-password-help');
    await page.getByLabel('Password', { exact: true }).fill('Sample-pass1');
    await page.keyboard.press('Enter');
    await seeClear('auth-error-language-help-help');

    await signIn();
    await seeClear('home-tab');
    await open('/products');
    await page.getByTestId('products-sort-button').click();
    await seeClear('products-sort-button-Title-DESC');
    await page.getByTestId('products-sort-button-Title-DESC').click();
    await page.getByTestId('products-filter-button').click();
    await seeClear('filter-results-footer-show-button');

    await open('/lessons/2001');
    await page.getByTestId('lesson-path-launch').click();
    await page.frameLocator('iframe').getByRole('button', { name: 'Next', exact: true }).waitFor();
    await seeClear('web-view-close');
  },
  smallest,
);
