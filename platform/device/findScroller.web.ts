/** The nearest area around an element, or the element itself, that has something to scroll sideways (X) or down (Y) */
export function findScroller(start: Element, axis: 'X' | 'Y'): HTMLElement | undefined {
  for (let area: Element | null = start; area; area = area.parentElement) {
    if (!(area instanceof HTMLElement)) continue;
    const hidden = axis === 'X' ? area.scrollWidth - area.clientWidth : area.scrollHeight - area.clientHeight;
    if (hidden > 0 && /auto|scroll/.test(getComputedStyle(area)[`overflow${axis}`])) return area;
  }
  return undefined;
}
