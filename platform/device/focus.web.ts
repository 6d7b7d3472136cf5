const isLost = () => !document.activeElement || document.activeElement.matches('body, [inert] *');

export const noteFocus = (): (() => void) => {
  const focused = document.activeElement;
  return () => {
    if (focused instanceof HTMLElement && isLost()) focused.focus({ preventScroll: true });
  };
};
