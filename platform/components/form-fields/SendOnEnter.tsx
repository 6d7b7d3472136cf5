import type { KeyboardEvent, ReactNode } from 'react';
import { Keyboard, Platform } from 'react-native';
import { COMPOSING } from '@/platform/constants/keys';

type Props = { onSend: () => void; children: ReactNode };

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
    // On a phone, the keyboard would hide what comes of it.
    if (matchMedia('(pointer: coarse)').matches) Keyboard.dismiss();
    onSend();
  };
  return (
    <div style={{ display: 'contents' }} onKeyDownCapture={send}>
      {children}
    </div>
  );
}
