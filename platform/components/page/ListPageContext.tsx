import { createContext, type ReactNode, use } from 'react';

type ListPageContextValue = {
  /** Loads the list anew; the argument goes to its first loader. */
  initialLoading?: (argument?: unknown) => Promise<void>;
};

const ListPageContext = createContext<ListPageContextValue>({});

export const ListPageContextProvider = ({ children, ...value }: ListPageContextValue & { children: ReactNode }) => (
  <ListPageContext value={value}>{children}</ListPageContext>
);

export const useListPageContext = (): ListPageContextValue => use(ListPageContext);
