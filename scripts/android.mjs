// Builds the app for Android, installs it on the phone at the cable or on an emulator, and serves its scripts.
import { spawnSync } from 'node:child_process';
import { existsSync, rmSync } from 'node:fs';
import { homedir } from 'node:os';
import { environment, expo, generate, prepare } from './prepare.mjs';

await prepare(import.meta.url);
// An older Node than the project's own can't load it.
const { ownBackend, settingsOfSample } = await import('./sample.mjs');
generate();
const settings = ownBackend ? {} : settingsOfSample('http://localhost:4000');
if (!existsSync('android')) run('prebuild', '--platform', 'android');

const { ANDROID_HOME, ANDROID_SDK_ROOT } = process.env;
const places = [ANDROID_HOME, ANDROID_SDK_ROOT, `${homedir()}/Android/Sdk`, `${homedir()}/Library/Android/sdk`];
const sdk = places.find((place) => place && existsSync(place));
if (!sdk) {
  console.error(`
The Android project stands in android/, but this machine has no Android SDK to build it with.
Install Android Studio, which brings one, or name its folder in the environment variable ANDROID_HOME. Then run this again.`);
  process.exit(1);
}
// Expo looks in the same places, but Gradle doesn't.
environment.ANDROID_HOME = sdk;
run('run:android');

function run(...command) {
  const { status } = spawnSync(process.execPath, [expo, ...command], { stdio: 'inherit', env: { ...environment, ...settings } });
  if (status === 0) return;
  // The next run would take half a project for a whole one.
  if (command[0] === 'prebuild') rmSync('android', { recursive: true, force: true });
  process.exit(status ?? 1);
}
