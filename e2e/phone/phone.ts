import { globSync, mkdirSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { setTimeout as sleep } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import type { Backend } from '../../backend/server.ts';
import { settingsFor } from '../../backend/files.ts';
import { patience } from '../patience.ts';
import { Internet } from './internet.ts';
import { readNativeFunctions } from './nativeSources.ts';
import { connect } from './threads.ts';
import type { Command } from './views.ts';
import type { PhoneStart, PhoneState } from './types.ts';

const { getConfig } = createRequire(import.meta.url)('expo/config') as typeof import('expo/config');

/** The app's scripts, as the build of an Android project compiles them into the app */
export function findBundle(): string {
  const [bundle] = globSync('dist/android/_expo/static/js/android/*.js');
  if (!bundle) throw new Error('Build the app first: npm run build:android');
  return bundle;
}

/** Runs the app's Android bundle as a phone does, in a thread of its own. Whatever the app logs as an error or throws ends the test. */
export class Phone {
  readonly internet = new Internet();
  readonly #natives = readNativeFunctions();
  readonly #folder = mkdtempSync(`${tmpdir()}/phone-`);
  readonly #appConfig: object;
  readonly #problems: string[] = [];
  #state: PhoneState;
  #thread: Worker | undefined;
  #ask: ReturnType<typeof connect> = () => Promise.reject(new Error('The app does not run'));

  constructor({ url }: Backend, stored: Record<string, string> = {}) {
    this.#state = { stores: { persistentStore: stored }, keychain: {}, permissions: {} };
    const { exp } = getConfig('.', { skipSDKVersionRequirement: true });
    this.#appConfig = { ...exp, extra: { ...exp.extra, settings: settingsFor(url) } };
    for (const name of ['documents', 'cache']) mkdirSync(`${this.#folder}/${name}`);
  }

  /** Starts the app, by a link or by its icon. What it stored before is still there. */
  start(launchLink?: string) {
    const state = { ...this.#state, isSplashHidden: false, hasLeft: false };
    const workerData: PhoneStart = {
      bundle: findBundle(),
      natives: this.#natives,
      appConfig: this.#appConfig,
      folder: this.#folder,
      state,
      launchLink,
    };
    this.#thread = new Worker(new URL('worker.ts', import.meta.url), { workerData });
    this.#thread.on('error', (error) => this.#problems.push(String(error)));
    const { internet } = this;
    this.#ask = connect(this.#thread, {
      ask: internet.ask,
      download: (id: string, url: string, headers: Record<string, string>, path: string, start: number) =>
        internet.download(id, url, headers, path, start, (...progress) => void this.#ask('hearDownload', ...progress)),
      stopDownload: internet.stopDownload,
      isThere: () => internet.isThere,
      isValidated: () => internet.isValidated,
      openSocket: (id: number, url: string, protocols: string[]) =>
        internet.openSocket(id, url, protocols, (event, data) => void this.#ask('emit', event, data)),
      sendToSocket: internet.sendToSocket,
      closeSocket: internet.closeSocket,
      report: (problem: string) => void this.#problems.push(problem),
    });
  }

  /** Ends the app's process, as the system does at any time. */
  async end() {
    this.#state = await this.#ask('state');
    await this.#thread?.terminate();
  }

  /** Opens a new window after the system has closed the app's, as for a new size of the letters. The process goes on. */
  reopen = (link?: string) => this.#ask('reopen', link);

  /** Does what Android does to apps once the phone is nearly full, whether they run or not. */
  emptyCache() {
    for (const name of readdirSync(`${this.#folder}/cache`)) rmSync(`${this.#folder}/cache/${name}`, { recursive: true });
  }

  /** Turns the question for a fingerprint down from now on. */
  liftFinger = () => this.#ask('putFinger', false);
  putFinger = () => this.#ask('putFinger', true);

  /** From now on, the camera leaves the app no room, and the test ends it then. */
  takeMemory = () => this.#ask('takeMemory');

  refuseRights = (refuses?: PhoneState['refuses']) => this.#ask('refuseRights', refuses);

  async throwAway() {
    await this.#thread?.terminate();
    this.internet.cut();
    rmSync(this.#folder, { recursive: true });
  }

  /** Waits until something is true, and fails at once where the app has failed. */
  async until(what: string, isTrue: () => Promise<boolean>) {
    const limit = patience(30_000);
    const end = Date.now() + limit;
    let isDone = false;
    while (!isDone) {
      isDone = await Promise.race([isTrue(), sleep(limit, false, { ref: false })]);
      if (this.#problems.length > 0) throw new Error(`The app failed:\n${this.#problems.join('\n')}`);
      if (isDone) return;
      if (Date.now() > end) throw new Error(`Waited in vain for ${what}. The screen shows: ${(await this.#names()).join(' | ')}`);
      await sleep(50);
    }
  }

  #names = () => Promise.race([this.#ask<string[]>('names'), sleep(1000, ['nothing: the app hangs'], { ref: false })]);

  /** Views are named by their test id, their label or their text. */
  see = (name: string) => this.until(name, () => this.#ask('sees', name));
  seeNoMore = (name: string) => this.until(`the end of ${name}`, async () => !(await this.#ask('sees', name)));

  /** Found and touched in one go, as the screen may change in between. */
  press = (name: string) => this.until(name, () => this.#ask('press', name));
  type = (name: string, text: string) => this.until(name, () => this.#ask('type', name, text));

  flick = (name: string) => this.until(name, () => this.#ask('flick', name));
  leafThrough = (name: string) => this.until(name, () => this.#ask('leafThrough', name));

  /** Puts the phone away. The app runs on, but without timers and internet. */
  async leave() {
    await this.#ask('leave');
    this.internet.keep(true);
  }
  async comeBack(minutesLater: number) {
    this.internet.keep(false);
    await this.#ask('comeBack', minutesLater);
  }

  pressBack = () => this.#ask('pressBack');
  openLink = (url: string) => this.#ask('emit', 'url', { url });
  /** What a page in a web view tells the app */
  sendFromPage = (name: string, url: string, message: object) =>
    this.until(name, () => this.#ask('sendFromPage', name, { url, data: JSON.stringify(message) }));
  commands = () => this.#ask<Command[]>('commands');
  state = () => this.#ask<PhoneState>('state');
}
