import type { HostInstance } from 'react-native';

const isLost = () => !document.activeElement || document.activeElement.matches('body, [inert] *');

export const noteFocus = (): (() => void) => {
  const focused = document.activeElement;
  return () => {
    if (focused instanceof HTMLElement && isLost()) focused.focus({ preventScroll: true });
  };
};

export function stepBack() {
  const focused = document.activeElement;
  if (!(focused instanceof HTMLElement) || !focused.matches(':focus-visible')) return;
  const reachable = [...document.querySelectorAll<HTMLElement>('a[href], button, input, textarea, [tabindex="0"]')];
  const before = reachable.slice(0, reachable.indexOf(focused)).reverse();
  // Those that can't be seen don't take it.
  before.find((element) => {
    element.focus({ preventScroll: true });
    return document.activeElement === element;
  });
}

export const hasKeyFocus = (view: HostInstance | null) => Boolean((view as unknown as HTMLElement | null)?.querySelector(':focus-visible'));
