/** Browsers on iPhones have none. */
export const hasFullScreen = (): boolean => Boolean(document.fullscreenEnabled);

export async function setFullScreen(isOn: boolean): Promise<void> {
  if (isOn === Boolean(document.fullscreenElement)) return;
  // Browsers allow it only after a press, and some phones' not at all.
  await (isOn ? document.documentElement.requestFullscreen?.() : document.exitFullscreen())?.catch(() => undefined);
}

export const askForLightKeys = (): void => undefined;

export function addFullScreenEndListener(listener: () => void): () => void {
  const report = () => document.fullscreenElement ?? listener();
  document.addEventListener('fullscreenchange', report);
  return () => document.removeEventListener('fullscreenchange', report);
}
