/**
 * While people use the app, the page holds two entries of the browser's history: a ground, and a guard on top of it.
 * The back button leads from the guard to the ground, which is heard here as a press of the back key.
 */

/** What the history keeps with a guard: its place there, and that of the first ground. With a ground it keeps nothing. */
type Guard = { place: number; ground: number };
// Tabs outlive the app's versions, and an earlier one kept words there.
const getPlace = () => (history.state as Partial<Guard> | null)?.place ?? -1;
/** Place of the last guard. After a frame's pages, Safari keeps older ones below it, which are grounds by now. */
let top = Math.max(getPlace(), 0);
const getGuard = () => (getPlace() < top ? undefined : (history.state as Guard));

/** Entries that browsers keep. Then the oldest make room, and nobody can tell where the first ground has got to. */
const MOST_ENTRIES = 50;

const listeners = new Set<() => boolean>();
let hasStarted = false;
let isPressed = false;
/** The way out may lead through several grounds: whatever the page finds below the guard, it goes on. */
let isLeaving = false;
/** Whether nobody has pressed anything since the back button */
let isBackLast = false;
/** Whether nobody has pressed anything since the page was loaded */
let isNew = true;

/** Dialogs are asked before all listeners, as on a phone. They close by Escape, which they hear only once they have faded in. */
function closeDialog(): boolean {
  // Extensions of the browser leave dialogs in the page that cover nothing.
  if (!document.getElementById('root')?.inert) return false;
  if (document.querySelector('[aria-modal="true"][role="dialog"]')) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  else setTimeout(closeDialog, 50);
  return true;
}

/**
 * Returns to the guard before anybody acts on the press: drawing takes time, and the next press must not meet the bare
 * ground. A guard put up anew would not do, for browsers skip entries that a page makes between two presses.
 */
function hearHistory() {
  const guard = getGuard();
  if (!guard) {
    if (isLeaving) history.back();
    else history.forward();
    isPressed = !isLeaving;
    isBackLast = true;
  } else if (isPressed) {
    isPressed = false;
    isLeaving = !closeDialog() && ![...listeners].reverse().some((listener) => listener());
    // Firefox drops the entries of a frame that is gone, and the guard moves down.
    if (isLeaving) history.go(Math.max(guard.ground - 1, 0) - Math.min(guard.place, history.length - 1));
  }
}

function putUpGuard() {
  const last = getGuard();
  history.replaceState(null, '');
  history.pushState(null, '');
  // What lay ahead is gone by now.
  top = history.length - 1;
  const ground = last && history.length === MOST_ENTRIES ? 0 : (last?.ground ?? top - 1);
  history.replaceState({ place: top, ground } satisfies Guard, '');
}

function hearPress() {
  isBackLast = false;
  isLeaving = false;
  // A reload leaves the entries of a frame's pages on top of the guard, and in a restored tab the old ground loads the page anew.
  if (isNew || !getGuard()) putUpGuard();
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
