import { findScroller } from './findScroller.web';

/** What a mouse drags, or marks, in a way of its own */
const others = 'input, textarea, select, video[controls], [contenteditable], [role=slider]';

/** What a finger swipes sideways, and so leaves only the other direction to the browser */
const swiped = '[style*="touch-action: pan-y"]';

/** How far a hand slips while it presses */
const SLACK = 20;

/** For how many milliseconds its last speed carries a row on */
const GLIDE = 200;

/** The speed that turns a page, in points a millisecond, and how long it counts after the last move */
const FLICK = 0.2;
const PAUSE = 100;

/** Milliseconds without a move after which a row has come to rest */
const STILL = 100;

type Drag = {
  /** Row under the mouse; what else is swiped, such as a notification, follows the mouse by itself. */
  row?: HTMLElement;
  /** Where the mouse was pressed, and how far the row was scrolled then */
  start: { x: number; y: number; left: number };
  last: { x: number; time: number };
  speed: number;
  isMoving: boolean;
};

let drag: Drag | undefined;

/** What the mouse was pressed on */
let pressed: Element | null = null;

/** Rows of whole pages, which would jump from one to the next under the mouse, and so don't snap meanwhile */
const paged = new WeakSet<HTMLElement>();

function press({ target, pointerType, button, clientX: x, clientY: y, timeStamp: time }: PointerEvent) {
  drag = undefined;
  pressed = null;
  if (pointerType !== 'mouse' || button !== 0 || !(target instanceof Element) || target.closest(others)) return;
  pressed = target.closest('button, [tabindex="0"]');
  const row = findScroller(target, 'X');
  // Elsewhere nothing follows the mouse, and a hand that slips still means what it has pressed.
  if (!row && !target.closest(swiped)) return;
  drag = { row, start: { x, y, left: row?.scrollLeft ?? 0 }, last: { x, time }, speed: 0, isMoving: false };
}

function move({ clientX: x, clientY: y, timeStamp: time }: PointerEvent) {
  if (!drag) return;
  const { row, start, last } = drag;
  const way = x - start.x;
  if (!drag.isMoving) {
    if (Math.hypot(way, y - start.y) < SLACK) return;
    if (Math.abs(way) < Math.abs(y - start.y)) return void (drag = undefined);
    drag.isMoving = true;
    if (row && getComputedStyle(row).scrollSnapType !== 'none') paged.add(row);
    if (row) row.style.scrollSnapType = 'none';
  }
  if (row) row.scrollLeft = start.left - way;
  if (time > last.time) drag.speed = (x - last.x) / (time - last.time);
  drag.last = { x, time };
}

function release({ timeStamp: time }: PointerEvent) {
  const { row, isMoving, last, speed } = drag ?? {};
  drag = undefined;
  if (!isMoving) return void (pressed && swallowClick(pressed));
  swallowClick();
  if (row) letGo(row, last && time - last.time < PAUSE ? (speed ?? 0) : 0);
}

/** Leaves the row where a swipe would: gliding on, and on a whole page where it has pages. */
function letGo(row: HTMLElement, speed: number) {
  const page = row.clientWidth;
  const turn = Math.abs(speed) > FLICK ? Math.sign(speed) / 2 : 0;
  const left = paged.has(row) ? Math.round(row.scrollLeft / page - turn) * page : row.scrollLeft - speed * GLIDE;
  // Not scrollTo, which the library replaces.
  row.scroll({ left, behavior: 'smooth' });
  whenStill(row, () => drag?.row === row || (row.style.scrollSnapType = ''));
}

/** Not every browser tells the end of scrolling. */
function whenStill(row: HTMLElement, done: () => unknown) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      row.removeEventListener('scroll', wait);
      done();
    }, STILL);
  };
  row.addEventListener('scroll', wait);
  wait();
}

/** What lies under the mouse at the end of a drag was not pressed, nor was the card around a button that the hand has left. */
function swallowClick(meant?: Element) {
  const swallow = (event: Event) => meant?.contains(event.target as Element) || event.stopImmediatePropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

const holdStill = (event: Event) => drag?.row && event.preventDefault();

/** Lets a mouse drag the rows that a finger swipes. */
export function setUpMouseDrag(): void {
  window.addEventListener('pointerdown', press);
  window.addEventListener('pointermove', move);
  window.addEventListener('pointerup', release);
  // Marking text, and carrying pictures and links away
  window.addEventListener('selectstart', holdStill);
  window.addEventListener('dragstart', holdStill);
}
