// Everything that CI checks: types, lint, unit tests, both builds, and the journeys through the built app.
import { spawn, spawnSync } from 'node:child_process';
import { environment, prepare } from './prepare.mjs';

await prepare(import.meta.url);
installChromium();

let passed = 0;
let failed = 0;
const broken = [];

await step('generate');
await Promise.all([
  step('typecheck'),
  step('lint'),
  step('unit'),
  // The two builds share the bundler's cache, so they follow each other.
  step('build:web').then(() => step('build:android')),
]);
// People's ways through the app are watched with nothing else running.
await step('journeys');

if (broken.length > 0) console.log(`\nFailed: ${broken.join(', ')}`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(broken.length > 0 || failed > 0 || passed === 0 ? 1 : 0);

/** Runs one of package.json's scripts and prints its output as a whole, since several run at once. */
async function step(name) {
  const started = Date.now();
  const child = spawn(process.execPath, ['--run', name], { env: { ...environment, CI: '1', FORCE_COLOR: '0' } });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  const code = await new Promise((resolve) => child.on('close', resolve));
  if (code !== 0) broken.push(name);
  count(output);
  console.log(`\n== ${name}: ${code === 0 ? 'ok' : 'FAILED'}, ${Math.round((Date.now() - started) / 1000)} s`);
  console.log(code === 0 ? output.split('\n').slice(-12).join('\n') : output);
}

function count(output) {
  const jest = /^Tests:.*$/m.exec(output)?.[0] ?? '';
  passed += Number(/(\d+) passed/.exec(jest)?.[1] ?? /^\S+ pass (\d+)$/m.exec(output)?.[1] ?? 0);
  failed += Number(/(\d+) failed/.exec(jest)?.[1] ?? /^\S+ fail (\d+)$/m.exec(output)?.[1] ?? 0);
}

function installChromium() {
  const found =
    process.env.CHROMIUM || ['chromium', 'chromium-browser', 'google-chrome'].some((name) => spawnSync('which', [name]).status === 0);
  if (found) return;
  const mayInstall = process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0;
  if (!mayInstall) return console.log('The journeys need Chromium: install it, or name it in the environment variable CHROMIUM.');
  console.log('Installing Chromium for the journeys.');
  const options = { stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
  spawnSync('apt-get', ['update'], options);
  spawnSync('apt-get', ['install', '-y', 'chromium'], options);
}
