/**
 * Tells the browser's online state at once and after each change.
 */
export function addNetworkListener(listener: (isConnected: boolean) => void): void {
  window.addEventListener('online', () => listener(true));
  window.addEventListener('offline', () => listener(false));
  listener(navigator.onLine);
}
