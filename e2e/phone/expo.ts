import { createHash, randomBytes, randomUUID } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { Answer } from './internet.ts';
import type { ExpoModule } from './nativeSources.ts';
import type { Phone } from './types.ts';

type Answers = Record<string, unknown>;
type Listener = (...args: unknown[]) => void;

class EventEmitter {
  readonly #listeners = new Map<string, Set<Listener>>();
  addListener(name: string, listener: Listener) {
    if (!this.#listeners.has(name)) this.#listeners.set(name, new Set());
    this.#listeners.get(name)!.add(listener);
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener = (name: string, listener: Listener) => void this.#listeners.get(name)?.delete(listener);
  removeAllListeners = (name: string) => void this.#listeners.delete(name);
  listenerCount = (name: string) => this.#listeners.get(name)?.size ?? 0;
  emit = (name: string, ...args: unknown[]) => this.#listeners.get(name)?.forEach((listener) => listener(...args));
}
class SharedObject extends EventEmitter {
  args: unknown[];
  constructor(...args: unknown[]) {
    super();
    this.args = args;
  }
  release() {}
}
class NativeModule extends EventEmitter {}

const toPath = ({ uri }: { uri: string }) => fileURLToPath(uri);
const folderAddress = (path: string) => `${pathToFileURL(path).href}/`;
const isKind = (path: string, kind: 'isFile' | 'isDirectory') => existsSync(path) && statSync(path)[kind]();

const photoOfCamera = 'backend/files/badges/first-steps.jpg';

type DownloadOptions = { headers?: Record<string, string> };

/** Fetches a file, or the rest of it, and gives the status of the answer. */
const downloadWith =
  ({ internet, downloads }: Phone) =>
  async (id: string, url: string, headers: object, path: string, tell: (progress: object) => void, start = 0) => {
    if (/[\s"<>[\]\\^`{|}]|%(?![\da-f]{2})/i.test(url)) throw new Error(`Illegal character in query: ${url}`);
    downloads.set(id, tell);
    return internet<number>('download', id, url, headers, path, start);
  };

/** What Expo's modules answer; a function that is not here does nothing. */
function answer(phone: Phone): Record<string, Answers> {
  const { appConfig, internet, state, folder, report } = phone;
  const download = downloadWith(phone);
  /** The photo that a person takes or picks, which lies among the files of the app then */
  const pick = () => {
    const photo = `${folder}/cache/photo 1.jpg`;
    copyFileSync(photoOfCamera, photo);
    const asset = {
      uri: pathToFileURL(photo).href,
      width: 640,
      height: 480,
      type: 'image',
      mimeType: 'image/jpeg',
      fileName: 'photo 1.jpg',
    };
    return { canceled: false, assets: [asset] };
  };
  return {
    ExponentConstants: { manifest: JSON.stringify(appConfig), executionEnvironment: 'bare' },
    ExpoApplication: {
      applicationName: 'Zaq',
      applicationId: 'com.zaq.academy',
      nativeApplicationVersion: '1.8.0',
      nativeBuildVersion: '180',
    },
    ExpoDevice: { isDevice: true, modelName: 'Phone', deviceType: 1, osName: 'Android', osVersion: '15', deviceName: 'Phone' },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-US', regionCode: 'US', languageCode: 'en', textDirection: 'ltr' }],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'Europe/Berlin', firstWeekday: 1, uses24hourClock: true }],
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoCrypto: {
      getRandomValues: (array: Uint8Array) => array.set(randomBytes(array.length)),
      digestStringAsync: async (_: string, text: string) => createHash('sha256').update(text).digest('hex'),
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string, { keychainService = '' } = {}) => state.keychain[`${keychainService}/${key}`] ?? null,
      setValueWithKeyAsync: async (value: string, key: string, { keychainService = '' } = {}) => {
        state.keychain[`${keychainService}/${key}`] = value;
      },
      deleteValueWithKeyAsync: async (key: string, { keychainService = '' } = {}) =>
        void delete state.keychain[`${keychainService}/${key}`],
    },
    ExpoLocalAuthentication: {
      hasHardwareAsync: async () => true,
      getEnrolledLevelAsync: async () => 3,
      authenticateAsync: async () => (state.isFingerAway ? { success: false, error: 'user_cancel' } : { success: true }),
    },
    ExpoScreenOrientation: { getOrientationAsync: async () => 1 },
    ExponentImagePicker: {
      launchImageLibraryAsync: async () => pick(),
      launchCameraAsync: async () => {
        if (!state.permissions['android.permission.CAMERA']) throw new Error('User rejected permissions');
        if (!state.isMemoryLow) return pick();
        // The camera writes its photo where it was asked to, and the next start hears nothing of it.
        mkdirSync(`${folder}/cache/ImagePicker`, { recursive: true });
        copyFileSync(photoOfCamera, `${folder}/cache/ImagePicker/1.jpeg`);
        state.isPhotoTaken = true;
        return new Promise(() => undefined);
      },
      getPendingResultAsync: async () => null,
    },
    ExpoImageManipulator: {
      manipulate: (uri: string) => {
        const size = { width: 320, height: 320 };
        const image = { ...size, saveAsync: async () => ({ ...size, uri }), release: () => undefined };
        const context = { crop: () => context, resize: () => context, renderAsync: async () => image, release: () => undefined };
        return context;
      },
    },
    ExpoImage: { prefetch: async () => true },
    ExpoSplashScreen: { hide: () => void (state.isSplashHidden = true) },
    FileSystem: {
      documentDirectory: folderAddress(`${folder}/documents`),
      cacheDirectory: folderAddress(`${folder}/cache`),
      totalDiskSpace: 6e10,
      availableDiskSpace: 3e10,
      info: (uri: string) => ({ exists: existsSync(fileURLToPath(uri)), isDirectory: isKind(fileURLToPath(uri), 'isDirectory') }),
      async downloadFileAsync(this: EventEmitter, url: string, file: Entry, { headers }: DownloadOptions, uuid: string) {
        const tell = (data: object) => this.emit('downloadProgress', { uuid, data });
        const status = await download(uuid, url, headers ?? {}, toPath(file), tell);
        if (status >= 300) throw new Error(`Unable to download a file: response has status: ${status}`);
        return file.uri;
      },
      cancelDownloadAsync: (uuid: string) => void internet('stopDownload', uuid),
    },
    CoreModule: { uuidv4: randomUUID, reloadAppAsync: async () => report(new Error('The app restarts')) },
  };
}

type Entry = SharedObject & { uri: string };
type Task = SharedObject & { id?: string; isPausing?: boolean };
type Response = SharedObject & { bytes: Uint8Array } & Answers;

/** The same for the functions and properties of their classes, which get the object first */
const classAnswers = (phone: Phone): Record<string, Record<string, (self: never, ...args: never[]) => unknown>> => ({
  FileSystemFile: {
    uri: ({ args }: Entry) => args[0],
    exists: (file: Entry) => isKind(toPath(file), 'isFile'),
    lastModified: (file: Entry) => (existsSync(toPath(file)) ? statSync(toPath(file)).mtimeMs : null),
    size: (file: Entry) => (existsSync(toPath(file)) ? statSync(toPath(file)).size : 0),
    delete: (file: Entry) => rmSync(toPath(file)),
    write: async (file: Entry, data: string, { append }: { append?: boolean }) =>
      writeFileSync(toPath(file), data, { flag: append ? 'a' : 'w' }),
    bytes: async (file: Entry) => new Uint8Array(readFileSync(toPath(file))),
    text: async (file: Entry) => readFileSync(toPath(file), 'utf8'),
    open: (file: Entry) => {
      const content = readFileSync(toPath(file));
      return { readBytes: async (length: number) => new Uint8Array(content.subarray(0, length)), close: () => undefined };
    },
  },
  FileSystemDownloadTask: {
    resume: async (task: Task, url: string, file: Entry, start: string, { headers }: DownloadOptions) => {
      task.id = randomUUID();
      const tell = (progress: object) => task.emit('progress', progress);
      try {
        const status = await downloadWith(phone)(task.id, url, { Range: `bytes=${start}-`, ...headers }, toPath(file), tell, Number(start));
        if (status >= 300) throw new Error(`Unable to download a file: HTTP ${status}`);
        return file.uri;
      } catch (error) {
        if (task.isPausing) return null;
        throw error;
      }
    },
    pause: (task: Task) => {
      task.isPausing = true;
      void phone.internet('stopDownload', task.id);
      return { resumeData: '0' };
    },
  },
  FileSystemDirectory: {
    uri: ({ args }: Entry) => String(args[0]).replace(/\/?$/, '/'),
    exists: (folder: Entry) => isKind(toPath(folder), 'isDirectory'),
    delete: (folder: Entry) => rmSync(toPath(folder), { recursive: true }),
    create: (folder: Entry) => void mkdirSync(toPath(folder), { recursive: true }),
    listAsRecords: (folder: Entry) =>
      readdirSync(toPath(folder), { withFileTypes: true }).map((entry) => ({
        isDirectory: entry.isDirectory(),
        uri: pathToFileURL(`${toPath(folder)}${entry.name}`).href,
      })),
  },
  NativeRequest: {
    start: async (
      { args }: SharedObject,
      url: string,
      { method = 'GET', headers = [] }: { method?: string; headers?: [string, string][] },
      body?: Uint8Array,
    ) => {
      const response = args[0] as Response;
      const answered = await phone.internet<Answer>('ask', method, url, Object.fromEntries(headers), body ?? undefined);
      response.bytes = answered.body;
      const properties = {
        status: answered.status,
        statusText: '',
        url,
        redirected: false,
        _rawHeaders: Object.entries(answered.headers),
        bodyUsed: false,
      };
      for (const [name, value] of Object.entries(properties)) Object.defineProperty(response, name, { value });
      return response;
    },
  },
  NativeResponse: {
    text: async ({ bytes }: Response) => new TextDecoder().decode(bytes),
    arrayBuffer: async ({ bytes }: Response) => bytes.buffer,
    startStreaming: async ({ bytes }: Response) => bytes,
  },
  VideoPlayer: { duration: () => 0, currentTime: () => 0, playing: () => false, status: () => 'loading' },
});

/** The global object that all of Expo's libraries reach their native side through */
export function createExpo(phone: Phone) {
  const answers = answer(phone);
  const ofClasses = classAnswers(phone);

  const createClass = (name: string, { functions, constants }: ExpoModule['classes'][string]) => {
    const Class = { [name]: class extends SharedObject {} }[name]!;
    const own = ofClasses[name] ?? {};
    checkAnswers(name, own, [...functions, ...constants]);
    for (const key of functions) {
      const value = function (this: never, ...args: never[]) {
        return own[key]?.(this, ...args);
      };
      Object.defineProperty(Class.prototype, key, { value, configurable: true, writable: true });
    }
    for (const key of constants) {
      const get = function (this: never) {
        return own[key]?.(this);
      };
      const set = function (this: object, value: unknown) {
        Object.defineProperty(this, key, { value, configurable: true, writable: true });
      };
      Object.defineProperty(Class.prototype, key, { get, set, configurable: true });
    }
    return Class;
  };

  const modules: Record<string, NativeModule> = {};
  for (const [name, { functions, promising, constants, classes }] of Object.entries(phone.natives.expo)) {
    checkAnswers(name, answers[name] ?? {}, [...functions, ...constants]);
    modules[name] = Object.assign(
      new NativeModule(),
      Object.fromEntries(functions.map((key) => [key, () => (promising.includes(key) ? Promise.resolve() : undefined)])),
      answers[name],
      Object.fromEntries(Object.entries(classes).map(([key, members]) => [key, createClass(key, members)])),
    );
  }

  const getViewConfig = (module: string, view?: string) => {
    const { views, ...own } = phone.natives.expo[module]!;
    const { props, events } = view ? views[view]! : Object.values(views)[0]!;
    const all = [...props, ...events, ...own.props, ...own.events];
    const toEvent = (name: string) => [`top${name[0]!.toUpperCase()}${name.slice(1)}`, { registrationName: name }];
    return {
      validAttributes: Object.fromEntries(all.map((name) => [name, true])),
      directEventTypes: Object.fromEntries([...events, ...own.events].map(toEvent)),
    };
  };
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef: class extends SharedObject {},
    modules,
    getViewConfig,
    ...(answers.CoreModule as object),
  };
}

function checkAnswers(owner: string, answers: object, known: string[]) {
  const unknown = Object.keys(answers).filter((key) => !known.includes(key) && !known.includes('*'));
  if (unknown.length > 0) throw new Error(`Android has no ${owner}.${unknown.join()}`);
}
