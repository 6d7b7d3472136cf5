/** What reads documents is part of the app. */
export const prepareReader = async (): Promise<void> => undefined;
