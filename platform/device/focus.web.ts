import type { HostInstance } from 'react-native';
import { findScroller } from './findScroller.web';

const pressable = 'a[href], button, [tabindex="0"]:not(input, textarea)';

/** What brings something up gives it the focus within this time, if at all. */
const SETTLING_TIME = 100;

/** What had the focus last on each screen and dialog; in those that hold no others, also what stands before it, the nearest first */
const trails = new WeakMap<Element, readonly HTMLElement[]>();
const siteTitle = document.title;
let last: { layer?: Element; element?: HTMLElement; isInView?: boolean } = {};
let name: HTMLElement | undefined;
let hasTabbed = false;
let timer: ReturnType<typeof setTimeout> | undefined;

const isLost = () => !document.activeElement || document.activeElement.matches('body, [inert] *');

/** The dialog in front, or the screens that are seen: each lies in those of the navigators around it. */
function findLayers(): Element[] {
  const dialog = [...document.querySelectorAll('[role=dialog]')].at(-1);
  return dialog ? [dialog] : [...document.querySelectorAll('[data-screen]:not([inert], [inert] *)')];
}

/** What a page is called: its first heading beside those of slides and rows of cards */
const findName = (page: Element | undefined) =>
  [...(page?.querySelectorAll<HTMLElement>('[data-screen] [role=heading]') ?? [])].find(
    (heading) => heading.getClientRects().length > 0 && !findScroller(heading, 'X'),
  );

function note({ type, target }: Event) {
  // Safari gives buttons no focus when they are pressed.
  const element = type === 'click' ? (target as Element).closest<HTMLElement>(pressable) : (target as HTMLElement);
  if (!element) return;
  const layers = findLayers();
  const around = layers.filter((layer) => layer.contains(element));
  // What floats above the screens leads back to them.
  last = { layer: around.length > 0 ? layers.at(-1) : undefined, element, isInView: true };
  for (const layer of around) trails.set(layer, [element]);
  if (!last.layer?.contains(element)) return;
  const before = [...last.layer.querySelectorAll<HTMLElement>(`[role=heading], ${pressable}`)].filter(
    (one) => one.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  trails.set(last.layer, [element, ...before.reverse()]);
}

/** Gives the focus to any element. Only who steers by keys sees it, and that on what can be pressed alone. */
export function lendFocus(element: HTMLElement): boolean {
  const isPressable = element.matches(`input, textarea, ${pressable}`);
  if (!isPressable) element.tabIndex = -1;
  if (!isPressable || !hasTabbed) element.style.outline = 'none';
  // Otherwise each press on it would give it the focus.
  const restore = () => {
    if (!isPressable) element.removeAttribute('tabindex');
    element.style.outline = '';
  };
  element.focus({ preventScroll: true });
  const isTaken = document.activeElement === element;
  if (isTaken) element.addEventListener('blur', restore, { once: true });
  else restore();
  return isTaken;
}

export function returnFocus(): void {
  const layers = findLayers();
  const layer = layers.at(-1);
  // It may be back from below a page on which nothing was heard to take the focus: players have no heading, and frames keep silent.
  if (layer !== last.layer) last = { layer, isInView: true };
  if (!layer || !isLost()) return;
  // Somebody has left it there, or reads on elsewhere: lists drop what is far out of view.
  if (last.element?.isConnected || !last.isInView) return;
  const places = [...layers.map((one) => trails.get(one)?.[0]), ...(trails.get(layer) ?? []), findName(layer)];
  // A field would open a phone's keyboard.
  places.find((place) => place && (hasTabbed || !place.matches('input, textarea')) && lendFocus(place));
}

function settle() {
  timer = undefined;
  returnFocus();
  if (!name?.isConnected || name.closest('[inert]')) name = findName(findLayers().at(-1));
  if (name) document.title = `${name.getAttribute('aria-label') || name.textContent} – ${siteTitle}`;
}

function follow() {
  if (!last.element?.isConnected) return;
  const { top, bottom } = last.element.getBoundingClientRect();
  last.isInView = bottom > 0 && top < innerHeight;
}

/**
 * Who steers by keys or hears the app goes on from where they were: when what has the focus goes, what stands before it takes it,
 * and on a new page the heading that names it. The window is called after that, too.
 */
export function setUpFocus(): void {
  for (const type of ['focusin', 'click']) addEventListener(type, note, true);
  addEventListener('keydown', ({ key }) => (hasTabbed ||= key === 'Tab'), true);
  addEventListener('pointerdown', () => (hasTabbed = false), true);
  addEventListener('scroll', follow, { capture: true, passive: true });
  new MutationObserver(() => (timer ??= setTimeout(settle, SETTLING_TIME))).observe(document.body, {
    childList: true,
    subtree: true,
    attributeFilter: ['inert'],
  });
}

let dialogs = 0;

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
