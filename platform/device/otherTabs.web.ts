// Each tab hears what the others say, but not itself.
function openChannel(name: string): BroadcastChannel | undefined {
  try {
    return new BroadcastChannel(name);
  } catch {
    // Firefox refuses it where it keeps no data for the site.
    return undefined;
  }
}
const channel = openChannel('session');

export const tellOtherTabs = (): void => channel?.postMessage('changed');

export function addTabListener(listener: () => void): () => void {
  channel?.addEventListener('message', listener);
  return () => channel?.removeEventListener('message', listener);
}

export function shareWithTabs<News>(name: string, hear: (news: News) => void): (news: News) => void {
  const shared = openChannel(name);
  shared?.addEventListener('message', ({ data }: MessageEvent<News>) => hear(data));
  return (news) => shared?.postMessage(news);
}
