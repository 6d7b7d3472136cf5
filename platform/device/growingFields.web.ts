function fit({ target }: Event) {
  if (!(target instanceof HTMLTextAreaElement)) return;
  target.style.height = '0';
  target.style.height = `${target.scrollHeight}px`;
}

/** Lets fields of several lines follow their text where the browser doesn't know the style that says so. */
export function setUpGrowingFields(): void {
  if (CSS.supports('field-sizing', 'content')) return;
  window.addEventListener('focusin', fit);
  window.addEventListener('input', fit);
}
