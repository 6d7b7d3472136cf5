import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

const installed = 'node_modules/.package-lock.json';
const isStale = !existsSync(installed) || statSync('package-lock.json').mtimeMs > statSync(installed).mtimeMs;

/** Installs what is missing, then sees to it that the calling script runs on the project's own Node. */
export function prepare(script) {
  if (isStale) run('npm', ['install', '--loglevel=error']);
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
  NODE_OPTIONS: '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON',
};

function run(command, args) {
  console.log('Installing what is missing. This takes a minute the first time.');
  execFileSync(command, args, { stdio: ['inherit', 'ignore', 'inherit'] });
}
