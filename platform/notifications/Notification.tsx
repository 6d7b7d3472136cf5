/** The stack of short messages over the screen. It stays empty for now. */
export const Notification = () => null;
