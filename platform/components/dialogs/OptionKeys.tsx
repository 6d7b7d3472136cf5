import { type KeyboardEvent, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';

type Props = {
  /** Names of all options, where only some are drawn */
  names?: readonly string[];
  /** Draws the options around one of them. */
  drawAround?: (index: number) => void;
  children: ReactNode;
};

/** Milliseconds after which a letter begins a new word */
const PAUSE = 1000;

/** The first name that begins with the text, or else has it at the beginning of a word */
function findByText(names: readonly string[], text: string): number {
  const plain = names.map((name) => name.toLowerCase().replace(/^[^\p{L}\p{N}]+/u, ''));
  const first = plain.findIndex((name) => name.startsWith(text));
  const atWord = new RegExp(`[^\\p{L}\\p{N}]${text}`, 'u');
  return first < 0 ? plain.findIndex((name) => atWord.test(name)) : first;
}

/**
 * Around the options of a dialog. In browsers, the focus begins at the chosen one, and keys lead through them as through a browser's
 * own list: letters to a name, arrows to the next, Tab past all others.
 */
export function OptionKeys({ names, drawAround, children }: Props) {
  const area = useRef<HTMLDivElement>(null);
  const typed = useRef({ text: '', time: 0 });
  const getRows = () => [...(area.current?.querySelectorAll<HTMLElement>('[role=radio], [role=checkbox]') ?? [])];

  const begin = useEffectEvent(() => {
    const rows = getRows();
    (rows.find((row) => row.matches('[aria-checked=true]')) ?? rows[0])?.focus();
  });
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    // By then the dialog has noted what to give the focus back to.
    const frame = requestAnimationFrame(() => begin());
    return () => cancelAnimationFrame(frame);
  }, []);
  if (Platform.OS !== 'web') return children;

  /** Tells whether the key belongs to a name. */
  const search = (key: string, time: number): boolean => {
    const { text: before, time: last } = typed.current;
    const text = (time - last < PAUSE ? before : '') + key.toLowerCase();
    const all = names ?? getRows().map(({ textContent }) => textContent);
    const index = findByText(all, text);
    // A space that leads to no name chooses the option.
    if (key === ' ' && (text === ' ' || index < 0)) return false;
    typed.current = { text, time };
    if (index < 0) return true;
    drawAround?.(index);
    // Rows that are drawn anew lose the focus, and the next letter would go nowhere.
    queueMicrotask(() =>
      getRows()
        .find(({ textContent }) => textContent === all[index])
        ?.focus(),
    );
    return true;
  };
  const lead = (event: KeyboardEvent) => {
    const rows = getRows();
    const place = rows.indexOf(event.target as HTMLElement);
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    if (event.key === 'Tab') {
      // The browser goes on from there by itself.
      if (place >= 0) rows.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
      return;
    }
    if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      typed.current.text = '';
      rows[event.key === 'ArrowDown' ? place + 1 : place - 1]?.focus();
    } else if (!/^[\p{L}\p{N} ]$/u.test(event.key) || !search(event.key, event.timeStamp)) {
      typed.current.text = '';
      return;
    }
    event.preventDefault();
    // The option would take a space for a press.
    event.stopPropagation();
  };
  return (
    <div ref={area} style={{ display: 'contents' }} onKeyDownCapture={lead}>
      {children}
    </div>
  );
}
