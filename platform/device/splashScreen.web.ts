/** A browser shows the page itself while it loads. */
export const hideSplashScreen = async (): Promise<void> => undefined;
