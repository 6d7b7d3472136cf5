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

/** Turns this thread's engine into the phone's: what that lacks goes, what the app expects of it comes. Gives the phone's sleep. */
export function becomePhoneEngine(report: Report) {
  const ofLanguage = new Set(runInNewContext('Object.getOwnPropertyNames(globalThis)') as string[]);
  const missing = ['SharedArrayBuffer', 'Atomics', 'WebAssembly', 'Iterator', 'Float16Array', 'DisposableStack', 'console'];
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    if (!ofLanguage.has(name) || missing.includes(name)) Reflect.deleteProperty(globalThis, name);
  }
  remove(Intl, 'PluralRules Locale RelativeTimeFormat ListFormat Segmenter DisplayNames DurationFormat supportedValuesOf');
  for (const type of [Intl.DateTimeFormat, Intl.NumberFormat]) remove(type.prototype, 'formatRange formatRangeToParts');
  remove(Array, 'fromAsync');
  remove(Array.prototype, 'toSorted');
  remove(Object.getPrototypeOf(Uint8Array.prototype) as object, 'toSorted toReversed with');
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
  /** The timers that came due while the app was away; none while it is in front */
  let late: Map<number, () => void> | undefined;
  const start =
    (begin: (run: Run, delay?: number) => NodeJS.Timeout) =>
    (run: Run, delay?: number, ...args: unknown[]) => {
      const id = ++lastTimer;
      const act = () => guard(run)(...args);
      // Those without a delay stand for React's own turns, which go on.
      const timer = begin(() => void (late && delay ? late.set(id, act) : act()), delay);
      timers.set(id, timer);
      return id;
    };
  const stop = (id: number) => {
    clearTimeout(timers.get(id));
    clearInterval(timers.get(id));
    timers.delete(id);
    late?.delete(id);
  };
  const Clock = Date;
  let slept = 0;
  const now = () => performance.now();
  Object.assign(globalThis, {
    global: globalThis,
    Symbol: withoutDisposal(),
    Date: class extends Clock {
      static now = () => Clock.now() + slept;
      constructor(...args: []) {
        super(...((args.length > 0 ? args : [Clock.now() + slept]) as []));
      }
    },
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
  return {
    /** An app that is not in front gets no timers. */
    leave: () => void (late = new Map()),
    /** The clock has gone on while the phone slept, and the timers have not. */
    comeBack: (minutes: number) => {
      slept += minutes * 60_000;
      const due = late;
      late = undefined;
      due?.forEach((act) => act());
    },
  };
}

/** The engine's own properties can't be removed. */
function withoutDisposal() {
  const create = Symbol;
  const { dispose: _, asyncDispose: __, ...rest } = Object.getOwnPropertyDescriptors(create);
  return Object.defineProperties((description?: string) => create(description), rest);
}

const remove = (owner: object, names: string) => names.split(' ').forEach((name) => Reflect.deleteProperty(owner, name));
