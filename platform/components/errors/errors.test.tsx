import '@/testing/brand';
import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { act, render, screen } from '@testing-library/react';
import { NEVER, type Observable, throwError } from 'rxjs';
import { NoDataError } from '@/platform/utils/getErrorCode';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { comeBack, setOnline } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { withError } from './ErrorBoundary';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
const report = (isInternetReachable: boolean | null) => act(() => setOnline(isInternetReachable));

let told: jest.SpyInstance;
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  told = jest.spyOn(globalThis, 'reportError').mockImplementation().mockClear();
});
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

const query = gql('{ lessons }');

/** Why the client has no answer */
function ask(answer: Observable<never>, meanwhile?: (client: ApolloClient) => unknown) {
  const client = new ApolloClient({ cache: new InMemoryCache(), link: new ApolloLink(() => answer) });
  const failure = client.query({ query }).catch((error: Error) => error);
  meanwhile?.(client);
  return failure as Promise<Error>;
}

test.each<[string, number, () => Error | Promise<Error>]>([
  ['a fault of the app', 1, () => new TypeError('lessons.map is not a function')],
  ['a refusal', 0, () => refusal('503')],
  ['a lost connection', 0, () => ask(throwError(() => new TypeError('Failed to fetch')))],
  ['the end of a session', 0, () => ask(NEVER, (client) => client.clearStore())],
  ['a page without content', 0, () => new NoDataError('No data to show')],
])('of %s, crash reports hear %i times, however often the page is built anew', async (_, times, getFailure) => {
  const failure = await getFailure();
  const { TestScreen } = testScreen();
  const Failing = withError(() => {
    throw failure;
  });
  render(
    <TestScreen>
      <Failing />
    </TestScreen>,
  );
  act(comeBack);
  expect(told.mock.calls).toEqual(Array(times).fill([failure]));
});
