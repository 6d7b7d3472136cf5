import type { KeyboardEvent, ReactNode } from 'react';
import { Platform } from 'react-native';

type Props = { onSend: () => void; children: ReactNode };

/** Key code of an Enter that only ends a word, as people compose them in Korean */
const COMPOSING = 229;

/** Around the fields of a form: as in any form of a browser, Enter sends it from a line of text, a box or a switch. */
export function SendOnEnter({ onSend, children }: Props) {
  if (Platform.OS !== 'web') return children;
  const send = (event: KeyboardEvent<HTMLElement>) => {
    const target = event.target as HTMLElement;
    const isEnter = event.key === 'Enter' && event.keyCode !== COMPOSING;
    // A dialog that a field opens lies elsewhere on the page.
    if (!isEnter || !event.currentTarget.contains(target) || !target.matches('input, [role=checkbox]')) return;
    event.preventDefault();
    event.stopPropagation();
    onSend();
  };
  return (
    <div style={{ display: 'contents' }} onKeyDownCapture={send}>
      {children}
    </div>
  );
}
