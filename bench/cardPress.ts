import type { Browser } from 'playwright-core';
import { byTestID, firstCard, median, milliseconds, openPhone, signIn } from './phone.ts';

const RUNS = 9;

/** From a press on a card to its page, which has been open before */
export async function measureCardPress(browser: Browser, app: string): Promise<void> {
  const page = await openPhone(browser);
  await signIn(page, app);
  const times: number[] = [];
  for (let run = 0; run <= RUNS; run++) {
    const time = page.evaluate(
      (selector) =>
        new Promise<number>((resolve) => {
          document.addEventListener(
            'pointerup',
            ({ timeStamp }) => {
              const look = () => {
                if (document.querySelector(selector)?.getBoundingClientRect().height) resolve(performance.now() - timeStamp);
                else requestAnimationFrame(look);
              };
              look();
            },
            { capture: true, once: true },
          );
        }),
      byTestID('lesson-path-title'),
    );
    await page.locator(firstCard).tap();
    times.push(await time);
    await page.getByTestId('lesson-details-top-back-button').tap();
    await page.locator(byTestID('lesson-path-title')).waitFor({ state: 'detached' });
    // Within two seconds of the last press, a card takes another for a slip.
    await page.waitForTimeout(2100);
  }
  await page.context().close();
  console.log(`Card press to its page   ${milliseconds(median(times.slice(1)))}`);
}
