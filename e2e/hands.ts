import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';
import { patience } from './patience.ts';

type Place = { x: number; y: number };
type Options = { position?: Place; timeout?: number };
/** A push at a place, which brings what lies so far off to it */
type Push = { at: Place; right: number; down: number };

/** What moves the hands of others: none of it can be done by a person. */
const tricks = [
  'blur',
  'check',
  'clear',
  'dispatchEvent',
  'dragTo',
  'hover',
  'pressSequentially',
  'selectOption',
  'selectText',
  'setChecked',
  'type',
  'uncheck',
];

/**
 * Gives journeys the hands of a person in place of the driver's. They press only what is in view, with a finger where the window
 * has touch. What isn't in view they scroll there, by finger or wheel. They press a field before they type into it, and reach with
 * the tab key what is to take other keys.
 */
export function giveHands(page: Page) {
  const locators = Object.getPrototypeOf(page.locator('*')) as Locator;
  const { click, tap } = locators;
  if (!('dispatchEvent' in locators)) return;

  async function press(this: Locator, options: Options = {}) {
    let position = await reach(this, options);
    // What moves on a page that loads may cover it for a while, and leave it elsewhere.
    for (const end = Date.now() + (options.timeout ?? patience(15_000)) / 3; !position && Date.now() < end; await sleep(100)) {
      position = await reach(this, options);
    }
    await ((await hasTouch(this.page())) ? tap : click).call(this, { ...options, position, scroll: 'none' });
  }
  async function focus(this: Locator) {
    await this.waitFor();
    for (let step = 0; !(await this.evaluate((element) => element.matches(':focus'))); step += 1) {
      if (step === 200) throw new Error(`No key leads to ${this.toString()}`);
      await this.page().keyboard.press('Tab');
    }
  }
  Object.assign(locators, {
    click: press,
    tap: press,
    async dblclick(this: Locator) {
      const { x, y } = await findOnPage(this);
      const { touchscreen, mouse } = this.page();
      if (!(await hasTouch(this.page()))) return mouse.dblclick(x, y);
      await touchscreen.tap(x, y);
      await touchscreen.tap(x, y);
    },
    async scrollIntoViewIfNeeded(this: Locator, options: Options = {}) {
      await reach(this, options);
    },
    async fill(this: Locator, text: string, options: Options = {}) {
      await press.call(this, options);
      const { keyboard } = this.page();
      await keyboard.press('ControlOrMeta+a');
      if (!text) await keyboard.press('Delete');
      for (const [index, line] of text.split('\n').entries()) {
        // Without it, the enter key sends what was written.
        if (index > 0) await keyboard.press('Shift+Enter');
        await keyboard.type(line);
      }
    },
    focus,
    async press(this: Locator, key: string) {
      await focus.call(this);
      await this.page().keyboard.press(key);
    },
  });
  for (const trick of tricks) delete (locators as unknown as Record<string, unknown>)[trick];
}

/** Looks again where the page loads anew in the middle of it. */
async function look<Seen>(see: () => Promise<Seen>): Promise<Seen> {
  for (;;) {
    try {
      return await see();
    } catch (error) {
      if (!String(error).includes('Execution context was destroyed')) throw error;
    }
  }
}

const hasTouch = (page: Page) => look(() => page.evaluate(() => navigator.maxTouchPoints > 0));

/** Scrolls until something is in view, and tells the place in it to press: none where it stays covered, which may pass. */
async function reach(target: Locator, { position, timeout = patience(15_000) }: Options = {}): Promise<Place | undefined> {
  const end = Date.now() + timeout;
  await target.waitFor({ timeout });
  for (;;) {
    const found = await look(() => target.evaluate(findPlace, position));
    if (!found || !('at' in found)) return found;
    if (Date.now() > end) throw new Error(`Nobody can scroll to ${target.toString()}`);
    // Inside a frame, places are counted from the frame's corner, and only the element itself tells where that is.
    const { x, y } = (await target.boundingBox())!;
    await scroll(target.page(), { x: x + found.at.x, y: y + found.at.y }, found.right, found.down);
  }
}

/** Scrolls what lies at a place, so that what is so far off comes to it. */
export async function scroll(page: Page, { x, y }: Place, right: number, down: number) {
  if (await hasTouch(page)) return slide(page, { x: x + right / 2, y: y + down / 2 }, -right, -down);
  await page.mouse.move(x, y);
  await page.mouse.wheel(right, down);
}

/** Scrolls the page to its end, or back to its top. */
export async function scrollToEnd(page: Page, direction: 1 | -1 = 1) {
  const { width, height } = page.viewportSize()!;
  const middle = { x: width / 2, y: height / 2 };
  const way = direction * height * 0.5;
  const measure = () => page.evaluate(() => [...document.querySelectorAll('*')].reduce((sum, { scrollTop }) => sum + scrollTop, 0));
  for (let last = NaN, now = await measure(); now !== last; now = await measure()) {
    last = now;
    if (await hasTouch(page)) await slide(page, { x: middle.x, y: middle.y + way / 2 }, 0, -way, false);
    else await scroll(page, middle, 0, way);
    // Both glide on.
    await sleep(300);
  }
}

