import { Linking } from 'react-native';

const mockStore = new Map<string, string>();
const mockReload = jest.fn(async () => undefined);
jest.mock('expo', () => ({ reloadAppAsync: () => mockReload() }));
jest.mock('./persistentStore', () => ({
  persistentStore: {
    getItem: async (key: string) => mockStore.get(key),
    setItem: async (key: string, value: string) => void mockStore.set(key, value),
    removeItem: async (key: string) => void mockStore.delete(key),
  },
}));

test('the link that launched the app is not followed again after a restart, but the next one is', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('zaq://products/5');
  const start = () => {
    let app!: typeof import('./links') & typeof import('./restart');
    jest.isolateModules(() => {
      app = { ...require('./links'), ...require('./restart') };
    });
    return app;
  };
  const first = start();
  expect(await first.getLaunchLink()).toBe('zaq://products/5');
  await first.restartApp();
  expect(await start().getLaunchLink()).toBeNull();
  expect(await start().getLaunchLink()).toBe('zaq://products/5');
});

test('the app restarts on a full device too', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(mockStore, 'set').mockImplementation(() => {
    throw new Error('No room');
  });
  mockReload.mockClear();
  const { restartApp } = require('./restart') as typeof import('./restart');
  await restartApp();
  expect(mockReload).toHaveBeenCalledTimes(1);
});
