import { request } from 'node:http';
import WebSocket from 'ws';

export type Answer = { status: number; headers: Record<string, string>; body: Uint8Array };

/** What the phone reaches beyond itself. It lives on the test's side, which can cut it off. */
export class Internet {
  isThere = true;
  readonly #sockets = new Map<number, WebSocket>();

  ask = (method: string, url: string, headers: Record<string, string>, body?: Uint8Array | string) =>
    new Promise<Answer>((resolve, reject) => {
      if (!this.isThere) throw new Error('Unable to resolve host');
      const asked = request(url, { method, headers }, async (response) => {
        const parts: Buffer[] = [];
        for await (const part of response) parts.push(part as Buffer);
        const answered = Object.entries(response.headers).map(([name, value]) => [name, String(value)]);
        resolve({ status: response.statusCode!, headers: Object.fromEntries(answered), body: new Uint8Array(Buffer.concat(parts)) });
      });
      asked.on('error', reject);
      asked.end(body);
    });

  openSocket(id: number, url: string, protocols: string[], emit: (event: string, data: object) => void) {
    if (!this.isThere) return emit('websocketFailed', { id, message: 'Unable to resolve host' });
    const socket = new WebSocket(url, protocols);
    this.#sockets.set(id, socket);
    socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
    socket.on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }));
    socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
    socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
  }

  sendToSocket = (id: number, text: string) => this.#sockets.get(id)?.send(text);
  closeSocket = (id: number) => this.#sockets.get(id)?.close();

  cut() {
    this.isThere = false;
    this.#sockets.forEach((socket) => socket.terminate());
  }
}
