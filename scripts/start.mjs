// Starts the sample backend and serves the app, which rebuilds itself while you edit it.
import { spawn, spawnSync } from 'node:child_process';
import { environment, prepare } from './prepare.mjs';

prepare(import.meta.url);
spawnSync('npm', ['run', '--silent', 'generate'], { stdio: 'inherit', env: environment });

const appPort = process.env.APP_PORT ?? '8081';
const children = [
  spawn('node', ['backend/main.ts'], { stdio: 'inherit', env: environment }),
  spawn('expo', ['start', '--web', '--localhost', '--port', appPort], {
    stdio: ['inherit', 'inherit', 'inherit'],
    env: { ...environment, BROWSER: 'none' },
  }),
];
const stop = (code) => {
  for (const child of children) child.kill();
  process.exit(code);
};
for (const child of children) child.on('exit', (code) => stop(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop(0));

const address = `http://localhost:${appPort}`;
// The first request makes the bundler build the app, so the address is printed once it really answers.
for (;;) {
  const page = await fetch(address).then(
    (response) => response.text(),
    () => undefined,
  );
  const script = page && /src="([^"]+\.bundle[^"]*)"/.exec(page)?.[1];
  if (script) {
    await fetch(new URL(script.replaceAll('&amp;', '&'), address)).then((response) => response.text());
    break;
  }
  await new Promise((resolve) => setTimeout(resolve, 500));
}
console.log(`\n  The app:       ${address}\n  Sample login:  mia@example.com\n  Password:      Sample-pass1\n`);
