let isOn = false;
let hasPressedKey = false;
let hasPressedMouse = false;

// Browsers don't tell, but the presses of a screen reader count as none of a finger, a mouse or a key.
window.addEventListener('keydown', ({ key }) => (hasPressedKey = key === 'Enter' || key === ' '), true);
window.addEventListener('mousedown', ({ detail }) => (hasPressedMouse = detail > 0), true);
window.addEventListener(
  'click',
  ({ detail, isTrusted }) => {
    if (isTrusted) isOn = !hasPressedKey && (detail === 0 || !hasPressedMouse);
    hasPressedKey = false;
  },
  true,
);

export const hasScreenReader = (): boolean => isOn;

/** Milliseconds in which the focus has found its place: what it comes to would cut the words off */
const SETTLED = 500;

export function announce(text: string): void {
  const words = document.createElement('div');
  words.setAttribute('role', 'alert');
  words.style.cssText = 'position: fixed; opacity: 0; pointer-events: none';
  words.textContent = text;
  setTimeout(() => document.body.append(words), SETTLED);
  setTimeout(() => words.remove(), 10 * SETTLED);
}
