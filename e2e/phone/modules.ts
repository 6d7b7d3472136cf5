/*
 * Builds the native modules that the app's JavaScript finds on the faked phone. The hand-written
 * functions from answer are checked against the lists in phone.natives, and the gaps are filled
 * with stubs. Network calls go to phone.internet by the name of one of its members and come back
 * through emit, a promise or a callback, while file calls work directly on the disk. Permissions
 * and key-value stores live in phone.state and not in the modules themselves.
 */
import { Buffer } from 'node:buffer';
import { copyFileSync, readFileSync, statSync, unlinkSync, writeFileSync } from 'node:fs';
import { performance } from 'node:perf_hooks';
import type { Answer } from './internet.ts';
import { createMotion } from './motion.ts';
import { screen, type View, windowMetrics } from './views.ts';
import type { Phone } from './types.ts';
import { reanimated, worklets } from './worklets.ts';

type Module = Record<string, unknown>;
type Tell = (error: string | null, ...values: unknown[]) => void;

/**
 * The path is relative, so the process must run in the folder that holds node_modules.
 */
const version = (name: string) => (JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8')) as { version: string }).version;

/** React Native's modules and those of libraries. A function that is not answered here does nothing. */
export function createModules(phone: Phone) {
  const answers = answer(phone);
  for (const [name, module] of Object.entries(answers)) {
    // A module that the phone lacks altogether has no list, so all of its answered functions count
    // as unknown. This keeps a fake from answering calls that the installed libraries do not
    // declare.
    const unknown = Object.keys(module).filter((key) => !phone.natives.modules[name]?.includes(key));
    if (unknown.length > 0) throw new Error(`Android has no ${name}.${unknown.join()}`);
  }
  // Starts from the phone's lists and not from the answers, so a module without an answer still
  // exists with its functions. An unanswered getConstants gives an empty object, because reading a
  // field of undefined would throw.
  return Object.fromEntries(
    Object.entries(phone.natives.modules).map(([name, functions]) => [
      name,
      Object.fromEntries(functions.map((key) => [key, answers[name]?.[key] ?? (key === 'getConstants' ? () => ({}) : () => undefined)])),
    ]),
  );
}

function answer(phone: Phone): Record<string, Module> {
  const { emit, report, internet, state, views, natives } = phone;
  const [major, minor, patch] = version('react-native').split('.').map(Number);
  // Physical pixels: a width of 400 in views would be 1000 here. The density fits the scale, as
  // Android counts 160 dpi as 1 and 160 * 2.5 is 400.
  const pixels = { width: screen.width * 2.5, height: screen.height * 2.5, scale: 2.5, fontScale: 1, densityDpi: 400 };
  // Answers by events that carry the request's id, since sendRequest itself returns nothing. The
  // body comes whole in one data event, after the status and headers and before the completion.
  const request = async (id: number, method: string, url: string, headers: [string, string][], body: string | null, type: string) => {
    try {
      const answered = await internet<Answer>('ask', method, url, Object.fromEntries(headers), body ?? undefined);
      // Bytes that are no valid UTF-8 would be lost as plain text, so a binary answer has to be
      // asked for as base64.
      const text = Buffer.from(answered.body).toString(type === 'base64' ? 'base64' : 'utf8');
      emit('didReceiveNetworkResponse', [id, answered.status, answered.headers, url]);
      emit('didReceiveNetworkData', [id, text]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      // The same event ends a request that failed; here it carries the error's text, and false
      // says that it was no timeout.
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  };
  // Holds the promise of the first start, so that the event goes out once for a set of modules and
  // later callers await the same promise.
  let isInFront: Promise<void> | undefined;
  /** Android says at each start that the app has come to the front, before it knows what network there is. */
  const comeToFront = () => {
    emit('appStateDidChange', { app_state: 'active' });
    // Lets a turn of the timers pass, so that what the event has set off can run before the
    // network's state is given.
    return new Promise<void>((resolve) => void setTimeout(resolve, 0));
  };
  return {
    PlatformConstants: {
      getConstants: () => ({
        isTesting: false,
        reactNativeVersion: { major, minor, patch, prerelease: null },
        Version: 35,
        Release: '15',
        Model: 'Phone',
        Brand: 'Fake',
        Manufacturer: 'Fake',
        uiMode: 'normal',
      }),
    },
    DeviceInfo: {
      getConstants: () => ({ isEdgeToEdge: true, Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
    },
    Appearance: { getColorScheme: () => 'light' },
    I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: 30 }) },
    IntentAndroid: {
      getInitialURL: async () => phone.launchLink ?? null,
      canOpenURL: async (url: string) => url.startsWith('https:'),
      openURL: async () => true,
    },
    ExceptionsManager: { reportException: report, reportFatalException: report, reportSoftException: report },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => phone.leave() },
    AccessibilityInfo: Object.fromEntries(
      natives.modules
        .AccessibilityInfo!.filter((name) => name.startsWith('is'))
        .map((name) => [name, (tell: (on: boolean) => void) => tell(false)]),
    ),
    PermissionsAndroid: {
      checkPermission: async (name: string) => state.permissions[name] ?? false,
      requestPermission: async (name: string) => {
        // While state.refuses is unset, the permission is stored as true and the answer is
        // 'granted'. With 'denied' in it, false is stored and 'denied' returned.
        state.permissions[name] = !state.refuses;
        return state.refuses ?? 'granted';
      },
    },
    DialogManagerAndroid: {
      getConstants: () => ({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      // Nothing is shown: the alert is answered at once as if its positive button, -1, had been
      // pressed.
      showAlert: (_options: object, _fail: unknown, tell: (action: string, button: number) => void) => tell('buttonClicked', -1),
    },
    ImageLoader: { getSize: async () => ({ width: 320, height: 240 }), prefetchImage: async () => true, queryCache: async () => ({}) },
    BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }) },
    Networking: {
      // Only a body given as a string is passed on. The promise can be dropped because request
      // turns a failed call into an event.
      sendRequest: (method: string, url: string, id: number, headers: [string, string][], data: { string?: string } | null, type: string) =>
        void request(id, method, url, headers, data?.string ?? null, type),
    },
    WebSocketModule: {
      connect: (url: string, protocols: string[] | null, _options: object, id: number) =>
        void internet('openSocket', id, url, protocols ?? []),
      send: (text: string, id: number) => void internet('sendToSocket', id, text),
      close: (_code: number, _reason: string, id: number) => void internet('closeSocket', id),
    },
    NativeAnimatedModule: createMotion(emit),
    NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run).catch(report) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: (deadline: object) => void) => setTimeout(() => run({ didTimeout: false, timeRemaining: () => 10 }), 1),
      cancelIdleCallback: (id: number) => clearTimeout(id),
    },
    NativePerformanceCxx: { now: () => performance.now(), timeOrigin: () => 0, getSupportedPerformanceEntryTypes: () => [] },
    NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
      natives.modules
        .NativeReactNativeFeatureFlagsCxx!.filter((name) => name in natives.flags)
        .map((name) => [name, () => natives.flags[name]]),
    ),
    NativeDOMCxx: {
      linkRootNode: (tag: number, handle: unknown): View => ({ tag, name: 'Root', props: {}, handle, children: [] }),
      ...views.tree,
      measure: views.renderer.measure,
      measureInWindow: views.renderer.measureInWindow,
      measureLayout: views.renderer.measureLayout,
      getBoundingClientRect: views.renderer.getBoundingClientRect,
      setNativeProps: views.renderer.setNativeProps,
    },

    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: windowMetrics }) },
    RNCNetInfo: {
      getCurrentState: async () => {
        await (isInFront ??= comeToFront());
        const isConnected = await internet<boolean>('isThere');
        const isInternetReachable = isConnected && (await internet<boolean>('isValidated'));
        return { type: isConnected ? 'wifi' : 'none', isConnected, isInternetReachable, details: { isConnectionExpensive: false } };
      },
    },
    KeyboardController: { viewPositionInWindow: async () => ({ x: 0, y: 0, width: 0, height: 0 }) },
    ReactNativeBlobUtil: {
      getConstants: () => ({ CacheDir: `${phone.folder}/cache` }),
      fetchBlob: (
        options: { path: string },
        _task: string,
        method: string,
        url: string,
        headers: Record<string, string>,
        _body: string,
        tell: Tell,
      ) =>
        internet<Answer>('ask', method, url, headers).then(
          ({ status, body }) => {
            // The file is written before the caller is told, so it can be read at once. The status
            // is not looked at: the page of a 404 is written as well, and the caller learns of it
            // from the status.
            writeFileSync(options.path, body);
            tell(null, 'path', options.path, { status, headers: {} });
          },
          (error: unknown) => tell(String(error)),
        ),
      stat: onFile((path) => ({ size: statSync(path).size, lastModified: statSync(path).mtimeMs })),
      // onFile passes a single path to its action, so the target is bound here, anew for each
      // call.
      cp: (from: string, to: string, tell: Tell) => onFile((path) => copyFileSync(path, to))(from, tell),
      unlink: onFile(unlinkSync),
    },
    RNGestureHandlerModule: { installUIRuntimeBindings: () => true },
    // As on an emulator without the app store, which must not keep developers out
    JailMonkey: { isJailBroken: () => true },
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true }, options: { appId: '1' } }],
        FIREBASE_RAW_JSON: '{}',
      }),
    },
    WorkletsModule: { installTurboModule: () => install('__workletsModuleProxy', worklets), start: () => true },
    ReanimatedModule: { installTurboModule: () => install('__reanimatedModuleProxy', reanimated) },
    NitroModules: { install: () => void install('NitroModulesProxy', nitro(state.stores)) },
  };
}

