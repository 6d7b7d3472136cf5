// Measures the built app in the browser. Its starts are compared with those of an empty app made of the same libraries.
import { execFileSync } from 'node:child_process';
import { globSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { startBackend } from '../backend/server.ts';
import { findChromium } from '../e2e/chromium.ts';
import { countCardComponents } from './card.ts';
import { measureFirstVisit } from './firstVisit.ts';
import { measureListing } from './listing.ts';
import { measureCardPresses, measureComments, measureSearch } from './pages.ts';
import { measureScrolling } from './scrolling.ts';
import { measureStarts } from './starts.ts';

/**
 * Resolves against this module, so the benchmark can be started from any directory.
 */
const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));
/**
 * Blocks until the export is done and throws if it fails, so nothing is measured on a broken
 * build. Only its error output is shown.
 */
const build = (project: string, platform: string, output: string) =>
  execFileSync('expo', ['export', '--platform', platform, '--output-dir', output], {
    cwd: project,
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });

/**
 * The web folders are served by the backends below; the Android one is only weighed.
 */
const [web, android, empty] = [folder('../dist/web'), folder('../dist/android'), folder('../dist/empty')];
build(folder('..'), 'web', web);
build(folder('..'), 'android', android);
build(folder('./empty'), 'web', empty);

const browser = await chromium.launch({ executablePath: findChromium() });
const app = await startBackend({ appFolder: web });
// The offer of short lessons would cover the first card.
app.state.settings.offeredMicrolearnings = 0;
const emptyApp = await startBackend({ appFolder: empty });
// One after the other, so that no measurement slows another. The order counts as well: comments
// and listing write to the state of the shared backend, and listing, which adds up to a thousand
// products, comes last. The servers and the browser are closed even if one of them fails.
try {
  await measureStarts(app.url, emptyApp.url, web);
  await measureFirstVisit(browser, { url: app.url, folder: web }, { url: emptyApp.url, folder: empty });
  await countCardComponents(browser, app.url);
  await measureCardPresses(browser, app.url);
  await measureSearch(browser, app.url);
  await measureComments(browser, app);
  await measureScrolling(browser, app.url);
  await measureListing(browser, app);
} finally {
  await browser.close();
  await app.close();
  await emptyApp.close();
}

/**
 * The bundle's file name is left open, and the sizes of all matches are added up.
 */
const bundles = globSync(`${android}/_expo/static/js/android/*.hbc`);
const size = bundles.reduce((sum, file) => sum + statSync(file).size, 0);
console.log(`Android bundle             ${(size / 1e6).toFixed(1)} MB`);
