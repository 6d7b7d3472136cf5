import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { brotliCompressSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { byTestID, milliseconds, openPhone } from './phone.ts';
import { noteWhenShown } from './starts.ts';

/** As in a shop's basement: 400 kbit/s, and 400 ms from a request to the first byte of its answer */
const slowLine = { offline: false, latency: 400, downloadThroughput: 50_000, uploadThroughput: 50_000 };

type Site = { url: string; folder: string };
/** Milliseconds until the screen shows with its letters, and the bytes that came before */
type Visit = { time: number; scripts: number; fonts: number };

/** The first visit on a slow line, to a server that packs scripts as the README tells */
export async function measureFirstVisit(browser: Browser, app: Site, emptyApp: Site): Promise<void> {
  const empty = await visit(browser, emptyApp, byTestID('text'));
  const login = await visit(browser, app, byTestID('login-email-input'));
  for (const [name, { time, scripts, fonts }] of [['Empty app, slow line', empty] as const, ['Login form, slow line', login] as const]) {
    const ratio = (scripts / empty.scripts).toFixed(2);
    console.log(`${name.padEnd(24)} ${milliseconds(time)}  scripts ${kilobytes(scripts)} (${ratio} x)  fonts ${kilobytes(fonts)}`);
  }
}

const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`;

async function visit(browser: Browser, { url, folder }: Site, screen: string): Promise<Visit> {
  for (const script of globSync(`${folder}/_expo/**/*.js`)) writeFileSync(`${script}.br`, brotliCompressSync(readFileSync(script)));
  const page = await openPhone(browser);
  await (await page.context().newCDPSession(page)).send('Network.emulateNetworkConditions', slowLine);
  await page.addInitScript(noteWhenShown, screen);
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction(() => window.shownAt);
  const seen = await page.evaluate(async () => {
    await document.fonts.ready;
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const fonts = files.filter(({ name }) => /\.(ttf|woff2)$/.test(name));
    const time = Math.max(window.shownAt!, ...fonts.map(({ responseEnd }) => responseEnd));
    const scripts = files.filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= time);
    const weigh = (loaded: PerformanceResourceTiming[]) => loaded.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
    return { time, scripts: weigh(scripts), fonts: weigh(fonts) };
  });
  await page.context().close();
  return seen;
}
