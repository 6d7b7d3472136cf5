import type { ReactNode } from 'react';
import { NotificationsContext } from './NotificationsContext';
import { useNotifications } from './useNotifications';

/** Tells the number of unread notifications to the whole app. */
export const NotificationsProvider = ({ children }: { children: ReactNode }) => (
  <NotificationsContext value={useNotifications()}>{children}</NotificationsContext>
);
