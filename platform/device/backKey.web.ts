/**
 * While people use the app, the page holds two entries of the browser's history: a ground, and a guard on top of it.
 * The back button leads from the guard to the ground, which is heard here as a press of the back key. The page returns to its guard,
 * and asks the listeners. Where none of them deals with the press, it leaves.
 *
 * What is remembered is where the last guard and the first ground lie, which only `putUpGuard` changes and the history keeps for a
 * reload, and how far a press has got: `hearHistory` and `answerPress` note it, and whatever people press in the page ends it.
 */

/** What the history keeps with a guard: its place there, and that of the first ground. With a ground it keeps nothing. */
type Guard = { place: number; ground: number };
// Tabs outlive the app's versions, and an earlier one kept words there.
const getPlace = (state: unknown) => (state as Partial<Guard> | null)?.place ?? -1;

/** Place of the last guard, if there is one. After a frame's pages, Safari keeps older ones below it, which are grounds by now. */
let top = Math.max(getPlace(history.state), 0);
/** Place of the first ground. A tab that is opened again may lack the oldest entries. */
let ground = top && Math.min((history.state as Guard).ground, history.length - 2);

/** Entries that browsers keep. Then the oldest make room, and nobody can tell where the first ground has got to. */
const MOST_ENTRIES = 50;

const listeners = new Set<() => boolean>();
let hasStarted = false;
/** Whether the back button's press waits for the page to be at its guard again */
let isPressed = false;
/** The way out may lead through several grounds: whatever the page finds below the guard, it goes on. */
let isLeaving = false;
/** Whether nobody has pressed anything since the back button */
let isBackLast = false;
/** Whether nobody's press has put up the last guard, as after a reload */
let isNew = true;

/** Dialogs are asked before all listeners, as on a phone. They close by Escape, which they hear only once they have faded in. */
function closeDialog(): boolean {
  // Extensions of the browser leave dialogs in the page that cover nothing.
  if (!document.getElementById('root')?.inert) return false;
  const isThere = document.querySelector('[aria-modal="true"][role="dialog"]') !== null;
  // It listens only a moment after it is there.
  setTimeout(() => (isThere ? document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' })) : closeDialog()), 50);
  return true;
}

function answerPress() {
  isPressed = false;
  isLeaving = !closeDialog() && ![...listeners].reverse().some((listener) => listener());
  if (!isLeaving) return;
  // Where the oldest entries have made room, only a browser that lists the page's own ones can tell the first ground.
  const first = ground === 0 && (window.navigation as Navigation | undefined)?.entries().find(({ sameDocument }) => sameDocument);
  // In a tab that it has restored, Chrome doesn't find what it lists.
  if (first) window.navigation.traverseTo(first.key).committed?.catch(leave);
  else leave();
}

function leave() {
  // Without the place of the ground, there is only that of the history's end to count from.
  if (ground === 0) putUpGuard();
  // Firefox drops the entries of a frame that is gone, and the guard moves down.
  const place = Math.min(top, history.length - 1);
  history.go(Math.max(Math.min(ground, place - 1) - 1, 0) - place);
}

/**
 * Returns to the guard before anybody acts on the press: drawing takes time, and the next press must not meet the bare
 * ground. A guard put up anew would not do, for browsers skip entries that a page makes between two presses.
 */
function hearHistory({ state }: PopStateEvent) {
  // Nobody has used this page yet: what lies ahead is left of an earlier one.
  if (!top) return;
  const isGround = getPlace(state) < top;
  if (isGround) isBackLast = true;
  if (isGround && isLeaving) history.back();
  else if (getPlace(state) !== getPlace(history.state)) {
    // Safari loses its place after the second page of a frame, and would load the app anew on the way to the guard.
    putUpGuard();
    isNew = true;
    answerPress();
  } else if (isGround) {
    isPressed = true;
    history.forward();
  } else if (isPressed) answerPress();
}

function putUpGuard() {
  const isFirst = !top;
  const address = location.href;
  // Whoever comes back from outside arrives on the ground, and may not be the one who has left.
  history.replaceState(null, '', '/');
  history.pushState(null, '', address);
  // What lay ahead is gone by now.
  top = history.length - 1;
  if (isFirst) ground = top - 1;
  else if (history.length === MOST_ENTRIES) ground = 0;
  history.replaceState({ place: top, ground } satisfies Guard, '');
}

function hearPress() {
  isBackLast = false;
  isLeaving = false;
  // A reload leaves the entries of a frame's pages on top of the guard, and in a restored tab the old ground loads the page anew.
  if (isNew || getPlace(history.state) < top) putUpGuard();
  isNew = false;
}

/**
 * To be called when a frame is gone. The entries that its pages have made stay, and nobody hears the back button lead through them:
 * a new guard goes on top. After the back button itself they lie ahead, and browsers would skip a guard that nobody's press put up.
 */
export function coverFrameHistory(): void {
  if (!isBackLast) putUpGuard();
}

function start() {
  addEventListener('popstate', hearHistory);
  addEventListener('pointerup', hearPress, true);
  addEventListener('keydown', hearPress, true);
}

/** Hears the browser's back button. A listener that returns true has dealt with the press; the latest one is asked first. */
export function addBackKeyListener(listener: () => boolean): () => void {
  if (!hasStarted) start();
  hasStarted = true;
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
