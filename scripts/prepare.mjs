import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

const installed = 'node_modules/.package-lock.json';
const isStale = !existsSync(installed) || statSync('package-lock.json').mtimeMs > statSync(installed).mtimeMs;

/** Installs what is missing, then sees to it that the calling script runs on the project's own Node. */
export async function prepare(script) {
  if (isStale) await install();
  const node = `${root}node_modules/.bin/node`;
  if (Number(process.versions.node.split('.')[0]) >= 24 || !existsSync(node)) return;
  const { status, signal } = spawnSync(node, [fileURLToPath(script), ...process.argv.slice(2)], { stdio: 'inherit' });
  process.exit(signal ? 1 : status);
}

export const environment = {
  ...process.env,
  PATH: `${root}node_modules/.bin:${process.env.PATH}`,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
};

/** Makes types and functions of the backend's schema and the app's operations. */
export function generate() {
  const { status, stdout, stderr } = spawnSync('npm', ['run', '--silent', 'generate'], { encoding: 'utf8', env: environment });
  if (status === 0) return;
  console.error(stdout + stderr);
  process.exit(1);
}

/** npm is silent for minutes, so that the time that goes by has to show that it works. */
async function install() {
  console.log('Installing what is missing. The first time, this takes a minute, on a busy machine several.');
  const started = Date.now();
  const timer = setInterval(() => console.log(`  ${Math.round((Date.now() - started) / 1000)} s …`), 10_000);
  const npm = spawn('npm', ['install', '--loglevel=error'], { stdio: ['inherit', 'ignore', 'inherit'] });
  const [code] = await once(npm, 'close');
  clearInterval(timer);
  if (code !== 0) process.exit(code ?? 1);
}
