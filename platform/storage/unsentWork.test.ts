import { secureStore } from '@/platform/device/secureStore';
import { secPrefs } from './namespaces';
import { sessionStorage } from './sessionStorage';
import { unsentWork } from './unsentWork';
import { enterAs } from '@/testing/session';

const work = unsentWork('test');
const stored = () => secureStore.getItem('unsent-test', secPrefs);

function signIn(owner: string, isPublicDevice: boolean) {
  enterAs(owner);
  sessionStorage.setItem('isPublicDevice', isPublicDevice);
}
const signOut = () => ['tokens', 'isPublicDevice'].forEach(sessionStorage.removeItem);

test('work waits for its person through logouts, but on a shared device it ends with the session', async () => {
  signIn('mia@example.com', false);
  await Promise.all(['a', 'b', 'c'].map((id) => work.put('mia@example.com', { id })));
  signOut();

  signIn('june@example.com', true);
  await work.put('june@example.com', { id: 'd' });
  expect(await work.read('june@example.com')).toEqual([{ id: 'd' }]);
  signOut();
  // An answer that comes too late
  await work.put('june@example.com', { id: 'e' });
  expect(await stored()).not.toContain('june');

  await work.remove('mia@example.com', ['b']);
  expect(await work.read('mia@example.com')).toEqual([{ id: 'a' }, { id: 'c' }]);
});

test('a device without room, or with a damaged record, costs nobody their work', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(secureStore, 'updateItem').mockRejectedValueOnce(new Error('Full'));
  await work.put('ana@example.com', { id: 'a' });
  await secureStore.setItem('unsent-test', '{"ana', secPrefs);
  await work.put('ana@example.com', { id: 'b' });
  expect((await work.read('ana@example.com')).map(({ id }) => id).sort()).toEqual(['a', 'b']);
  // Once there is room, what was changed since must not give way to what found none.
  const wishes = unsentWork<{ id: string; flagged: boolean }>('test');
  jest.spyOn(secureStore, 'updateItem').mockRejectedValueOnce(new Error('Full'));
  await wishes.put('ana@example.com', { id: 'c', flagged: true });
  await wishes.put('ana@example.com', { id: 'c', flagged: false });
  expect(await wishes.read('ana@example.com')).toContainEqual({ id: 'c', flagged: false });
});
