import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readdirSync, rmSync, statSync } from 'node:fs';
import { delimiter } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

const installed = 'node_modules/.package-lock.json';
const isNew = (path) => !existsSync(installed) || statSync(path).mtimeMs > statSync(installed).mtimeMs;
/** Names of the packages whose patch has changed */
const changed = readdirSync('patches')
  .filter((patch) => isNew(`patches/${patch}`))
  .map((patch) => patch.split('+').slice(0, -1).join('/'));
const isStale = isNew('package-lock.json') || changed.length > 0;

/** Installs what is missing, then sees to it that the calling script runs on the project's own Node. */
export async function prepare(script) {
  if (isStale) await install();
  if (Number(process.versions.node.split('.')[0]) >= 24) return;
  const node = findNode();
  if (!node) return console.warn(`Node 24 is needed here: ${process.version} may not do.`);
  const child = spawn(node, [fileURLToPath(script), ...process.argv.slice(2)], { stdio: 'inherit' });
  process.on('exit', () => child.kill());
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
  const [code] = await once(child, 'exit');
  process.exit(code ?? 1);
}

// Whoever ends npm ends the shell in between, and the script would run on without a word.
const starter = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === starter || process.exit(1), 500).unref();

/** The program itself: what stands under its name in .bin is a script on Windows, which only a shell can run. */
const findNode = () =>
  readdirSync('node_modules')
    .filter((name) => name.startsWith('node-'))
    .flatMap((name) => [`${root}node_modules/${name}/bin/node`, `${root}node_modules/${name}/bin/node.exe`])
    .find((path) => existsSync(path));

export const environment = {
  ...process.env,
  PATH: [`${root}node_modules/.bin`, process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
};

/** Expo's command line, for Node to run */
export const expo = 'node_modules/expo/bin/cli';

/** Makes types and functions of the backend's schema and the app's operations. */
export function generate() {
  const { status, stdout, stderr } = spawnSync(process.execPath, ['--run', 'generate'], { encoding: 'utf8', env: environment });
  if (status === 0) return;
  console.error(stdout + stderr);
  process.exit(1);
}

/** npm is silent for minutes, so that the time that goes by has to show that it works. */
async function install() {
  console.log('Installing what is missing. The first time, this takes a minute, on a busy machine several.');
  const started = Date.now();
  const timer = setInterval(() => console.log(`  ${Math.round((Date.now() - started) / 1000)} s …`), 10_000);
  // A patch fits only a package that has none yet.
  for (const name of changed) rmSync(`node_modules/${name}`, { recursive: true, force: true });
  // On Windows npm is a script, which takes a shell.
  const npm = spawn('npm install --loglevel=error', { stdio: ['inherit', 'ignore', 'inherit'], shell: true });
  const [code] = await once(npm, 'close');
  clearInterval(timer);
  if (code !== 0) process.exit(code ?? 1);
}
