// Each tab hears what the others say, but not itself.
const channel = 'BroadcastChannel' in globalThis ? new BroadcastChannel('session') : undefined;

export const tellOtherTabs = (): void => channel?.postMessage('changed');

export function addTabListener(listener: () => void): () => void {
  channel?.addEventListener('message', listener);
  return () => channel?.removeEventListener('message', listener);
}
