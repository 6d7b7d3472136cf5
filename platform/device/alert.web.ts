/** After the current work: a browser's dialog holds everything up. */
export const showAlert = (message: string): void => void setTimeout(() => window.alert(message));
