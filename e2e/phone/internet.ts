import { type ClientRequest, request } from 'node:http';
import WebSocket from 'ws';

export type Answer = { status: number; headers: Record<string, string>; body: Uint8Array };

/** What the phone reaches beyond itself. It lives on the test's side, which can cut it off. */
export class Internet {
  isThere = true;
  /** Whether the system's own check is answered, which some shops' networks keep from it */
  isValidated = true;
  #isKept = false;
  readonly #requests = new Set<ClientRequest>();
  readonly #sockets = new Map<number, WebSocket>();

  ask = (method: string, url: string, headers: Record<string, string>, body?: Uint8Array | string) =>
    new Promise<Answer>((resolve, reject) => {
      if (!this.isThere || this.#isKept) throw new Error('Unable to resolve host');
      const fail = () => reject(new Error('unexpected end of stream'));
      const asked = request(url, { method, headers }, (response) => {
        const parts: Buffer[] = [];
        const answered = Object.entries(response.headers).map(([name, value]) => [name, String(value)]);
        response.on('data', (part: Buffer) => parts.push(part));
        response.on('end', () =>
          resolve({ status: response.statusCode!, headers: Object.fromEntries(answered), body: new Uint8Array(Buffer.concat(parts)) }),
        );
        response.on('error', fail);
      });
      this.#requests.add(asked);
      asked.on('close', () => this.#requests.delete(asked));
      asked.on('error', fail);
      asked.end(body);
    });

  openSocket(id: number, url: string, protocols: string[], emit: (event: string, data: object) => void) {
    if (!this.isThere || this.#isKept) return emit('websocketFailed', { id, message: 'Unable to resolve host' });
    const socket = new WebSocket(url, protocols);
    this.#sockets.set(id, socket);
    socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
    socket.on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }));
    socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
    socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
  }

  sendToSocket = (id: number, text: string) => this.#sockets.get(id)?.send(text);
  closeSocket = (id: number) => this.#sockets.get(id)?.close();

  /** The system keeps it from an app that is not in front, and tells nobody. */
  keep(isKept: boolean) {
    this.#isKept = isKept;
    if (!isKept) return;
    this.#requests.forEach((asked) => asked.destroy());
    this.#sockets.forEach((socket) => socket.terminate());
  }

  cut() {
    this.isThere = false;
    this.#sockets.forEach((socket) => socket.terminate());
  }
}
