import '@/testing/brand';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { act, render, screen } from '@testing-library/react';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { comeBack, setOnline } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { withError } from './ErrorBoundary';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
const report = (isInternetReachable: boolean | null) => act(() => setOnline(isInternetReachable));

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => setOnline(true));

const refusal = (code: string) => new CombinedGraphQLErrors({ errors: [{ message: 'Refused', extensions: { code } }] });

test.each([
  ['404', refusal('404'), ['We can’t seem to find the page you’re looking for.', 'Error code: 404', 'Log in']],
  ['503', refusal('503'), ['Sorry, something is wrong with the page right now.', 'Please try refreshing the page', 'Log in']],
  ['no code', new Error('A fault'), ['Sorry, something is wrong with the page right now.', 'Please try again later.', 'Refresh']],
  ['no connection', new Error('A fault'), ['No Internet Connection', 'Please try again later.', 'Refresh']],
])('a screen that fails with %s shows its error page', (reason, failure, texts) => {
  setOnline(reason !== 'no connection');
  const { TestScreen } = testScreen();
  const Failing = withError(() => {
    throw failure;
  });
  render(
    <TestScreen>
      <InternetContextProvider>
        <Failing />
      </InternetContextProvider>
    </TestScreen>,
  );
  expect(['error-text', 'error-code', 'error-button'].map((id) => screen.queryByTestId(id)?.textContent)).toEqual(texts);
});

test('the screen is built anew each time that the internet returns or somebody comes back, not at every report', () => {
  const { TestScreen } = testScreen();
  let isBroken = true;
  const draw = jest.fn();
  const Moody = withError(() => {
    draw();
    if (isBroken) throw refusal('503');
    return <p>Lessons</p>;
  });
  render(
    <TestScreen>
      <Moody />
    </TestScreen>,
  );
  draw.mockClear();
  report(true);
  report(false);
  expect(draw).not.toHaveBeenCalled();

  report(true);
  expect(draw).toHaveBeenCalled();
  expect(screen.getByTestId('error-text')).toBeTruthy();

  isBroken = false;
  act(comeBack);
  expect(screen.getByText('Lessons')).toBeTruthy();
});
