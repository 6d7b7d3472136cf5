export { Notification } from './Notification';
export { NotificationAuthor } from './NotificationAuthor';
export { NotificationBell } from './NotificationBell';
export { NotificationCard } from './NotificationCard';
export { NotificationIndicator } from './NotificationIndicator';
