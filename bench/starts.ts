/*
 * Compares how long the app takes to start with an empty app of the same libraries. First a normal
 * browser fills a profile: it signs in to three backends, keeps a library on one and opens many
 * pages on another. Then a browser without a debugger opens each case in turn, nine times, either
 * in a fresh context or with that profile. Every start gives the time until its screen shows and
 * the processor time spent, and the report sets the medians against those of the empty app.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { chromium, type Page } from 'playwright-core';
import { startBackend, type Backend } from '../backend/server.ts';
import { findChromium } from '../e2e/chromium.ts';
import { addProducts } from './catalogue.ts';
import { measureGrowth } from './growth.ts';
import { byTestID, firstCard, median, milliseconds, phone, signIn } from './phone.ts';
import { openQuietBrowser, type Send } from './quietBrowser.ts';

const RUNS = 9;
/** Home keeps its veil for a second on purpose, so that pictures can arrive. */
const SETTLING_TIME = 1000;
const KEPT = 200;

type Start = {
  /** Until the screen shows */
  time: number;
  /** The part of it in which the page was busy: what it waits for is left out */
  work: number;
};

/** Starts are measured in turns, so that whatever else the machine does slows them all alike. */
export async function measureStarts(app: string, emptyApp: string, appFolder: string): Promise<void> {
  const profile = mkdtempSync(join(tmpdir(), 'bench-'));
  // Each backend has an address of its own, and browsers keep storage by origin. So one profile
  // holds three users' data side by side.
  const keeper = await startBackend({ appFolder });
  keeper.state.settings.offeredMicrolearnings = 0;
  // Has to come before the sign-in, so that the library finds the bookmarks when it is switched
  // on.
  bookmarkMuch(keeper);
  const reader = await startBackend({ appFolder });
  reader.state.settings.offeredMicrolearnings = 0;
  // Closes its browser before the next one opens, as two can't share a profile.
  await prepare(profile, async (page) => {
    await signIn(page, app);
    await signIn(page, keeper.url);
    await keepLibrary(page);
    await signIn(page, reader.url);
    await measureGrowth(page, reader);
  });
  const browser = await openQuietBrowser(profile);
  const runs: Record<'empty' | 'login' | 'emptyAgain' | 'home' | 'keeper' | 'reader', Start[]> = {
    empty: [],
    login: [],
    emptyAgain: [],
    home: [],
    keeper: [],
    reader: [],
  };
  try {
    for (let run = 0; run < RUNS; run++) {
      // The first two cases get a phone without any storage; the four after them use the prepared
      // profile.
      runs.empty.push(await onNewPhone(browser.send, emptyApp, byTestID('text')));
      runs.login.push(await onNewPhone(browser.send, app, byTestID('login-email-input')));
      // The profile meets the empty app for the first time in the first of these runs; the median
      // of nine leaves that one out.
      runs.emptyAgain.push(await start(browser.send, emptyApp, byTestID('text')));
      runs.home.push(await startHome(browser.send, app));
      runs.keeper.push(await startHome(browser.send, keeper.url));
      runs.reader.push(await startHome(browser.send, reader.url));
    }
  } finally {
    await browser.close();
    await keeper.close();
    await reader.close();
    // Only after the browser has ended, and with retries, because files of the profile may still
    // be in use for a moment.
    rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
  }

  // Time and work have medians of their own, so the two may come from different runs.
  const middle = (starts: Start[]): Start => ({
    time: median(starts.map(({ time }) => time)),
    work: median(starts.map(({ work }) => work)),
  });
  // A ratio is the case divided by its empty app: 900 ms against 600 ms prints as 1.50 x.
  const report = (name: string, starts: Start[], compared: Start[]) => {
    const [{ time, work }, empty] = [middle(starts), middle(compared)];
    const ratio = (time / empty.time).toFixed(2);
    console.log(
      `${name.padEnd(24)} ${milliseconds(time)} (${ratio} x)  busy for ${milliseconds(work)} (${(work / empty.work).toFixed(2)} x)`,
    );
  };
  // First visits are compared with a first visit, reopened apps with a reopened one. The empty
  // apps stand against themselves and give 1.00.
  report('Empty app', runs.empty, runs.empty);
  report('Login form', runs.login, runs.empty);
  report('Empty app, opened again', runs.emptyAgain, runs.emptyAgain);
  report('Home of a returning user', runs.home, runs.emptyAgain);
  report(`Home with ${KEPT} items kept`, runs.keeper, runs.emptyAgain);
  report('Home after many pages', runs.reader, runs.emptyAgain);
}

/** Leaves what somebody did in the app to the next browser with this profile. */
async function prepare(profile: string, run: (page: Page) => Promise<void>) {
  const context = await chromium.launchPersistentContext(profile, { executablePath: findChromium(), ...phone });
  await run(await context.newPage());
  // Closing the context also makes the browser write its storage to the profile.
  await context.close();
}

