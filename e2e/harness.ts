import { existsSync, mkdirSync } from 'node:fs';
import { after, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { chromium, type Browser, type BrowserContextOptions, type FrameLocator, type Locator, type Page } from 'playwright-core';
import { startBackend, type Backend } from '../backend/server.ts';
import { findChromium, findOldChromium, hasOldChromium } from './chromium.ts';
import { giveHands, scroll } from './hands.ts';
import { patience } from './patience.ts';

const appFolder = process.env.APP_FOLDER ?? fileURLToPath(new URL('../dist/web', import.meta.url));
if (!existsSync(appFolder)) throw new Error('Build the app first: npm run build:web');
const screenshots = fileURLToPath(new URL('../screenshots', import.meta.url));

export const phone = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
} satisfies BrowserContextOptions;
/** Heights of Android's own bars, behind which apps draw: the lower one holds three keys. */
export const systemBars = { top: 24, bottom: 48 };
export const tablet = { viewport: { width: 820, height: 1180 }, hasTouch: true, isMobile: true } satisfies BrowserContextOptions;

export type Journey = {
  page: Page;
  backend: Backend;
  /** Opens the app at a path; without one, at its start. */
  open: (path?: string) => Promise<void>;
  /** Opens the app and signs in; ends on the home screen. */
  signIn: (email?: string) => Promise<void>;
  /** Saves what the screen shows to screenshots/, to be looked at while a journey is written. */
  look: (name: string) => Promise<void>;
};

const browsers = new Map<typeof findChromium, Promise<Browser>>();
after(async () => {
  for (const browser of browsers.values()) await (await browser).close();
});

function launch(find: typeof findChromium): Promise<Browser> {
  const browser =
    browsers.get(find) ??
    chromium.launch({
      executablePath: find(),
      // Phones load a page anew that is pulled down; desks don't.
      args: ['--disable-quic', '--disable-background-networking', '--pull-to-refresh=1'],
      // At a desk they take room; on phones they don't.
      ignoreDefaultArgs: ['--hide-scrollbars'],
    });
  browsers.set(find, browser);
  return browser;
}

/** A journey that is made in the oldest browser that the app serves, too */
export function journeyForAll(title: string, run: (journey: Journey) => Promise<void>) {
  const oldTitle = `${title}, in Chromium 109`;
  if (hasOldChromium) journey(oldTitle, run, phone, findOldChromium);
  else test(oldTitle, { skip: 'Left out: that browser runs only on Linux with an x64 processor' });
  journey(title, run);
}

/** A person's way through the running app: a fresh device, a fresh sample backend. Any error that the page throws fails it. */
export function journey(
  title: string,
  run: (journey: Journey) => Promise<void>,
  device: BrowserContextOptions = phone,
  find = findChromium,
) {
  test(title, async () => {
    const browser = await launch(find);
    const backend = await startBackend({ appFolder });
    // They would stand in the way of everything else.
    backend.state.settings.offeredMicrolearnings = 0;
    const context = await browser.newContext({ locale: 'en-US', timezoneId: 'Europe/Paris', ...device });
    context.setDefaultTimeout(patience(15_000));
    const page = await context.newPage();
    giveHands(page);
    // Old browsers can't be told of the bars.
    if (device.isMobile && find === findChromium)
      await (await context.newCDPSession(page)).send('Emulation.setSafeAreaInsetsOverride', { insets: systemBars });
    // People don't press so soon after a page has come.
    await page.addLocatorHandler(page.getByTestId('double-tap-shield').filter({ visible: true }).first(), async () => undefined);
    const failures: Error[] = [];
    context.on('weberror', (error) => failures.push(error.error()));
    const tooLate = Promise.withResolvers<never>();
    const timer = setTimeout(() => tooLate.reject(new Error('The journey did not end in time')), patience(240_000));
    try {
      const open = async (path = '/') => void (await page.goto(backend.url + path));
      const journeyed = run({
        page,
        backend,
        open,
        signIn: async (email = 'mia@example.com') => {
          await open();
          await page.getByLabel('Email or employee ID').fill(email);
          await page.keyboard.press('Enter');
          await page.getByLabel('Password', { exact: true }).fill('Sample-pass1');
          await page.keyboard.press('Enter');
          await page.getByTestId('home-tab').waitFor();
        },
        look: async (name) => {
          mkdirSync(screenshots, { recursive: true });
          await page.screenshot({ path: `${screenshots}/${name}.png` });
        },
      });
      await Promise.race([journeyed, tooLate.promise]);
      if (failures.length > 0) throw new AggregateError(failures, `The page threw: ${failures.map(({ message }) => message).join('; ')}`);
    } catch (error) {
      mkdirSync(screenshots, { recursive: true });
      await context
        .pages()
        .at(-1)
        ?.screenshot({ path: `${screenshots}/failed ${title.replaceAll(/\W+/g, ' ')}.png` })
        .catch(() => undefined);
      throw error;
    } finally {
      clearTimeout(timer);
      if (!page.isClosed()) await page.unrouteAll({ behavior: 'ignoreErrors' });
      await context.close();
      await backend.close();
    }
  });
}

