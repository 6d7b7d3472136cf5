import { execute, gql } from '@apollo/client';
import type { ApolloClient } from '@apollo/client';
import { wsLink } from './wsLink';

type Message = { type: string; id?: string };

/** The sockets that the app has opened, the latest one last. They answer until they are dead. */
const sockets: Socket[] = [];

class Socket {
  static OPEN = 1;
  readyState = 1;
  isDead = false;
  sent: string[] = [];
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  close = () => undefined;

  constructor() {
    sockets.push(this);
    setTimeout(() => this.onopen?.());
  }

  send(text: string) {
    const { type } = JSON.parse(text) as Message;
    this.sent.push(type);
    const answer = { connection_init: 'connection_ack', ping: 'pong' }[type];
    if (answer && !this.isDead) setTimeout(() => this.onmessage?.({ data: JSON.stringify({ type: answer }) }));
  }
}

test('a connection that died without a word makes way for a new one, which asks for the news again', async () => {
  jest.useFakeTimers();
  Object.assign(globalThis, { WebSocket: Socket });
  const link = wsLink({ wsUrl: 'wss://news.example', getLanguage: () => 'en', getAccessTokenHeader: async () => 'Bearer one' });
  execute(link, { query: gql('subscription News { news }') }, { client: {} as ApolloClient }).subscribe({});
  await jest.advanceTimersByTimeAsync(300_000);
  expect(sockets).toHaveLength(1);
  sockets[0]!.isDead = true;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sockets).toHaveLength(2);
  expect(sockets[1]!.sent).toContain('subscribe');
});
