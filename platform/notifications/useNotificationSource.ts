/** Turns live messages into notifications while the calling screen is mounted. It hears none yet. */
export const useNotificationSource = (): void => undefined;
