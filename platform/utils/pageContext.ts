import { createContext, use } from 'react';

/** What a page hands to its parts. Elsewhere a part gets an empty record, and the log says where it belongs. */
export function createPageContext<Value extends object>(place: string) {
  const Context = createContext<Value | undefined>(undefined);
  const usePageContext = (): Value => {
    const value = use(Context);
    if (!value) console.error(`This part stands only on ${place}`);
    return value ?? ({} as Value);
  };
  return [Context, usePageContext] as const;
}