function bookmarkMuch({ state: { content, people } }: Backend) {
  // Only the added products come back, so these 200 bookmarks are on top of any that the sample
  // content has.
  for (const { teaser } of addProducts(content.products, KEPT))
    people.flags.set('Bookmark', teaser.uuid, people.accounts[0]!.user.id, true);
}

async function keepLibrary(page: Page) {
  await page.getByTestId('more-tab').click();
  await page.getByTestId('settings').click();
  await page.getByText('Downloads', { exact: true }).click();
  await page.getByRole('switch').click();
  // Asks twice a second until all the added items are on the device; leaving earlier would measure
  // a home with fewer.
  while ((await page.evaluate(countKept)) < KEPT) await page.waitForTimeout(500);
}

const countKept = () =>
  new Promise<number>((resolve) => {
    const opening = indexedDB.open('device');
    opening.onsuccess = () => {
      const values = opening.result.transaction('persistent').objectStore('persistent').getAll();
      values.onsuccess = () => {
        opening.result.close();
        // Counts the stored records whose text tells of a finished download.
        resolve(values.result.filter((value) => String(value).includes('"status":"success"')).length);
      };
    };
  });

async function startHome(send: Send, address: string): Promise<Start> {
  const { time, work } = await start(send, address, firstCard);
  // The veil's second is taken off the time, so 1,800 ms count as 800. The work stays whole, as
  // waiting costs none.
  return { time: time - SETTLING_TIME, work };
}

async function onNewPhone(send: Send, address: string, screen: string): Promise<Start> {
  const context = await send<{ browserContextId: string }>('Target.createBrowserContext');
  const result = await start(send, address, screen, context);
  // Its storage goes with the context, so the next phone is new again.
  await send('Target.disposeBrowserContext', context);
  return result;
}

/**
 * Opens a blank tab, sets it up, and only then goes to the address, because emulation and the
 * script must be in place before the app's first line runs. Without a context the tab belongs to
 * the profile.
 */
async function start(send: Send, address: string, screen: string, context = {}): Promise<Start> {
  const target = await send<{ targetId: string }>('Target.createTarget', { url: 'about:blank', ...context });
  const { sessionId } = await send<{ sessionId: string }>('Target.attachToTarget', { ...target, flatten: true });
  const tell = <Result>(method: string, params?: object) => send<Result>(method, params, sessionId);
  const { viewport, deviceScaleFactor, isMobile: mobile } = phone;
  await tell('Emulation.setDeviceMetricsOverride', { ...viewport, deviceScaleFactor, mobile });
  // The veil's fade is no loading, and not every start shows it.
  await tell('Emulation.setEmulatedMedia', { features: [{ name: 'prefers-reduced-motion', value: 'reduce' }] });
  // Counts the thread's processor time, not the time on the clock, so waiting is left out.
  await tell('Performance.enable', { timeDomain: 'threadTicks' });
  await tell('Page.enable');
  // The function travels as source text with the selector as its quoted argument. It therefore
  // can't use anything else from this module.
  await tell('Page.addScriptToEvaluateOnNewDocument', { source: `(${noteWhenShown.toString()})(${JSON.stringify(screen)})` });
  const busyTime = async () => {
    const { metrics } = await tell<{ metrics: { name: string; value: number }[] }>('Performance.getMetrics');
    // The browser counts in seconds: 0.35 becomes 350 ms.
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  };

  // The counter runs on from the tab's beginning, so the part before the navigation is taken off.
  const before = await busyTime();
  await tell('Page.navigate', { url: address });
  // The page notes the time itself, so asking every 20 ms doesn't blur it; only the work may
  // include a little of what follows. Gives up after 3,000 rounds.
  for (let waited = 0; waited < 60_000; waited += 20) {
    const { result } = await tell<{ result: { value?: number } }>('Runtime.evaluate', { expression: 'window.shownAt' });
    if (result.value) {
      const work = (await busyTime()) - before;
      await send('Target.closeTarget', target);
      return { time: result.value, work };
    }
    await pause(20);
  }
  throw new Error(`${address} never showed ${screen}`);
}

/** Runs in the page. */
export function noteWhenShown(selector: string) {
  const look = () => {
    // Time counts from the start of the navigation, so this is the whole wait. An element without
    // height is not shown yet.
    if (document.querySelector(selector)?.getBoundingClientRect().height) window.shownAt = performance.now();
    else requestAnimationFrame(look);
  };
  look();
}

declare global {
  interface Window {
    /**
     * Missing until the screen shows, which is what the waiting loops test for.
     */
    shownAt?: number;
  }
}
