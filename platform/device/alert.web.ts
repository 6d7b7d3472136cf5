/** After the current work: a browser's dialog holds everything up. */
export const tell = (message: string): void => void setTimeout(() => window.alert(message));
