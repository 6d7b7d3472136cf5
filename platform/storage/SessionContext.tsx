import { createContext, type ReactNode, use, useSyncExternalStore } from 'react';
import { getSessionState, type SessionState, subscribeToSession } from './sessionStorage';

const SessionContext = createContext<{ sessionState: SessionState }>({ sessionState: {} });

export function SessionContextProvider({ children }: { children: ReactNode }) {
  const sessionState = useSyncExternalStore(subscribeToSession, getSessionState);
  return <SessionContext value={{ sessionState }}>{children}</SessionContext>;
}

export const useSessionContext = () => use(SessionContext);
