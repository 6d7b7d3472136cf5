/*
 * Times what a reader waits for: a press on a card of each kind until its page shows, and a press
 * on a search suggestion until its results show. Both rest on timePress, which lets the page
 * itself take the time from the lifted finger to the first frame with the awaited element. A third
 * measurement fills a product with comments and takes the longest frame while they scroll. Each
 * opens a phone of its own and closes it afterwards.
 */
import type { Browser, Page } from 'playwright-core';
import { addComment } from '../backend/people/comments.ts';
import type { Backend } from '../backend/server.ts';
import { byTestID, firstCard, goBack, median, milliseconds, openPhone, signIn } from './phone.ts';
import { scroll } from './scrolling.ts';

const RUNS = 6;
const COMMENTS = 100;

/**
 * Lists name their cards differently, so this can match several elements; timePress takes the
 * first.
 */
const anyCard = '[data-testid$="-card-0"], [data-testid^="events-card-"]';
/** A list, its cards, and what the page of one shows first */
const kinds = [
  ['lesson', '/', firstCard, byTestID('lesson-path-title')],
  ['product', '/products', anyCard, byTestID('product-brand-title')],
  ['article', '/news-trends/articles', anyCard, byTestID('article-details-title')],
  ['video', '/videos/list', anyCard, byTestID('article-details-title')],
  ['event', '/events', anyCard, byTestID('event-details-title')],
  ['document', '/resources', anyCard, byTestID('resource-intro-title')],
] as const;

/** From a press on a card to its page, after its kind was open before */
export async function measureCardPresses(browser: Browser, app: string): Promise<void> {
  const page = await openPhone(browser);
  await signIn(page, app);
  for (const [kind, list, card, title] of kinds) {
    await page.goto(app + list);
    const times: number[] = [];
    // Makes seven runs for six results: the first one opens the kind for the first time and is cut
    // off before the median.
    for (let run = 0; run <= RUNS; run++) {
      times.push(await timePress(page, card, title));
      // The title has to be gone before the next run, or timePress would find the old one at once
      // and report almost nothing.
      await goBack(page, title);
      // Within two seconds of the last press, a card takes another for a slip.
      await page.waitForTimeout(2100);
    }
    console.log(`Press on card: ${kind.padEnd(10)}${milliseconds(median(times.slice(1)))}`);
  }
  await page.context().close();
}

/** From the press on a suggestion to its results */
export async function measureSearch(browser: Browser, app: string): Promise<void> {
  const page = await openPhone(browser);
  await signIn(page, app);
  const times: number[] = [];
  for (let run = 0; run <= RUNS; run++) {
    // Each run loads the app again, so the search starts from home and no results of the run
    // before are on the screen.
    await page.goto(app);
    await page.locator(firstCard).waitFor();
    await page.getByTestId('home-screen-top-search-button').tap();
    await page.getByTestId('search-bar-input').fill('care');
    times.push(await timePress(page, byTestID('search-suggestions-link-0'), byTestID('search-screen-card-0')));
  }
  await page.context().close();
  console.log(`Search to its results    ${milliseconds(median(times.slice(1)))}`);
}

export async function measureComments(browser: Browser, { url, state }: Backend): Promise<void> {
  const { teaser } = state.content.products[0]!;
  // The remarks come from the second account and hang on the first product, whose ID the state
  // holds as text and a comment needs as a number.
  const entity = { entityType: 'Node' as const, entityId: Number(teaser.id), authorId: state.people.accounts[1]!.user.id };
  // Written straight into the backend's state before the page opens, so that they arrive with its
  // own requests.
  for (let number = 0; number < COMMENTS; number++) addComment(state.people, { ...entity, body: `Remark ${number}` });

  const page = await openPhone(browser);
  await signIn(page, url);
  await page.goto(`${url}/products/${teaser.id}`);
  const more = page.getByTestId('product-comments-show-more');
  await more.waitFor();
  // Each click brings a further batch. Waiting for the spinner to go keeps the count from being
  // read while the button may still change.
  while (await more.count()) {
    await more.evaluate((link: HTMLElement) => link.click());
    await page.getByTestId('product-comments-loading-spinner').waitFor({ state: 'detached' });
  }
  const frame = await scroll(page, { x: 200, y: 500 });
  await page.context().close();
  console.log(`Scrolling ${COMMENTS} comments   ${milliseconds(frame)} for the longest frame`);
}

async function timePress(page: Page, pressed: string, awaited: string): Promise<number> {
  const target = page.locator(pressed).first();
  await target.waitFor();
  // Not awaited yet: the promise ends only after the tap below, and awaiting it here would wait
  // forever.
  const seen = page.evaluate(
    (selector) =>
      new Promise<number>((resolve) => {
        document.addEventListener(
          'pointerup',
          ({ timeStamp }) => {
            const look = () => {
              // An element without height is in the document but not to be seen, so it doesn't
              // count.
              if (document.querySelector(selector)?.getBoundingClientRect().height) resolve(performance.now() - timeStamp);
              else requestAnimationFrame(look);
            };
            // Looks at once and then on every frame, so the result is exact to about one frame.
            look();
          },
          { capture: true, once: true },
        );
      }),
    awaited,
  );
  await target.tap();
  return seen;
}