/** Slides a finger over the page. Where it rests before it leaves, nothing glides on. */
export async function slide(page: Page, from: Place, right: number, down: number, rests = true) {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', way: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: from.x + right * way, y: from.y + down * way }] });
  await touch('touchStart', 0);
  for (let step = 1; step <= 15; step += 1) await touch('touchMove', step / 15);
  if (rests) {
    await sleep(100);
    await touch('touchMove', 1);
  }
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await finger.detach();
}

/** Pushes something sideways with a finger. */
export const swipe = async (target: Locator, distance: number) => slide(target.page(), await findOnPage(target), distance, 0);

/** Where on the page something can be touched */
async function findOnPage(target: Locator): Promise<Place> {
  const place = await reach(target);
  const box = await target.boundingBox();
  if (!place || !box) throw new Error(`Something covers ${target.toString()}`);
  return { x: box.x + place.x, y: box.y + place.y };
}

/** Runs in the page. Places are counted from the element's corner. */
async function findPlace(element: Element, position?: Place): Promise<Place | Push | undefined> {
  const root = document.scrollingElement!;
  const window = new DOMRect(0, 0, innerWidth, innerHeight);
  const cut = (one: DOMRect, other: DOMRect) => {
    const [x, y] = [Math.max(one.left, other.left), Math.max(one.top, other.top)];
    return new DOMRect(x, y, Math.max(0, Math.min(one.right, other.right) - x), Math.max(0, Math.min(one.bottom, other.bottom) - y));
  };
  const middle = ({ x, y, width, height }: DOMRect) => ({ x: x + width / 2, y: y + height / 2 });
  const clamp = (way: number, least: number, most: number) => Math.max(least, Math.min(most, way));

  const scrollers: { area: Element; isWide: boolean; isHigh: boolean }[] = [];
  for (let area = element.parentElement; area; area = area.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(area);
    const scrolls = (overflow: string) => area === root || /auto|scroll/.test(overflow);
    const isWide = scrolls(overflowX) && area.scrollWidth > area.clientWidth;
    const isHigh = scrolls(overflowY) && area.scrollHeight > area.clientHeight;
    if (isWide || isHigh) scrollers.unshift({ area, isWide, isHigh });
  }

  const look = (): { place?: Place; push?: Push; isCovered?: boolean } => {
    const corner = element.getBoundingClientRect();
    const target = position ? new DOMRect(corner.x + position.x, corner.y + position.y, 1, 1) : (element.getClientRects()[0] ?? corner);
    const fromCorner = ({ x, y }: Place) => ({ x: x - corner.x, y: y - corner.y });
    const boxes = scrollers.map(({ area }) => (area === root ? window : area.getBoundingClientRect()));
    let view = window;
    let push: Push | undefined;
    for (const [index, { area, isWide, isHigh }] of scrollers.entries()) {
      view = cut(view, boxes[index]!);
      // What scrolls inside has to be in view before anybody can scroll it.
      const wanted = boxes[index + 1] ?? target;
      const seen = cut(view, wanted);
      const [here, there] = [middle(view), middle(wanted)];
      // Bars may lie over both ends of the view, and nobody pulls a page down that is at its top.
      const right = clamp(there.x - here.x, -0.5 * view.width, 0.5 * view.width);
      const down = clamp(
        clamp(there.y - here.y, -0.5 * view.height, 0.5 * view.height),
        -area.scrollTop,
        area.scrollHeight - area.clientHeight - area.scrollTop,
      );
      const at = fromCorner(here);
      if (isHigh && down && seen.height < Math.min(wanted.height, view.height / 2) - 1) return { push: { at, right: 0, down } };
      if (isWide && right && seen.width < Math.min(wanted.width, view.width / 2) - 1) return { push: { at, right, down: 0 } };
      if (isHigh && Math.abs(down) > 20) push = { at, right: 0, down };
    }
    const place = middle(cut(view, target));
    const hit = document.elementFromPoint(place.x, place.y);
    return hit && element.contains(hit) ? { place: fromCorner(place) } : { push, isCovered: true };
  };

  const nextFrame = () => new Promise(requestAnimationFrame);
  const end = performance.now() + 500;
  for (;;) {
    const { top, left } = element.getBoundingClientRect();
    await nextFrame();
    await nextFrame();
    const { place, push, isCovered } = look();
    if (place) return place;
    const now = element.getBoundingClientRect();
    // A page that has just come still moves, and what lies above something may be about to go.
    if (performance.now() > end || (!isCovered && now.top === top && now.left === left)) return push;
  }
}
