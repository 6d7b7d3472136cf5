// Stand-ins for the packages whose other half is written in the phone's own language.

jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/crashlytics', () => ({}));
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-worklets', () => ({ scheduleOnRN: (run: (...args: unknown[]) => void, ...args: unknown[]) => run(...args) }));
jest.mock('react-native-mmkv', () => {
  const files = new Map<string, Map<string, string>>();
  const open = (id: string) => {
    const file = files.get(id) ?? new Map<string, string>();
    files.set(id, file);
    return {
      getString: (key: string) => file.get(key),
      set: (key: string, value: string) => void file.set(key, value),
      remove: (key: string) => file.delete(key),
      getAllKeys: () => [...file.keys()],
    };
  };
  return { createMMKV: ({ id }: { id: string }) => open(id), deleteMMKV: (id: string) => files.delete(id) };
});
// Motion is reduced to none: what moves stands still where it begins.
jest.mock('react-native-reanimated', () => {
  const { View, Text, Image, ScrollView } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    __esModule: true,
    default: { View, Text, Image, ScrollView, createAnimatedComponent: (component: unknown) => component },
    ...Object.fromEntries(['FadeOut', 'FadeInDown', 'LinearTransition'].map((name) => [name, { withInitialValues: () => undefined }])),
    useReducedMotion: () => true,
    useSharedValue: (value: unknown) => ({ value, get: () => value, set: () => undefined }),
    useAnimatedStyle: (getStyle: () => object) => getStyle(),
    withTiming: (value: unknown) => value,
    withSpring: (value: unknown) => value,
  };
});
// What the app has planned for later keeps no test process from ending.
const startTimer = globalThis.setTimeout;
Object.assign(globalThis, { setTimeout: (...timer: Parameters<typeof startTimer>) => startTimer(...timer).unref() });
require('react-native-gesture-handler/jestSetup');
