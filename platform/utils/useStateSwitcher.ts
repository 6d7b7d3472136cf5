import { useState } from 'react';

/** A flag, with a function that sets it and one that clears it */
export function useStateSwitcher(initial = false): [value: boolean, on: () => void, off: () => void] {
  const [value, setValue] = useState(initial);
  return [value, () => setValue(true), () => setValue(false)];
}
