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

/** The first name that begins with the text, or else has a word that does */
function findByLetters(names: readonly string[], text: string): number {
  const plain = names.map((name) => name.toLowerCase().replace(/^[^\p{L}\p{N}]+/u, ''));
  const first = plain.findIndex((name) => name.startsWith(text));
  return first < 0 ? plain.findIndex((name) => name.split(/[^\p{L}\p{N}]+/u).some((word) => word.startsWith(text))) : first;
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

  const search = (letter: string, time: number) => {
    const { text, time: last } = typed.current;
    typed.current = { text: (time - last < PAUSE ? text : '') + letter.toLowerCase(), time };
    const all = names ?? getRows().map(({ textContent }) => textContent);
    const index = findByLetters(all, typed.current.text);
    if (index < 0) return;
    drawAround?.(index);
    requestAnimationFrame(() =>
      getRows()
        .find(({ textContent }) => textContent === all[index])
        ?.focus(),
    );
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
    if (event.key === 'ArrowDown') rows[place + 1]?.focus();
    else if (event.key === 'ArrowUp') rows[place - 1]?.focus();
    else if (/^[\p{L}\p{N}]$/u.test(event.key)) search(event.key, event.timeStamp);
    else {
      // A space chooses the option, and ends the word.
      typed.current.text = '';
      return;
    }
    event.preventDefault();
  };
  return (
    <div ref={area} style={{ display: 'contents' }} onKeyDown={lead}>
      {children}
    </div>
  );
}
