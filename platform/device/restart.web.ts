import { whenWritten } from './secureStore.web';

export async function restartApp(): Promise<void> {
  await whenWritten();
  location.reload();
}

/** A tab that stays open outlives its build: once the site has a newer one, what the tab hasn't loaded yet is gone for good. */
export async function restartIfReplaced(): Promise<void> {
  const response = await fetch('/', { cache: 'no-cache' }).catch(() => undefined);
  if (!response?.ok) return;
  const page = await response.text().catch(() => undefined);
  const scripts = Array.from(document.querySelectorAll('script[defer]'), (script) => script.getAttribute('src') ?? '');
  // A network that wants a login first answers with a page of its own.
  if (page?.includes('<div id="root">') && !scripts.every((script) => page.includes(script))) await restartApp();
}
