import type { ReactNode } from 'react';

/** Counts the unread notifications. Nothing is counted yet, so readers get the context's own values. */
export const NotificationsProvider = ({ children }: { children: ReactNode }) => children;
