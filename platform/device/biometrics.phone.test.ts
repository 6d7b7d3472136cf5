import { AppState } from 'react-native';
import { promptBiometrics } from './biometrics';

const mockAsk = jest.fn(async () => ({ success: true }));
jest.mock('expo-local-authentication', () => ({ authenticateAsync: () => mockAsk() }));

test('the question for the fingerprint waits until the app is in front', async () => {
  const changeTo = (state: string) =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => (listener as (now: string) => void)(state));
  changeTo('background');
  const answer = promptBiometrics('Who are you?');
  await Promise.resolve();
  expect(mockAsk).not.toHaveBeenCalled();
  changeTo('active');
  expect(await answer).toEqual({ success: true });
});
