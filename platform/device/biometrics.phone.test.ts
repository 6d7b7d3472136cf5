import { AppState } from 'react-native';

const mockAsk = jest.fn(async () => ({ success: true }));
jest.mock('expo-local-authentication', () => ({ authenticateAsync: () => mockAsk() }));

test.each([
  ['while the scripts load', true],
  ['later', false],
])('the question for the fingerprint waits until the app is in front again that was left %s', async (_, isEarly) => {
  const changeTo = (state: 'background' | 'active') => {
    AppState.currentState = state;
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => (listener as (now: typeof state) => void)(state));
  };
  mockAsk.mockClear();
  jest.resetModules();
  jest.doMock('react-native', () => ({ AppState }));
  if (isEarly) changeTo('background');
  const { promptBiometrics } = require('./biometrics') as typeof import('./biometrics');
  if (!isEarly) changeTo('background');
  const answer = promptBiometrics('Who are you?');
  await Promise.resolve();
  expect(mockAsk).not.toHaveBeenCalled();
  changeTo('active');
  expect(await answer).toEqual({ success: true });
});
