/*
 * Hands the menu's data and the state of the connection down to its rows. Refetching stays with
 * the wrapper that loads the data.
 */
import { createContext, type ReactNode, use } from 'react';
import { useInternetContext } from '@/platform/utils/InternetContext';
import type { useMoreData } from './useMoreData';

type MoreData = Omit<ReturnType<typeof useMoreData>, 'refetch' | 'isMissing'>;
export type MoreContextValue = Partial<MoreData> & { isInternetReachable?: boolean | null };

/**
 * Outside a provider the rows get this empty object, so they must cope with each field being
 * undefined.
 */
const MoreContext = createContext<MoreContextValue>({});

export const useMoreContext = (): MoreContextValue => use(MoreContext);

export function MoreContextProvider({ children, ...data }: MoreData & { children: ReactNode }) {
  const { isInternetReachable } = useInternetContext();
  return <MoreContext value={{ ...data, isInternetReachable }}>{children}</MoreContext>;
}
