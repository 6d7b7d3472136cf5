// Starts the sample backend and serves the app, which rebuilds itself while you edit it.
import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { findPort } from './ports.mjs';
import { environment, generate, prepare } from './prepare.mjs';

await prepare(import.meta.url);
generate();

const backendPort = await findPort(4000);
const appPort = await findPort(Number(process.env.APP_PORT ?? 8081));

const read = (file) => (existsSync(file) ? readFileSync(file, 'utf8') : '');
const settings = {
  // The sample backend answers at another port when its own is taken.
  ...parseEnv(read('.env').replaceAll('//localhost:4000', `//localhost:${backendPort}`)),
  ...parseEnv(read('.env.local')),
};

const children = [
  spawn('node', ['backend/main.ts'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...environment, PORT: String(backendPort) },
  }),
  spawn('expo', ['start', '--web', '--localhost', '--port', String(appPort)], {
    stdio: 'inherit',
    env: { ...settings, ...environment, BROWSER: 'none', EXPO_NO_QR_CODE: '1' },
  }),
];
const stop = (code) => {
  for (const child of children) child.kill();
  process.exit(code);
};
for (const child of children) child.on('exit', (code) => stop(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop(0));

console.log('Building the app. The first time, this takes a minute, on a busy machine several.');
const address = `http://localhost:${appPort}`;
// The first request makes the bundler build the app, so the address is printed once it really answers.
for (;;) {
  const page = await fetch(address).then(
    (response) => response.text(),
    () => undefined,
  );
  const script = page && /src="([^"]+\.bundle[^"]*)"/.exec(page)?.[1];
  if (script) {
    const load = async (path) => (await fetch(new URL(path, address))).text();
    const first = await load(script.replaceAll('&amp;', '&'));
    // It names the script that brings most screens after signing in.
    const later = /"(\/app\/[^"]+\.bundle\?[^"]+)"/.exec(first)?.[1];
    if (later) await load(later);
    break;
  }
  await new Promise((resolve) => setTimeout(resolve, 500));
}
console.log(`\n  The app:       ${address}\n  Sample login:  mia@example.com\n  Password:      Sample-pass1\n`);
