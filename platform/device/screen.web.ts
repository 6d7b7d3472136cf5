import type { ScreenSize } from './screen';

let size: ScreenSize | undefined;

// Asking the window makes it lay the page out, so it is asked once. This listener is the first, ahead of those of the screens.
window.addEventListener('resize', () => {
  const { width, height } = measure();
  if (size?.width !== width || size.height !== height) size = { width, height };
});

/**
 * The root's size: the window's own is larger where a phone has zoomed out to show something wide, and smaller under the keyboard,
 * which would look like a turned screen.
 */
function measure(): ScreenSize {
  const { clientWidth, clientHeight } = document.documentElement;
  return { width: clientWidth - measureScrollBar(), height: clientHeight };
}

/** What pages that scroll lose of their width. On phones the bars lie over them. */
function measureScrollBar(): number {
  const area = document.createElement('div');
  area.style.cssText = 'position: fixed; overflow-y: scroll';
  document.body.append(area);
  const width = area.offsetWidth - area.clientWidth;
  area.remove();
  return width;
}

export const getScreenSize = (): ScreenSize => (size ??= measure());

export const addScreenSizeListener = (listener: () => void): (() => void) => {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
};
