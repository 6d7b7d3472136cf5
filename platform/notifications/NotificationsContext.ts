/*
 * Shares the unread count and its reload through React context; without a provider, readers get
 * zero and a reload that does nothing.
 */
import { createContext, use } from 'react';

export type UnreadNotifications = { unreadCount: number; loadingUnreadCount: boolean; reload: () => Promise<void> };

export const NotificationsContext = createContext<UnreadNotifications>({
  unreadCount: 0,
  loadingUnreadCount: false,
  reload: async () => undefined,
});

export const useNotificationsContext = (): UnreadNotifications => use(NotificationsContext);
