import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back when the value has become another one, and not at the start. */
export function useOnChange(value: unknown, onChange: () => unknown): void {
  const last = useRef(value);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    tell();
  }, [value]);
}
