import { findScroller } from './findScroller.web';
import { lendFocus } from './focus.web';

const keys = new Set(['ArrowUp', 'ArrowDown', 'PageUp', 'PageDown', 'Home', 'End', ' ']);

/** What has a use of its own for some of them */
const others = 'input, textarea, select, video, [role=slider]';

/** The page in front, or the dialog over it */
function findPage(): HTMLElement | undefined {
  const layers = document.elementsFromPoint(innerWidth / 2, innerHeight / 2);
  const dialog = layers[0]?.closest('[aria-modal]');
  for (const layer of layers) {
    const page = (!dialog || dialog.contains(layer)) && findScroller(layer, 'Y');
    if (page) return page;
  }
  return undefined;
}

function lead({ key, altKey, ctrlKey, metaKey, defaultPrevented }: KeyboardEvent) {
  if (!keys.has(key) || altKey || ctrlKey || metaKey || defaultPrevented) return;
  const focused = document.activeElement ?? document.body;
  const isPress = key === ' ' && focused.matches('[tabindex="0"], button, a');
  if (isPress || focused.matches(others) || findScroller(focused, 'Y')) return;
  const page = findPage();
  if (page) lendFocus(page);
}

/** The last key that went down in this page: a tab key that ends here may have led here from another tab of the browser. */
let lastKey = '';

/** Browsers leave a card where it is that shows no more than its edge. */
function showFocused({ key }: KeyboardEvent) {
  if (key !== 'Tab' || lastKey !== 'Tab') return;
  lastKey = '';
  document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

/**
 * Lets keys scroll the page that is seen. Browsers scroll what has the focus, and that is nothing on a page that has just opened,
 * or the tab that opened it.
 */
export function setUpScrollKeys(): void {
  window.addEventListener('keydown', lead);
  // Fields keep their keys to themselves.
  window.addEventListener('keydown', ({ key }) => (lastKey = key), true);
  window.addEventListener('keyup', showFocused);
}
