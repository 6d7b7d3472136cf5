import { useEffect, useEffectEvent, useRef } from 'react';

/** The same screen may be sent to another item: that begins at its top. */
export function useNewPageAtTop(id: string | undefined, scrollToTop: () => void) {
  const shown = useRef(id);
  const scroll = useEffectEvent(scrollToTop);
  useEffect(() => {
    if (shown.current === id) return;
    shown.current = id;
    scroll();
  }, [id]);
}
