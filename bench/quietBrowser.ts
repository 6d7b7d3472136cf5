/*
 * Starts Chromium as a child process and talks to it over its DevTools WebSocket with plain
 * numbered commands. The address comes from the browser's error output, the socket opens on it,
 * and from then on send matches answers to commands by their number. The caller has to call close,
 * which ends the process.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { findChromium } from '../e2e/chromium.ts';

type Answer = { id?: number; result?: unknown; error?: { message: string } };

/** Sends a command to the browser, or to a page of it by the page's session. */
export type Send = <Result = unknown>(method: string, params?: object, sessionId?: string) => Promise<Result>;

/** A browser without a debugger, under which a page's first caught error alone takes a tenth of a second */
export async function openQuietBrowser(profile: string) {
  // Chromium refuses to start as root with its sandbox on.
  const asRoot = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  // Port 0 lets the system pick a free one, which is why the address must be read from the output.
  const flags = ['--headless', '--disable-quic', '--disable-background-networking', '--remote-debugging-port=0', ...asRoot];
  const browser = spawn(findChromium(), [...flags, `--user-data-dir=${profile}`], { stdio: ['ignore', 'ignore', 'pipe'] });
  const socket = new WebSocket(await findAddress(browser.stderr));
  await once(socket, 'open');

  let sent = 0;
  const waiting = new Map<number, (answer: Answer) => void>();
  socket.addEventListener('message', ({ data }) => {
    const answer = JSON.parse(String(data)) as Answer;
    // Events of the browser carry no id and are passed over. Ids start at 1, so none is mistaken
    // for a missing one.
    if (answer.id) waiting.get(answer.id)?.(answer);
  });
  const send: Send = async <Result>(method: string, params: object = {}, sessionId?: string) => {
    const id = ++sent;
    const answer = new Promise<Answer>((resolve) => waiting.set(id, resolve));
    socket.send(JSON.stringify({ id, method, params, sessionId }));
    const { result, error } = await answer;
    waiting.delete(id);
    if (error) throw new Error(`${method}: ${error.message}`);
    return result as Result;
  };
  const close = async () => {
    // Listens before the kill, so that the exit can't be missed. Once close is done, the profile
    // can be deleted.
    const ended = once(browser, 'exit');
    browser.kill();
    await ended;
  };
  return { send, close };
}

async function findAddress(messages: NodeJS.ReadableStream): Promise<string> {
  for await (const line of createInterface(messages)) {
    const found = /ws:\/\/\S+/.exec(line);
    if (found) {
      // Leaving the loop pauses the stream. It must flow on, or the pipe would fill up and block
      // the browser.
      messages.resume();
      return found[0];
    }
  }
  throw new Error('The browser did not start');
}
