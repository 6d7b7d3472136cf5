import { whenWritten } from './secureStore.web';

export async function restartApp(): Promise<void> {
  await whenWritten();
  location.reload();
}

let isDue = false;

/** To be called when the page holds what the next person must not find. */
export const askForRestart = (): void => void (isDue = true);

/** Before the next person signs in */
export const restartIfDue = (): Promise<void> => (isDue ? restartApp() : Promise.resolve());

/** A tab that stays open outlives its build: once the site has a newer one, what the tab hasn't loaded yet is gone for good. */
export async function restartIfReplaced(): Promise<void> {
  const response = await fetch('/', { cache: 'no-cache' }).catch(() => undefined);
  if (!response?.ok) return;
  const page = await response.text().catch(() => undefined);
  const scripts = Array.from(document.querySelectorAll('script[src^="/_expo/"]'), (script) => script.getAttribute('src') ?? '');
  // A network that wants a login first answers with a page of its own.
  if (page?.includes('<div id="root">') && !scripts.every((script) => page.includes(script))) await restartApp();
}
