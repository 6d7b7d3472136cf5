import type { ApolloClient } from '@apollo/client';
import type { ReactNode } from 'react';

/** Keeps the offline copies of the signed-in user. None are kept yet, so readers get the context's own stub. */
export const OfflineContextProvider = ({ children }: { client: ApolloClient; children: ReactNode }) => children;
