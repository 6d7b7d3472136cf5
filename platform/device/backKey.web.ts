/**
 * While people use the app, the page holds two entries of the browser's history: a ground, and a guard on top of it.
 * The back button leads from the guard to the ground, which is heard here as a press of the back key.
 */
const GROUND = 'ground';
const GUARD = 'guard';

const listeners = new Set<() => boolean>();
let hasStarted = false;
let isPressed = false;
let isLeaving = false;

/** Dialogs are asked before all listeners, as on a phone. They close by Escape. */
function closeDialog(): boolean {
  const dialogs = [...document.querySelectorAll('[aria-modal="true"]')];
  // One that fades out is closed already, and takes no presses any more.
  if (dialogs.every((dialog) => getComputedStyle(dialog).pointerEvents === 'none')) return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

/**
 * Returns to the guard before anybody acts on the press: drawing takes time, and the next press must not meet the bare
 * ground. A guard put up anew would not do, for browsers skip entries that a page makes between two presses.
 */
function hearHistory() {
  if (history.state === GROUND) {
    if (isLeaving) history.back();
    else history.forward();
    isPressed = !isLeaving;
    isLeaving = false;
  } else if (isPressed) {
    isPressed = false;
    isLeaving = !closeDialog() && ![...listeners].reverse().some((listener) => listener());
    if (isLeaving) history.back();
  }
}

function putUpGuard() {
  if (history.state === GUARD) return;
  history.replaceState(GROUND, '');
  history.pushState(GUARD, '');
}

function start() {
  addEventListener('popstate', hearHistory);
  addEventListener('pointerup', putUpGuard, true);
  addEventListener('keydown', putUpGuard, true);
}

/** Hears the browser's back button. A listener that returns true has dealt with the press; the latest one is asked first. */
export function addBackKeyListener(listener: () => boolean): () => void {
  if (!hasStarted) start();
  hasStarted = true;
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
