import { addEventListener } from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import { addConnectivityListener } from './connectivity';

jest.mock('./settings', () => ({ getSetting: () => 'https://backend.example' }));

test('a start is not taken for offline while the phone has not yet told its network', async () => {
  globalThis.fetch = jest.fn(async () => new Response());
  const reports: (boolean | null)[] = [];
  addConnectivityListener(({ isInternetReachable }) => reports.push(isInternetReachable));
  // Android says at each start that the app has come to the front.
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => (listener as (state: string) => void)('active'));
  await new Promise(setImmediate);
  jest.mocked(addEventListener).mock.lastCall![0]({ type: 'wifi', isConnected: true, isInternetReachable: true } as never);
  await new Promise(setImmediate);
  expect(reports).toEqual([null, true]);
});
