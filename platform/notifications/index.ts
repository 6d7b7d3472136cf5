export * from './events';
export * from './NotificationsContext';
export * from './subscribeOnEvents';
