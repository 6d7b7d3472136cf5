/*
 * Measures a brand's product list after filling it up to 1,000 entries in the backend's state. It
 * presses two category filters in turn and notes, for each press, when the filter shows as
 * selected, when the new list appears, and the longest frame in that second. After that it loads
 * the whole list and scrolls through it. The added products stay in the backend, so whatever is
 * measured on it later meets them too.
 */
import type { Browser, Page } from 'playwright-core';
import type { Backend } from '../backend/server.ts';
import { addProducts } from './catalogue.ts';
import { byTestID, median, milliseconds, openPhone, signIn } from './phone.ts';
import { longestFrame, scroll } from './scrolling.ts';

const PRODUCTS = 1000;
const RUNS = 6;

/** Opens a filtered list of 1,000 products, presses its filters, and scrolls through all of it. */
export async function measureListing(browser: Browser, { url, state }: Backend): Promise<void> {
  const { products } = state.content;
  const brand = products.find(({ teaser }) => teaser.brand)!;
  const { id: brandId } = brand.teaser.brand!;
  const own = products.filter(({ teaser }) => teaser.brand?.id === brandId);
  // Only the missing ones are added, modelled on the brand's own: a brand with 4 products gets 996
  // more.
  addProducts(products, PRODUCTS - own.length, own);

  const page = await openPhone(browser);
  await signIn(page, url);
  await page.goto(`${url}/products?brand=${brandId}`);
  const first = page.getByTestId('products-card-0');
  await first.waitFor();

  const presses: number[] = [];
  const openings: number[] = [];
  const frames: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    // Gives 1, 0, 1, 0 and so on, so that each press picks the filter that the last one did not.
    const index = 1 - (run % 2);
    const chip = `products-category-${index}-item`;
    const frame = page.evaluate(longestFrame, 1000);
    // Started before the tap and awaited after it, as the listener must be in place when the
    // finger lifts.
    const seen = page.evaluate(measurePress, [`${byTestID(chip)}[aria-selected="true"]`, byTestID('products-card-0')] as const);
    await page.getByTestId(chip).tap();
    const [press, opening] = await seen;
    presses.push(press);
    openings.push(opening);
    frames.push(await frame);
  }
  await showAll(page);
  const scrolled = await scroll(page, { x: 200, y: 500 });
  await page.context().close();
  console.log(`Press on a filter        ${milliseconds(median(presses))}`);
  console.log(`Filtered list of 1,000   ${milliseconds(median(openings))}, longest frame ${milliseconds(median(frames)).trim()}`);
  console.log(`Scrolling through it     ${milliseconds(scrolled)} for the longest frame`);
}

/** From a press to the filter that shows it, and to the new list */
const measurePress = ([filter, card]: readonly [filter: string, card: string]) =>
  new Promise<[press: number, list: number]>((resolve) => {
    document.addEventListener(
      'pointerup',
      ({ timeStamp }) => {
        let press: number | undefined;
        // The old first card is remembered as an element. The list counts as new once another
        // element stands in its place, even if it shows the same product.
        const old = document.querySelector(card);
        const look = () => {
          const now = performance.now() - timeStamp;
          // Keeps the first moment only; later frames see the filter selected as well.
          if (document.querySelector(filter)) press ??= now;
          const shown = document.querySelector(card);
          // Until the filter shows as selected, a changed card is not taken for the answer. Event
          // and performance times share one clock, so they can be subtracted.
          if (press !== undefined && shown && shown !== old) resolve([press, now]);
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      },
      { capture: true, once: true },
    );
  });

async function showAll(page: Page) {
  const more = page.getByTestId('products-more-results-button');
  // The filter pressed last may still be loading, and its button would be missing until then.
  await page.getByTestId('products-more-loading-spinner').waitFor({ state: 'detached' });
  while (await more.count()) {
    await more.evaluate((link: HTMLElement) => link.click());
    await page.getByTestId('products-more-loading-spinner').waitFor({ state: 'detached' });
  }
}
