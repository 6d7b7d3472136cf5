/*
 * Measures in one signed-in page what grows with use, and prints it. A hook that stands in for
 * React's developer tools counts the cards drawn again while a product list is extended, and the
 * backend's log gives the requests for hearts. Then all products are listed and a thousand of
 * their pages opened and closed in turn, with the heap read at intervals and the stored cache
 * weighed at the end. The state that this leaves in the browser's profile is what later starts
 * load.
 */
import type { Page } from 'playwright-core';
import type { Backend } from '../backend/server.ts';
import { addProducts } from './catalogue.ts';
import { byTestID, goBack } from './phone.ts';

const LIST_PAGES = 8;
const WARM_UP = 20;
const PAGES = 200;
const MANY = 1000;
const title = byTestID('product-brand-title');

/** React's record of one drawn thing, as far as it is read here */
type Fiber = {
  tag: number;
  flags: number;
  memoizedProps: { testID?: string } | null;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
};

declare global {
  interface Window {
    cardsDrawnAnew: number;
  }
}

/** What grows with use: the cost of a list's further pages, and what is left of a thousand different pages that were opened and closed */
export async function measureGrowth(page: Page, { url, control, state }: Backend): Promise<void> {
  addProducts(state.content.products, MANY);
  // The hook has to be there before React loads, since React looks for it once, at its own start;
  // hence the script comes before the first goto.
  await page.addInitScript(countRedraws);
  // All cards of a page in view: nothing scrolls away under a press.
  await page.setViewportSize({ width: 390, height: 2000 });
  await page.goto(`${url}/products`);
  // One further page is loaded before the counts are taken, so that the list's first drawing stays
  // out of the averages.
  await showMore(page);
  const drawn = () => page.evaluate(() => window.cardsDrawnAnew);
  const hearts = () => control.operations('FlagStatus').length;
  const before = [await drawn(), hearts()] as const;
  for (let place = 0; place < LIST_PAGES; place++) await showMore(page);
  // Both counts are averages per further page: 20 cards drawn anew over 8 pages print as 2.5.
  const [redraws, requests] = [(await drawn()) - before[0], hearts() - before[1]].map((count) => (count / LIST_PAGES).toFixed(1));
  console.log(`Further page of a list   ${redraws} cards drawn anew, ${requests} requests for hearts`);

  await page.goto(`${url}/products`);
  await page.getByTestId('products-more-results-button').waitFor();
  // The button goes away once everything is listed, which ends the loop. No rest is needed, as
  // nothing is counted here.
  while (await page.getByTestId('products-more-results-button').count()) await showMore(page, 0);
  const memory: string[] = [];
  for (let place = 0; place < MANY; place++) {
    // Reads the heap at places 20, 220 and 420: the first after a warm-up, the others after 200
    // more pages each. At 620 the first condition no longer holds.
    if (place < WARM_UP + 3 * PAGES && place % PAGES === WARM_UP) memory.push(await measureHeap(page));
    const card = page.getByTestId(`products-card-${place}`);
    await card.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    // A list hears late where it has come to rest.
    await page.waitForTimeout(150);
    await card.tap();
    await goBack(page, title);
  }
  console.log(`Memory                   ${memory.join(', ')} MB after ${PAGES} different pages each`);
  const size = (await page.evaluate(measureCache)) / 1e6;
  console.log(`Stored cache             ${size.toFixed(2)} MB after ${MANY} different pages`);
}

async function showMore(page: Page, rest = 1500) {
  const more = page.getByTestId('products-more-results-button');
  await more.waitFor();
  // Clicks from within the page, which needs no scrolling to the link and no free spot on the
  // screen.
  await more.evaluate((link: HTMLElement) => link.click());
  await page.getByTestId('products-more-loading-spinner').waitFor({ state: 'detached' });
  await page.waitForTimeout(rest);
}

async function measureHeap(page: Page) {
  const tools = await page.context().newCDPSession(page);
  // Garbage goes first, so that the heap shows what is still held and not what merely waits to be
  // collected.
  await tools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await tools.send('Runtime.getHeapUsage');
  await tools.detach();
  return (usedSize / 1e6).toFixed(1);
}

const measureCache = () =>
  new Promise<number>((resolve) => {
    const opening = indexedDB.open('device');
    opening.onsuccess = () => {
      const store = opening.result.transaction('secure').objectStore('secure');
      const keys = store.getAllKeys();
      keys.onsuccess = () => {
        // The key's beginning is left open, so the record is found by its ending.
        const record = store.get(keys.result.find((key) => String(key).endsWith('/graphql-cache'))!);
        record.onsuccess = () => {
          opening.result.close();
          resolve((record.result as { data: ArrayBuffer }).data.byteLength);
        };
      };
    };
  });

/** React tells its developer tools each time it has drawn, in every build. */
function countRedraws() {
  const PERFORMED_WORK = 1;
  // React's tags for what draws: function, class, forwarded ref, memo and simple memo. They stand
  // inside the function because only its own source reaches the page.
  const components = [0, 1, 11, 14, 15];
  window.cardsDrawnAnew = 0;
  // Walks a fiber beside its state before the commit. The card's ID goes down with the walk, so
  // that inner components which carry the same ID don't count as further cards.
  const visit = (fiber: Fiber, before: Fiber, card?: string) => {
    const { testID = '' } = fiber.memoizedProps ?? {};
    const isCard = testID !== card && /^products-card-\d+$/.test(testID) && components.includes(fiber.tag);
    if (isCard && fiber.flags & PERFORMED_WORK) window.cardsDrawnAnew += 1;
    // The same child as before means that React skipped everything below. Flags there are left
    // from earlier commits and would be counted again.
    if (fiber.child === before.child) return;
    // A child without an alternate has just been mounted: new cards are no redraws, so they are
    // passed over.
    for (let { child } = fiber; child; child = child.sibling) if (child.alternate) visit(child, child.alternate, isCard ? testID : card);
  };
  Object.assign(window, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      renderers: new Map(),
      inject: () => 1,
      onCommitFiberUnmount: () => undefined,
      onCommitFiberRoot: (_renderer: number, { current }: { current: Fiber }) => {
        if (current.alternate) visit(current, current.alternate);
      },
    },
  });
}
