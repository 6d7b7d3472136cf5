/** A browser shows the page itself while it loads. */
export const keepSplashScreen = async (): Promise<boolean> => false;
export const hideSplashScreen = async (): Promise<void> => undefined;
