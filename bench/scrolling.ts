/*
 * Finds the longest pause between two frames while a list scrolls. The gestures come from the
 * browser's own input, and a loop in the page notes the frames meanwhile. Other benchmarks use the
 * same scroll on their own pages.
 */
import type { Browser, Page } from 'playwright-core';
import { median, milliseconds, openPhone } from './phone.ts';

const RUNS = 5;
const SCROLL_TIME = 2000;

/** The longest time between two frames while a list of 1,000 cards scrolls */
export async function measureScrolling(browser: Browser, app: string): Promise<void> {
  const page = await openPhone(browser);
  await page.goto(`${app}/gallery#LongList`);
  const card = page.getByText('1. The art of the first question', { exact: true });
  await card.waitFor();
  const frame = await scroll(page, (await card.boundingBox())!);
  // Five gestures of 6,000 pixels should carry the first card far beyond this. A list that stood
  // still would otherwise report splendid frames.
  if ((await card.boundingBox())!.y > -10_000) throw new Error('The list did not scroll');
  await page.context().close();
  console.log(`Longest frame in a list  ${milliseconds(frame)}`);
}

/** The longest frame, from a point of the list on */
export async function scroll(page: Page, { x, y }: { x: number; y: number }): Promise<number> {
  const tools = await page.context().newCDPSession(page);

  const longest: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    // Starts before the gesture and lasts as long: 6,000 pixels at 3,000 a second take the same
    // 2,000 ms.
    const frame = page.evaluate(longestFrame, SCROLL_TIME);
    const speed = 3000;
    await tools.send('Input.synthesizeScrollGesture', {
      x,
      y,
      yDistance: (-speed * SCROLL_TIME) / 1000,
      speed,
      gestureSourceType: 'mouse',
    });
    longest.push(await frame);
  }
  // The median of the five longest frames, so a single hiccup of the machine doesn't decide.
  return median(longest);
}

/**
 * Runs in the page and so uses nothing from this module. The time from the call to the first frame
 * counts as well.
 */
export const longestFrame = (duration: number) =>
  new Promise<number>((resolve) => {
    const start = performance.now();
    let last = start;
    let longest = 0;
    const note = (now: number) => {
      longest = Math.max(longest, now - last);
      last = now;
      if (now - start < duration) requestAnimationFrame(note);
      else resolve(longest);
    };
    requestAnimationFrame(note);
  });
