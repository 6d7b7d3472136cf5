import { spawn } from 'node:child_process';
import { after, before, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { type Backend, startBackend } from '../backend/server.ts';

/**
 * The app in Safari's engine, which `npm run webkit` starts where Debian's packages webkit2gtk-driver and xvfb are installed.
 * Its windows are private ones.
 */
const port = 4445;
const browser = '/usr/lib/x86_64-linux-gnu/webkit2gtk-4.1/MiniBrowser';
const enter = '\uE007';

type Place = { x: number; y: number };

let backend: Backend;
let session = '';
const driver = spawn('WebKitWebDriver', [`--port=${port}`], { env: { ...process.env, LANG: 'en_US.UTF-8' }, stdio: 'ignore' });

async function ask<Answer>(path: string, body?: object): Promise<Answer> {
  const response = await fetch(`http://127.0.0.1:${port}/session${path}`, {
    method: body ? 'POST' : 'DELETE',
    body: JSON.stringify(body),
  });
  const { value } = (await response.json()) as { value: Answer };
  if (!response.ok) throw new Error(JSON.stringify(value));
  return value;
}

async function until<Found>(find: () => Promise<Found | null | undefined>): Promise<Found> {
  for (const end = Date.now() + 20_000; Date.now() < end; await sleep(100)) {
    const found = await find().catch(() => undefined);
    if (found) return found;
  }
  throw new Error(`Waited in vain until ${find.toString()}`);
}

before(async () => {
  backend = await startBackend({ appFolder: fileURLToPath(new URL('../dist/web', import.meta.url)) });
  backend.state.settings.offeredMicrolearnings = 0;
  const capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': { binary: browser, args: ['--automation'] } } };
  ({ sessionId: session } = await until(() => ask<{ sessionId: string }>('', { capabilities })));
});

after(async () => {
  await ask(`/${session}`);
  driver.kill();
  await backend.close();
});

const open = (path: string) => ask(`/${session}/url`, { url: backend.url + path });
const act = (source: object) => ask(`/${session}/actions`, { actions: [source] });

/** Runs in the page, and gives the middle of an element that can be pressed there. */
function findPlace(name: string): Place | undefined {
  for (const element of document.querySelectorAll(`[aria-label="${name}"], [data-testid="${name}"]`)) {
    const { left, top, width, height } = element.getBoundingClientRect();
    const place = { x: Math.round(left + width / 2), y: Math.round(top + height / 2) };
    if (element.contains(document.elementFromPoint(place.x, place.y))) return place;
  }
  return undefined;
}

const see = (name: string) =>
  until(() => ask<Place | null>(`/${session}/execute/sync`, { script: `return (${findPlace.toString()})(...arguments)`, args: [name] }));

async function press(name: string) {
  const place = await see(name);
  const actions = [
    { type: 'pointerMove', ...place },
    { type: 'pointerDown', button: 0 },
    { type: 'pointerUp', button: 0 },
  ];
  await act({ type: 'pointer', id: 'mouse', actions });
}

const write = (text: string) =>
  act({ type: 'key', id: 'keys', actions: [...text].flatMap((value) => ['keyDown', 'keyUp'].map((type) => ({ type, value }))) });

test('the app starts, however early the last page was left', async () => {
  await open('/');
  await press('Email or employee ID');
  await write(`mia@example.com${enter}`);
  await press('Password');
  await write(`Sample-pass1${enter}`);
  await see('home-tab');
  for (let turn = 0; turn < 20; turn += 1) {
    await sleep(turn * 50);
    await open(`/?${turn}`);
    await see('home-tab');
  }
});
