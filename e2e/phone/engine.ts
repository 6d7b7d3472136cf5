import { Buffer } from 'node:buffer';
import { performance } from 'node:perf_hooks';
import { clearInterval, clearTimeout, setInterval, setTimeout } from 'node:timers';
import { TextDecoder } from 'node:util';
import { runInNewContext } from 'node:vm';

type Run = (...args: unknown[]) => void;

/** Hears of whatever the app throws where nobody catches it. */
export type Report = (problem: unknown) => void;

// The app's console numbers its levels.
const ERROR = 3;

/** Turns this thread's engine into the phone's: what that lacks goes, what the app expects of it comes. */
export function becomePhoneEngine(report: Report) {
  const ofLanguage = new Set(runInNewContext('Object.getOwnPropertyNames(globalThis)') as string[]);
  const missing = ['SharedArrayBuffer', 'Atomics', 'WebAssembly', 'Iterator', 'Float16Array', 'console'];
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    if (!ofLanguage.has(name) || missing.includes(name)) Reflect.deleteProperty(globalThis, name);
  }
  remove(Intl, 'PluralRules Locale RelativeTimeFormat ListFormat Segmenter DisplayNames DurationFormat supportedValuesOf');
  for (const type of [Intl.DateTimeFormat, Intl.NumberFormat]) remove(type.prototype, 'formatRange formatRangeToParts');
  remove(Array, 'fromAsync');
  remove(Object, 'groupBy');
  remove(Map, 'groupBy');
  remove(Promise, 'try');
  remove(RegExp, 'escape');
  remove(Set.prototype, 'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom');
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]())) as object;
  remove(iterators, 'map filter take drop flatMap reduce toArray forEach some every find');

  const guard =
    (run: Run) =>
    (...args: unknown[]) => {
      try {
        run(...args);
      } catch (error) {
        report(error);
      }
    };
  const timers = new Map<number, NodeJS.Timeout>();
  let lastTimer = 0;
  const start =
    (begin: (run: Run, delay?: number) => NodeJS.Timeout) =>
    (run: Run, delay?: number, ...args: unknown[]) => {
      timers.set(
        ++lastTimer,
        begin(() => guard(run)(...args), delay),
      );
      return lastTimer;
    };
  const stop = (id: number) => {
    clearTimeout(timers.get(id));
    clearInterval(timers.get(id));
    timers.delete(id);
  };
  const now = () => performance.now();
  Object.assign(globalThis, {
    global: globalThis,
    setTimeout: start(setTimeout),
    setInterval: start(setInterval),
    clearTimeout: stop,
    clearInterval: stop,
    requestAnimationFrame: (run: Run) => start(setTimeout)(() => run(now()), 8),
    cancelAnimationFrame: stop,
    performance: { now },
    nativePerformanceNow: now,
    nativeLoggingHook: (text: string, level: number) => void (level >= ERROR && report(text)),
    btoa: (text: string) => Buffer.from(text, 'latin1').toString('base64'),
    atob: (text: string) => Buffer.from(text, 'base64').toString('latin1'),
    TextEncoder: class {
      encode = (text = '') => new Uint8Array(Buffer.from(text));
    },
    TextDecoder,
    HermesInternal: {
      hasPromise: () => true,
      hasES6Promise: () => true,
      useEngineQueue: () => true,
      enablePromiseRejectionTracker: () => undefined,
      getRuntimeProperties: () => ({}),
    },
  });
}

const remove = (owner: object, names: string) => names.split(' ').forEach((name) => Reflect.deleteProperty(owner, name));
