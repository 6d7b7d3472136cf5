import { createWriteStream, truncateSync, writeFileSync } from 'node:fs';
import { type ClientRequest, type IncomingMessage, request } from 'node:http';
import WebSocket from 'ws';

export type Answer = { status: number; headers: Record<string, string>; body: Uint8Array };

/** What the phone reaches beyond itself. It lives on the test's side, which can cut it off. */
export class Internet {
  isThere = true;
  /** Whether the system's own check is answered, which some shops' networks keep from it */
  isValidated = true;
  /** Bytes that come of a download before its line breaks */
  breaksAfter = Infinity;
  #isKept = false;
  readonly #requests = new Set<ClientRequest>();
  readonly #downloads = new Map<string, ClientRequest>();
  readonly #sockets = new Map<number, WebSocket>();

  #send(
    method: string,
    url: string,
    headers: Record<string, string>,
    body: Uint8Array | string | undefined,
    hear: (response: IncomingMessage) => void,
    fail: () => void,
  ) {
    if (!this.isThere || this.#isKept) throw new Error('Unable to resolve host');
    const asked = request(url, { method, headers }, hear);
    this.#requests.add(asked);
    asked.on('close', () => this.#requests.delete(asked));
    asked.on('error', fail);
    asked.end(body);
    return asked;
  }

  ask = (method: string, url: string, headers: Record<string, string>, body?: Uint8Array | string) =>
    new Promise<Answer>((resolve, reject) => {
      const fail = () => reject(new Error('unexpected end of stream'));
      const hear = (response: IncomingMessage) => {
        const parts: Buffer[] = [];
        const answered = Object.entries(response.headers).map(([name, value]) => [name, String(value)]);
        response.on('data', (part: Buffer) => parts.push(part));
        response.on('end', () =>
          resolve({ status: response.statusCode!, headers: Object.fromEntries(answered), body: new Uint8Array(Buffer.concat(parts)) }),
        );
        response.on('error', fail);
      };
      this.#send(method, url, headers, body, hear, fail);
    });

  /**
   * Writes a file as it comes, so that what came before the line broke lies there still, and gives the status of the answer. The rest
   * of a file goes behind its start, which Android fills up where it is missing.
   */
  download = (
    id: string,
    url: string,
    headers: Record<string, string>,
    path: string,
    start: number,
    tell: (id: string, bytesWritten: number, totalBytes: number) => void,
  ) =>
    new Promise<number>((resolve, reject) => {
      const fail = () => reject(new Error('unexpected end of stream'));
      const hear = (response: IncomingMessage) => {
        const status = response.statusCode!;
        if (status >= 300) return resolve(status);
        const before = status === 206 ? start : 0;
        writeFileSync(path, '', { flag: before ? 'a' : 'w' });
        truncateSync(path, before);
        const file = createWriteStream(path, { flags: 'a' });
        const size = before + Number(response.headers['content-length']);
        const end = (then: () => void) => {
          asked.destroy();
          if (!file.writableEnded) file.end(then);
        };
        let arrived = 0;
        response.on('data', (part: Buffer) => {
          if (file.writableEnded) return;
          const taken = part.subarray(0, this.breaksAfter - arrived);
          arrived += taken.length;
          file.write(taken);
          tell(id, before + arrived, size);
          if (taken.length < part.length) end(fail);
        });
        response.on('end', () => end(() => resolve(status)));
        response.on('error', () => end(fail));
      };
      const asked = this.#send('GET', url, headers, undefined, hear, fail);
      this.#downloads.set(id, asked);
    });
  stopDownload = (id: string) => void this.#downloads.get(id)?.destroy();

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