/** Does something with a file, and tells what came of it. */
const onFile = (act: (path: string) => unknown) => (path: string, tell: Tell) => {
  let done;
  try {
    done = act(path);
  } catch (error) {
    return tell(String(error));
  }
  // Stands outside the try, so that an error thrown by the callback is not caught and told to it a
  // second time as a failed file.
  tell(null, done);
};

function install(name: string, value: unknown) {
  Object.assign(globalThis, { [name]: value });
  return true;
}

/** The library below the key-value store, which is all that the app takes from it */
function nitro(stores: Record<string, Record<string, unknown>>) {
  const createMMKV = ({ id, encryptionKey = '' }: { id: string; encryptionKey?: string }) => {
    // The length is all that the key is used for here: 32 characters pass, 33 throw.
    if (encryptionKey.length > 32) throw new Error('The key is too long');
    // Instances with the same id share one object, so what one sets the other reads, and values
    // already in stores are there from the start. After deleteMMKV the next instance begins with a
    // new, empty object.
    const store = (stores[id] ??= {});
    return {
      set: (key: string, value: unknown) => void (store[key] = value),
      getString: (key: string) => store[key],
      remove: (key: string) => delete store[key],
      getAllKeys: () => Object.keys(store),
      checkContentChanged: () => undefined,
      addOnValueChangedListener: () => ({ remove: () => undefined }),
    };
  };
  const objects: Record<string, object> = {
    MMKVPlatformContext: { getBaseDirectory: () => '/' },
    MMKVFactory: { initializeMMKV: () => undefined, createMMKV, deleteMMKV: (id: string) => delete stores[id] },
  };
  return { version: version('react-native-nitro-modules'), createHybridObject: (name: string) => objects[name] };
}
