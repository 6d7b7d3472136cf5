/*
 * Runs the app's bundle in a worker thread with the globals that React Native expects from its
 * native side. The functions given to the connection let the test act on the views and on the
 * shared state, while the app's modules reach the test's thread through the same connection. The
 * engine and the globals have to be in place before the bundle is run, and the bundle before the
 * app is started.
 */
import { readFileSync } from 'node:fs';
import process from 'node:process';
import { inspect } from 'node:util';
import { runInThisContext } from 'node:vm';
import { parentPort, workerData } from 'node:worker_threads';
import { becomePhoneEngine } from './engine.ts';
import { createExpo } from './expo.ts';
import { createModules } from './modules.ts';
import { connect } from './threads.ts';
import type { Phone, PhoneStart, PhoneState } from './types.ts';
import { type View, Views } from './views.ts';

/** What the app leaves for the native side to call */
type App = {
  RN$AppRegistry: { runApplication: (name: string, start: object) => void };
  RN$stopSurface: (rootTag: number) => void;
};

const start = workerData as PhoneStart;
const { bundle, natives, state } = start;
/**
 * The app registers a function that makes each module, and it is called anew at every use.
 */
const callable: Record<string, () => Record<string, (...args: unknown[]) => void>> = {};
const emitNow = (event: string, data?: unknown) => callable.RCTDeviceEventEmitter!().emit!(event, data);
/**
 * Waits for the next turn, so that the code which causes an event finishes before the app hears of
 * it.
 */
const emit = (event: string, data?: unknown) => void setTimeout(() => emitNow(event, data), 0);

const views = new Views(report, emit);
/** Does something with a view, and tells whether it is there. */
const onView = async (name: string, act: (view: View) => unknown, isReady = (_: View) => true) => {
  const view = views.find(name);
  if (!view || !isReady(view)) return false;
  await act(view);
  return true;
};
const tell = connect(parentPort!, {
  emit,
  press: (name: string) => onView(name, (view) => views.press(view), views.isEnabled),
  // A dialog has a window of its own, which hears the key alone.
  pressBack: () => {
    const dialog = views.findDialog();
    if (dialog) views.fire(dialog, 'topRequestClose');
    else emit('hardwareBackPress');
  },
  type: (name: string, text: string) => onView(name, (view) => views.type(view, text)),
  flick: (name: string) => onView(name, (view) => views.flick(view)),
  leafThrough: (name: string) => onView(name, (view) => views.leafThrough(view), views.hasDocument),
  leave: () => {
    // The app is told directly and not through a timer, as it is without timers while the phone is
    // away.
    sleep.leave();
    emitNow('appStateDidChange', { app_state: 'background' });
  },
  comeBack: (minutes: number) => {
    sleep.comeBack(minutes);
    emitNow('appStateDidChange', { app_state: 'active' });
  },
  sendFromPage: (name: string, nativeEvent: object) =>
    onView(name, ({ props: { messagingModuleName } }) =>
      callable.RNCWebViewMessagingModule!().onMessage!({ nativeEvent, messagingModuleName }),
    ),
  hearDownload: (id: string, bytesWritten: number, totalBytes: number) => phone.downloads.get(id)?.({ bytesWritten, totalBytes }),
  sees: (name: string) => views.find(name) !== undefined,
  names: () => views.names(),
  commands: () => views.commands,
  // The message copies the state, so what the test receives does not change with the app
  // afterwards.
  state: () => state,
  takeMemory: () => void (state.isMemoryLow = true),
  putFinger: (isThere: boolean) => void (state.isFingerAway = !isThere),
  // Called without a way to refuse, this clears the former one.
  refuseRights: (how: PhoneState['refuses']) => void (state.refuses = how),
  reopen: (link?: string) => {
    // Set before the app runs again, and without a link the former one is forgotten.
    phone.launchLink = link;
    state.hasLeft = false;
    app().RN$stopSurface(rootTag);
    // The new window gets a tag of its own, 21 after the first one with 11, once the old surface
    // is stopped.
    rootTag += 10;
    run();
  },
});

function report(problem: unknown) {
  void tell('report', problem instanceof Error ? problem.stack : inspect(problem, { depth: 4 }));
}
// Node would otherwise end the thread at a rejection that nobody handles.
process.on('unhandledRejection', report);

const sleep = becomePhoneEngine(report);
const app = () => globalThis as unknown as App;
let rootTag = 11;
const run = () => app().RN$AppRegistry.runApplication(natives.rootName, { rootTag, initialProps: {}, fabric: true });
/**
 * The state is the same object as in the start data, so what the app changes in it is what the
 * test reads.
 */
const phone: Phone = { ...start, views, emit, report, internet: tell, leave: () => void (state.hasLeft = true), downloads: new Map() };
Object.assign(globalThis, {
  RN$Bridgeless: true,
  RN$registerCallableModule: (name: string, create: (typeof callable)[string]) => void (callable[name] = create),
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  __nativeComponentRegistry__hasComponent: () => true,
  nativeModuleProxy: createModules(phone),
  nativeFabricUIManager: views.renderer,
  expo: createExpo(phone),
});
try {
  runInThisContext(readFileSync(bundle, 'utf8'), { filename: 'app.js' });
  run();
} catch (error) {
  report(error);
}
