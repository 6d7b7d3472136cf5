import type { ScreenSize } from './screen';

let size: ScreenSize = { width: 0, height: 0 };

// The layout viewport, because the visual one shrinks under the keyboard and would look like a turned screen.
export const getScreenSize = (): ScreenSize => {
  const { innerWidth: width, innerHeight: height } = window;
  if (width !== size.width || height !== size.height) size = { width, height };
  return size;
};

export const addScreenSizeListener = (listener: () => void): (() => void) => {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
};
