import type { HostInstance } from 'react-native';
import { findScroller } from './findScroller.web';

const field = 'input, textarea';
const pressable = 'a[href], button:not([aria-hidden=true]), [tabindex="0"]:not(input, textarea)';

/** What a held key presses again and again: with Enter, a field sends its form. */
const repeating: Partial<Record<string, string>> = { Enter: ':not(textarea, [contenteditable])', ' ': 'button' };

/** What brings something up gives it the focus within this time, if at all. */
const SETTLING_TIME = 100;

/** What had the focus last on each page, and what stands before it, the nearest first */
const trails = new WeakMap<Element, readonly HTMLElement[]>();
const siteTitle = document.title;
/** What had the focus last, or was pressed, since the page came to the front */
let last: { page?: Element; element?: HTMLElement; isInView?: boolean } = {};
let name: HTMLElement | undefined;
let hasTabbed = false;
let timer: ReturnType<typeof setTimeout> | undefined;

/** A page that is hidden keeps the focus until the browser has drawn. */
const isLost = () => !document.activeElement?.getClientRects().length || document.activeElement.matches('body, [inert] *');

/** How many of the app's dialogs are open: extensions of the browser leave others in the page. */
let dialogs = 0;

/** The dialog in front, or else the screen, which lies in those of the navigators around it */
const findPage = () => [...document.querySelectorAll(dialogs > 0 ? '[role=dialog]' : '[data-screen]:not([inert], [inert] *)')].at(-1);

/** What a page is called: its first heading beside those of slides and rows of cards */
const findName = (page: Element | undefined) =>
  [...(page?.querySelectorAll<HTMLElement>('[data-screen] [role=heading]') ?? [])].find(
    (heading) => heading.getClientRects().length > 0 && !findScroller(heading, 'X'),
  );

function note({ type, target }: Event) {
  // Safari gives buttons no focus when they are pressed.
  const element = type === 'click' ? (target as Element).closest<HTMLElement>(pressable) : (target as HTMLElement);
  if (!element) return;
  const page = findPage();
  last = { page, element, isInView: true };
  // What floats above the page leads back to it.
  if (!page?.contains(element)) return;
  const before = [...page.querySelectorAll<HTMLElement>(`[role=heading], ${pressable}`)].filter(
    (one) => one.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  trails.set(page, [element, ...before.reverse()]);
}

/** Gives the focus to any element. Only who steers by keys sees it, and that on what can be pressed alone. */
export function lendFocus(element: HTMLElement): boolean {
  // Left there, it would give the element the focus with each press.
  const isLent = element.tabIndex < 0 && !element.hasAttribute('tabindex');
  const isUnseen = isLent || (!hasTabbed && !element.matches(field));
  if (isLent) element.tabIndex = -1;
  if (isUnseen) element.style.outline = 'none';
  const restore = () => {
    if (isLent) element.removeAttribute('tabindex');
    if (isUnseen) element.style.outline = '';
  };
  element.focus({ preventScroll: true });
  const isTaken = document.activeElement === element;
  if (isTaken) element.addEventListener('blur', restore, { once: true });
  else restore();
  return isTaken;
}

function returnFocus() {
  const page = findPage();
  if (page !== last.page) last = { page, element: isLost() ? undefined : (document.activeElement as HTMLElement), isInView: true };
  if (!page || !isLost()) return;
  // Somebody has left it there, or reads on elsewhere: lists drop what is far out of view.
  if (last.element?.isConnected || !last.isInView) return;
  // A field would open a phone's keyboard.
  const isPhone = matchMedia('(pointer: coarse)').matches;
  [...(trails.get(page) ?? []), findName(page)].find((place) => place && !(isPhone && place.matches(field)) && lendFocus(place));
}

function settle() {
  timer = undefined;
  returnFocus();
  const page = findPage();
  if (!page?.contains(name ?? null)) name = findName(page);
  if (name) document.title = `${name.getAttribute('aria-label') || name.textContent} – ${siteTitle}`;
}

function follow() {
  if (!last.element?.isConnected) return;
  const { top, bottom } = last.element.getBoundingClientRect();
  last.isInView = bottom > 0 && top < innerHeight;
}

function hearChange(changes: readonly MutationRecord[]) {
  // Another page has come to the front, which may make way for the same one again before anything has settled.
  if (changes.some(({ type }) => type === 'attributes')) last = {};
  timer ??= setTimeout(settle, SETTLING_TIME);
}

function hearKey(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  // Who lets go late would also answer the question that the press has brought up.
  if (repeat && repeating[key] && (target as Element).matches(repeating[key])) {
    event.preventDefault();
    event.stopPropagation();
  }
  if (key !== 'Tab') return;
  hasTabbed = true;
  // The browser goes on from there.
  returnFocus();
}

/**
 * Who steers by keys or hears the app goes on from where they were: when what has the focus goes, what stands before it takes it,
 * and on a new page the heading that names it. The window is called after that, too.
 */
export function setUpFocus(): void {
  for (const type of ['focusin', 'click']) addEventListener(type, note, true);
  addEventListener('keydown', hearKey, true);
  addEventListener('pointerdown', () => (hasTabbed = false), true);
  addEventListener('scroll', follow, { capture: true, passive: true });
  new MutationObserver(hearChange).observe(document.body, { childList: true, subtree: true, attributeFilter: ['inert'] });
}

/** Those of phones wander out of a dialog that only says that it is modal. */
export function coverPages(): () => void {
  const cover = (change: number) => {
    dialogs += change;
    document.getElementById('root')?.toggleAttribute('inert', dialogs > 0);
  };
  cover(1);
  return () => cover(-1);
}

export const hasKeyFocus = (view: HostInstance | null) => Boolean((view as unknown as HTMLElement | null)?.querySelector(':focus-visible'));