/** Waits for what no element on the page tells, such as a request that reaches the backend. */
export async function until(isTrue: () => boolean | Promise<boolean>) {
  const end = Date.now() + patience(30_000);
  while (!(await isTrue())) {
    if (Date.now() > end) throw new Error(`Waited in vain until ${isTrue.toString()}`);
    await sleep(50);
  }
}

/** Presses the back button that shows: while a page scrolls, its own one and the floating one take turns. */
export async function goBack(page: Page) {
  const left = await routeOf(page);
  await until(() =>
    page
      .getByRole('button', { name: 'Back' })
      .last()
      .click({ timeout: patience(2000) })
      .then(
        () => true,
        // A busy page may take the press and say so too late.
        async () => (await routeOf(page)) !== left,
      ),
  );
}

/** The home page is whole: its last section is there, and its veil is gone. */
export async function seeWholeHome(page: Page) {
  await page.getByTestId('My library-title').waitFor();
  await page.getByTestId('home-screen-loading-overlay-spinner').waitFor({ state: 'detached' });
}

/** From now on the device knows fingerprints, and the person's is always taken. To be called before the app opens. */
export const haveFingerprint = (page: Page) =>
  page.addInitScript(() => {
    let settings: object;
    Object.defineProperty(window, 'appSettings', {
      get: () => settings,
      set: (given: object) => (settings = { ...given, SIMULATED_BIOMETRICS: 'accept' }),
    });
  });

/** Reads all cards of the open module and answers its question. */
export async function readModule(page: Page, module = page.frameLocator('iframe')) {
  const done = module.getByRole('button', { name: 'Done' });
  const next = module.getByRole('button', { name: 'Next', exact: true });
  // The app hides the module for a while when it has learning of earlier to send.
  await until(async () => {
    if (await next.isVisible()) await next.click();
    return done.isVisible();
  });
  for (const answer of await module.locator('.answer').all()) if (await answer.isEnabled()) await answer.click();
  return done;
}

/** Does the whole module, which then closes itself. */
export async function finishModule(page: Page, module?: FrameLocator) {
  await (await readModule(page, module)).click();
  await seeModuleClosed(page);
}

// Waiting for the frame itself can hang, as it vanishes in the middle of a look at it.
export const seeModuleClosed = (page: Page) => until(async () => (await page.locator('iframe').count()) === 0);

/** Cuts the app off from its backend, while the browser can still load the app. Gives what the app asks for in vain. */
export async function loseConnection(page: Page) {
  const asked: string[] = [];
  // The app also asks whether the site itself answers.
  await page.route('**/', (route) => (route.request().method() === 'HEAD' ? route.abort() : route.fallback()));
  await page.route(
    /graphql|generate_204|\/auth\/|translations|brand-theme-settings|feature-toggles|mobile-versions|config\/providers/,
    (route) => {
      asked.push(new URL(route.request().url()).pathname);
      return route.abort();
    },
  );
  await page.evaluate(() => window.dispatchEvent(new Event('offline')));
  return asked;
}

