import type { ScreenSize } from './screen';

let size: ScreenSize | undefined;

// Asking the window makes it lay the page out, so it is asked once. This listener is the first, ahead of those of the screens.
window.addEventListener('resize', () => {
  if (size?.width !== window.innerWidth || size.height !== window.innerHeight) size = undefined;
});

// The layout viewport, because the visual one shrinks under the keyboard and would look like a turned screen.
export const getScreenSize = (): ScreenSize => (size ??= { width: window.innerWidth, height: window.innerHeight });

export const addScreenSizeListener = (listener: () => void): (() => void) => {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
};
