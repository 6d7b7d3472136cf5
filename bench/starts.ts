import type { Browser, Page } from 'playwright-core';
import { byTestID, firstCard, median, milliseconds, openPhone, signIn } from './phone.ts';

const RUNS = 9;

type Start = {
  /** Until the screen shows */
  time: number;
  /** The part of it in which the page was busy: what it waits for is left out */
  work: number;
};

/** Starts are measured in turns, so that whatever else the machine does slows them all alike. */
export async function measureStarts(browser: Browser, app: string, emptyApp: string): Promise<void> {
  const signedIn = await openPhone(browser);
  await signIn(signedIn, app);
  const runs: Record<'empty' | 'login' | 'home', Start[]> = { empty: [], login: [], home: [] };
  for (let run = 0; run < RUNS; run++) {
    runs.empty.push(await onNewPhone(browser, emptyApp, byTestID('text')));
    runs.login.push(await onNewPhone(browser, app, byTestID('login-email-input')));
    runs.home.push(await start(await signedIn.context().newPage(), app, firstCard));
  }
  await signedIn.context().close();

  const [empty, login, home] = [runs.empty, runs.login, runs.home].map((starts) => ({
    time: median(starts.map(({ time }) => time)),
    work: median(starts.map(({ work }) => work)),
  })) as [Start, Start, Start];
  const row = ({ time, work }: Start) =>
    `${milliseconds(time)} (${(time / empty.time).toFixed(2)} x)  without waits ${milliseconds(work)} (${(work / empty.work).toFixed(2)} x)`;
  console.log(`Empty app                ${row(empty)}`);
  console.log(`Login form               ${row(login)}`);
  console.log(`Home of a returning user ${row(home)}`);
}

async function onNewPhone(browser: Browser, address: string, screen: string): Promise<Start> {
  const page = await openPhone(browser);
  const result = await start(page, address, screen);
  await page.context().close();
  return result;
}

async function start(page: Page, address: string, screen: string): Promise<Start> {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Network.enable');
  await tools.send('Network.setCacheDisabled', { cacheDisabled: true });
  await tools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busyTime = async () => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  };
  await page.addInitScript((selector) => {
    const look = () => {
      if (document.querySelector(selector)?.getBoundingClientRect().height) window.shownAt = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, screen);

  const before = await busyTime();
  await page.goto(address, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(() => window.shownAt, undefined, { timeout: 60_000 });
  const work = (await busyTime()) - before;
  const time = (await shown.jsonValue())!;
  await page.close();
  return { time, work };
}

declare global {
  interface Window {
    shownAt?: number;
  }
}