export async function findConnection(page: Page) {
  await page.unrouteAll();
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
}

/** Somebody, maybe the same person, on another phone */
export async function meet({ page, backend }: Journey, email: string) {
  const context = await page
    .context()
    .browser()!
    .newContext({ locale: 'en-US', ...phone });
  const other = await context.newPage();
  await other.goto(backend.url);
  await other.getByLabel('Email or employee ID').fill(email);
  await other.keyboard.press('Enter');
  await other.getByLabel('Password', { exact: true }).fill('Sample-pass1');
  await other.keyboard.press('Enter');
  await other.getByTestId('home-tab').waitFor();
  return other;
}

/** Somebody turns to something else, or comes back to the app. */
export const turn = (page: Page, visibilityState: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibilityState);

/** The backend keeps the session of whoever signs out. */
export const refusedLogout = { match: 'Logout', kind: 'status', status: 200, body: { data: { logout: { success: false } } } } as const;

/** The items that the record store knows as viewed, once for each time */
export const viewed = ({ state }: Backend) =>
  [...state.people.statements.values()].flatMap(({ statement }) => {
    const { verb, object } = statement as { verb: { id: string }; object: { id: string } };
    return verb.id.endsWith('viewed') ? object.id.replace('http://', '') : [];
  });

/** Scrolls down until something comes into view. */
export async function readOn(page: Page, target: Locator) {
  const { width, height } = page.viewportSize()!;
  const isInView = async () => (await target.count()) > 0 && ((await target.boundingBox())?.y ?? Infinity) < height - 50;
  for (let turn = 0; !(await isInView()); turn += 1) {
    if (turn === 100) throw new Error(`There is no ${target.toString()} on the page`);
    await scroll(page, { x: width / 2, y: height / 2 }, 0, height / 2);
    await page.waitForTimeout(100);
  }
}

const countKept = () =>
  new Promise<number>((resolve) => {
    const opening = indexedDB.open('device');
    opening.onsuccess = () => {
      const keys = opening.result.transaction('persistent').objectStore('persistent').getAllKeys();
      keys.onsuccess = () => {
        opening.result.close();
        resolve(keys.result.filter((key) => String(key).startsWith('offlineContent|')).length);
      };
    };
  });

const readStored = (key: string) =>
  new Promise<string | undefined>((resolve) => {
    const opening = indexedDB.open('device');
    opening.onsuccess = () => {
      const value = opening.result.transaction('secure').objectStore('secure').get(`mySharedPrefs/${key}`);
      value.onsuccess = () => {
        opening.result.close();
        // Each time it is stored, it is encrypted anew.
        resolve(value.result && String((value.result as { iv: Uint8Array }).iv));
      };
    };
  });

/** Whether the device holds something under a key of the encrypted store */
export const isStored = async (page: Page, key: string) => (await page.evaluate(readStored, key)) !== undefined;

/** Waits until what was loaded is on the device, and nothing more is being stored. */
export async function seeCacheStored(page: Page) {
  let last: string | undefined;
  await until(async () => {
    const previous = last;
    last = await page.evaluate(readStored, 'graphql-cache');
    await sleep(300);
    return last !== undefined && last === previous;
  });
}

/** Waits until the device holds the pages of so many items. */
export async function seeKept(page: Page, count: number) {
  await until(async () => (await page.evaluate(countKept)) >= count);
}

/** Name of the screen that shows */
export const routeOf = (page: Page) => page.evaluate(() => document.body.dataset.route);
export const seeRoute = (page: Page, name: string) => page.waitForFunction((route) => document.body.dataset.route === route, name);
