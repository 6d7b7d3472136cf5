// Starts the sample backend and serves the app, which rebuilds itself while you edit it.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { watch } from 'node:fs';
import { Worker } from 'node:worker_threads';
import { findPort } from './ports.mjs';
import { environment, expo, generate, prepare } from './prepare.mjs';

await prepare(import.meta.url);
// An older Node than the project's own can't load it.
const { ownBackend, settingsOfSample } = await import('./sample.mjs');
generate();

const sample = ownBackend ? undefined : await startSample();
// No other start has the same sample's port, so the app's follows it: two that look for a free one at once would find the same.
const shift = sample ? new URL(sample).port - 4000 : 0;
const appPort = await findPort(Number(process.env.APP_PORT ?? 8081 + shift));

const app = spawn(process.execPath, [expo, 'start', '--web', '--localhost', '--port', String(appPort)], {
  stdio: 'inherit',
  env: { ...environment, ...(sample && settingsOfSample(sample)), BROWSER: 'none', EXPO_NO_QR_CODE: '1' },
});
app.on('exit', (code) => process.exit(code ?? 0));
process.on('exit', () => app.kill());
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0));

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
console.log(`\n  The app:         ${address}\n  Its backend:     ${ownBackend ?? sample}`);
if (sample) console.log('  Sample login:    mia@example.com\n  Password:        Sample-pass1');
console.log();

/** Runs the sample backend, and a new one whenever its files change. Gives its address. */
async function startSample(wanted = 4000) {
  const port = await findPort(wanted);
  const run = () => new Worker('./backend/main.ts', { env: { ...process.env, PORT: String(port) } });
  const first = run();
  try {
    const [address] = await once(first, 'message');
    const { debounce } = await import('es-toolkit');
    let backend = Promise.resolve(first);
    const renew = async (last) => {
      await last.terminate();
      console.log('The sample backend has changed, and starts anew: sign in again.');
      // Files are saved half done, too.
      return run().on('error', (error) => console.error(error));
    };
    const onChange = debounce(() => (backend = backend.then(renew)), 300);
    // Editors keep files of their own beside those that they open.
    watch('backend', { recursive: true }, (_, name) => /\.(ts|graphql|json)$/.test(name) && onChange());
    return address;
  } catch (error) {
    if (error.code !== 'EADDRINUSE') throw error;
    return startSample(port + 1);
  }
}
