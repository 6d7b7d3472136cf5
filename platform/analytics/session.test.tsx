/*
 * Mounts a small dashboard on a scripted Apollo link and checks which analytics events land in
 * `analyticsLog`, and in what order, while the user query, the rank query and the connection
 * succeed, fail or stay silent. `openDashboard` answers each operation by its name, and the tab
 * that reports navigation and views is rendered once `isInitiated` is true. `settle` then moves
 * the fake clock so that promises and short timers finish. The clock is set anew before each test,
 * which makes times and session ids exact.
 */
import '@/testing/brand';
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, screen } from '@testing-library/react';
import { NEVER, of, throwError } from 'rxjs';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { setOnline } from '@/testing/connectivity';
import { openApp } from '@/testing/navigator';
import { emptyUser } from '@/testing/user';
import { useDashboardAnalytics, useUserAnalytics } from './useUserAnalytics';

// The factory calls `require` itself because Jest hoists `jest.mock` above the imports.
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
const goOnline = (isOnline: boolean) => act(async () => setOnline(isOnline));

/**
 * The values reach different branches of `setUserAnalyticsParams`: a null brand gives the empty
 * marker, "authenticated" is filtered out of the roles, and both locations count as regions, so
 * that no `user_marketID` property appears.
 */
const user = {
  ...emptyUser,
  __typename: 'UserBFF',
  id: '5',
  language: 'en',
  brand: null,
  roles: ['authenticated', 'beauty_advisor'],
  location: ['12', '34'].map((id) => ({ __typename: 'LocationBFF', id, parent: '0', uuid: null, name: null })),
};
const ranks = { items: [{ id: '1', name: 'Novice' }] };
const answers = {
  user: { currentUser: user },
  rank: { userRankInfo: { currentRank: { id: '1' } }, ranks },
  noRank: { userRankInfo: { currentRank: null }, ranks },
};
type Answer = keyof typeof answers | 'failure' | 'silence';

function openDashboard(script: { CurrentUser: Answer; UserRankInfo: Answer }) {
  // The script is read at each request, so a test can change the answers after the dashboard has
  // opened.
  const link = new ApolloLink(({ operationName }) => {
    const answer = script[operationName as keyof typeof script];
    // The query stays pending, with neither data nor an error, so that just the timeout of the
    // hook can open the dashboard.
    if (answer === 'silence') return NEVER;
    return answer === 'failure' ? throwError(() => new Error('no answer')) : of({ data: answers[answer] });
  });
  // The rank query names no fetch policy and takes this default, while the user query asks for
  // `cache-first` itself. Each dashboard gets a new client and cache.
  const client = new ApolloClient({
    link,
    cache: new InMemoryCache(),
    defaultOptions: { watchQuery: { fetchPolicy: 'no-cache' } },
  });
  function Tab() {
    useDashboardAnalytics();
    return <p>tabs</p>;
  }
  const Dashboard = () => (useUserAnalytics().isInitiated ? <Tab /> : null);
  openApp({
    'Home screen': () => (
      <ApolloProvider client={client}>
        <InternetContextProvider>
          <Dashboard />
        </InternetContextProvider>
      </ApolloProvider>
    ),
  });
  // This is the very object that the link reads, not a copy.
  return script;
}

/**
 * 100 ms stays below the 1000 ms allowed for the rank and the 5000 ms allowed for the whole start,
 * so neither limit runs out here.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));
const names = () => analyticsLog?.map(({ name }) => name);
const session = ['id', 'properties', 'session_started'];
const views = ['app_navigation', 'screen_viewed'];

beforeEach(async () => {
  // Months count from zero, and the numbers are read as local time.
  jest.useFakeTimers({ now: new Date(2024, 4, 6, 14, 5, 9) });
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  await goOnline(true);
});

test('a session starts with what is known of the user, before the first screen is reported', async () => {
  openDashboard({ CurrentUser: 'user', UserRankInfo: 'rank' });
  await settle();
  expect(names()).toEqual([...session, ...views]);
  expect(analyticsLog?.[1]?.params).toEqual({
    user_authorized: 'true',
    user_brandAccessID1: '_empty_',
    user_cityID: '_empty_',
    user_doorID: '_empty_',
    user_languageID: 'en',
    user_rank: 'Novice',
    user_regionID1: '12, 34',
    user_roleID1: 'beauty_advisor',
    user_stateID: '_empty_',
    user_uid: '5',
  });
  // `step_number` and `session_id` are not passed by `sendAE_SessionStart`; they are added on the
  // way to the log.
  expect(analyticsLog?.[2]?.params).toEqual({
    session_id: `session-${new Date(2024, 4, 6, 14, 5, 9).getTime() / 1000}`,
    session_start_t: '14:05:09 pm',
    session_start_d: '2024-05-06',
    step_number: 1,
  });
});

test.each<[string, Answer]>([
  ['has no rank', 'noRank'],
  ['has a rank that cannot be loaded', 'failure'],
])('online the session starts also for somebody who %s', async (_, UserRankInfo) => {
  openDashboard({ CurrentUser: 'user', UserRankInfo });
  await settle();
  expect(names()).toEqual([...session, ...views]);
  expect(analyticsLog?.[1]?.params.user_rank).toBe('_empty_');
});

test('the dashboard opens without a session when the user cannot be loaded, at once or after a while', async () => {
  openDashboard({ CurrentUser: 'failure', UserRankInfo: 'rank' });
  await settle();
  expect(names()).toEqual(views);

  openDashboard({ CurrentUser: 'silence', UserRankInfo: 'rank' });
  await settle();
  // The unanswered user query holds up `Promise.all`, so after 100 ms the tab is not there yet.
  // The 5000 ms timer then opens it without a session.
  expect(names()).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(names()).toEqual(views);
});

test('offline the dashboard opens at once, and the session starts when the internet is back', async () => {
  await goOnline(false);
  const script = openDashboard({ CurrentUser: 'failure', UserRankInfo: 'failure' });
  await settle();
  expect(screen.getByText('tabs')).toBeTruthy();
  expect(names()).toEqual(views);

  // The object has to be changed in place, since the link holds on to it.
  Object.assign(script, { CurrentUser: 'user', UserRankInfo: 'rank' });
  await goOnline(true);
  await settle();
  // The views come first this time: the offline attempt opened the dashboard but left `hasStarted`
  // false, so the return of the internet can run the start again.
  expect(names()).toEqual([...views, ...session]);
});
