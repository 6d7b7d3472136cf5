import { createContext, type ReactNode } from 'react';

/** Options may carry more, which comes back when they are chosen. */
export type DropdownOption = { id: string; name: string };

export type DropdownData = {
  items: readonly DropdownOption[];
  /** Options known before their page is loaded, such as the person's saved choices */
  preloadedItems?: readonly DropdownOption[];
  /** Number of options on all pages */
  totalCount?: number;
  onLoadMore?: () => void;
  isLoading?: boolean;
};

/** Where the dropdown fields inside it take their options from */
export const DropdownContext = createContext<DropdownData>({ items: [] });

export const DropdownContextProvider = ({ data, children }: { data: DropdownData; children: ReactNode }) => (
  <DropdownContext value={data}>{children}</DropdownContext>
);
