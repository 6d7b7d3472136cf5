import { appInfo } from '@/platform/device/appInfo';
import { getConnectivity } from '@/platform/device/connectivity';
import { persistentStore } from '@/platform/device/persistentStore';
import { findRequiredUpdate } from './requiredUpdate';

const connectivity = { isConnected: true, isInternetReachable: true };
jest.mock('@/platform/device/connectivity', () => ({
  addConnectivityListener: () => () => undefined,
  getConnectivity: jest.fn(async () => connectivity),
}));

const release = (version: number | string) => ({ ios: { version, url: 'https://store.example' } });
const answer = (file: object, ok = true) => {
  globalThis.fetch = jest.fn(async () => new Response(JSON.stringify(file), { status: ok ? 200 : 500 }));
};
const find = async () => (await findRequiredUpdate())?.version;
const letTimePass = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setTimeout', 'setImmediate', 'queueMicrotask', 'nextTick'] });
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  Object.assign(appInfo, { bundleId: 'com.zaq.academy', buildNumber: '180' });
  await Promise.all((await persistentStore.getAllKeys()).map(persistentStore.removeItem));
});

test.each([
  ['the tenth build after it is new enough', { 'com.zaq.academy': release(170) }, undefined],
  ['the ninth is not', { 'com.zaq.academy': release(171) }, 171],
  ['an app may stand under the parts of its name', { com: { zaq: { academy: release(200) } } }, 200],
  ['its whole name comes first', { 'com.zaq.academy': release(100), com: { zaq: { academy: release(200) } } }, undefined],
  ['a version in quotes is a number too', { 'com.zaq.academy': release('170') }, undefined],
  ['other apps do not count', { 'com.other': release(200) }, undefined],
])('%s', async (_, file, expected) => {
  answer(file);
  expect(await find()).toBe(expected);
});

test('a required update stays required until a later answer says otherwise', async () => {
  answer({ 'com.zaq.academy': release(200) });
  await find();
  answer({ 'com.zaq.academy': release(100) });
  letTimePass(59);
  expect(await find()).toBe(200);
  expect(fetch).not.toHaveBeenCalled();

  letTimePass(2);
  answer({}, false);
  expect(await find()).toBe(200);
  letTimePass(61);
  answer({ 'com.zaq.academy': release(100) });
  expect(await find()).toBeUndefined();
});

test('a damaged answer is asked for again', async () => {
  answer({ 'com.zaq.academy': release(200) });
  await persistentStore.setItem('force-update-answer', '{"version":200,"u');
  expect(await find()).toBe(200);
});

test('without internet the app opens, and checks later', async () => {
  answer({ 'com.zaq.academy': release(200) });
  connectivity.isInternetReachable = false;
  expect(await find()).toBeUndefined();
  connectivity.isInternetReachable = true;
  jest.mocked(getConnectivity).mockReturnValueOnce(new Promise(() => undefined));
  expect(await find()).toBeUndefined();
  expect(await find()).toBe(200);
});

test('an app that was new enough within the hour opens without looking at the network', async () => {
  answer({ 'com.zaq.academy': release(100) });
  await find();
  jest.mocked(getConnectivity).mockClear();
  expect(await find()).toBeUndefined();
  expect(getConnectivity).not.toHaveBeenCalled();
});
