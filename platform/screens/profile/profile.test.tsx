/*
 * Tests the profile screen and its sections against fake Apollo links that answer by operation
 * name. Several tests record the names that were asked for, since what is requested, or not, is
 * the behaviour under test. Answers often depend on a variable that the test changes midway, which
 * stands for a server whose state moves on. Operations that don't matter to a test get NEVER, so
 * they stay pending and neither fail nor deliver data.
 */
import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { NEVER, of, Subject, throwError } from 'rxjs';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { testScreen } from '@/testing/screen';
import { AchievementsInfo } from './achievements/AchievementsInfo';
import { AchievementSection } from './achievements/AchievementSection';
import { LeaderboardContent } from './leaderboard/LeaderboardContent';
import { Rank } from '@/platform/components/achievements/Rank';
import { RecentBadges } from './achievements/RecentBadges';
import { ProfileScreen } from '@/app/screens/ProfileScreen';
import { renewToken } from '@/platform/auth/renewal';
import { getIncompleteTab } from './header/ProfileCompleteButton';
import { ProfileScreenWrapper } from './ProfileScreenWrapper';
import { UserProfileContext } from './UserProfileContext';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
// The bare mock returns undefined, which counts as a successful renewal when awaited; one test
// below makes it fail once.
jest.mock('@/platform/auth/renewal', () => ({ renewToken: jest.fn() }));

test('what is missing from a profile leads to the settings where it belongs, and nobody is asked for what none can take', () => {
  const whole = {
    ...{ firstName: 'Mia', lastName: 'Hartley', mail: 'mia@example.com', phone: '+44' },
    ...{ door: { id: '1' }, city: { id: '1' }, brand: [{ id: '1' }], location: [{ id: '1' }] },
  };
  // Lays the gaps over the complete profile, so each case differs from it only in the fields it
  // names.
  const tabWithout = (missing: object) => getIncompleteTab({ ...whole, ...missing } as never);
  // An empty list or string counts as missing just as null does. In the last case both tabs have a
  // gap, and the personal data wins.
  expect([{ city: null }, { location: [] }, { phone: '' }, { firstName: null, city: null }].map(tabWithout)).toEqual([
    'pages.settings.tabs.jobData',
    'pages.settings.tabs.jobData',
    'pages.settings.tabs.personalData',
    'pages.settings.tabs.personalData',
  ]);
  // Cases that must not send the user anywhere: nothing missing, a missing door, mail or brand, a
  // name missing from an SSO account, and fields that are undefined rather than null.
  const fixed = [
    {},
    { door: null },
    { mail: null },
    { brand: [] },
    { isSso: true, firstName: null },
    { city: undefined, phone: undefined },
  ];
  expect(fixed.map(tabWithout)).toEqual(fixed.map(() => undefined));
});

test('a colleague can be followed and left again, and shows nothing of the viewer', async () => {
  const asked: string[] = [];
  // Kept outside the link because UpdateFlag changes it: flagged goes to true with Follow and back
  // to false with Unfollow.
  const flag = { __typename: 'FlagStatus', uuid: 'amara', count: 3, flagged: false };
  const amara = { __typename: 'UserDetailsDTO', id: '21', uuid: 'amara', firstName: 'Amara', lastName: 'Okafor', roles: [] };
  const details = { language: 'en', description: null, city: null, photo: null, heroImage: null };
  const backend = new ApolloLink(({ operationName = '', variables }) => {
    asked.push(operationName);
    if (operationName === 'UserById') return of({ data: { userById: { ...amara, ...details } } });
    if (operationName === 'FlagStatus') return of({ data: { flag0: flag } });
    if (operationName !== 'UpdateFlag') return NEVER;
    flag.flagged = variables.flagged;
    return of({ data: { updateFlag: { ...flag } } });
  });
  const { TestScreen, navigation } = testScreen(backend);
  // The empty first render lets the route take its id before the profile mounts. Otherwise
  // ProfileScreen would start without an id.
  const { rerender } = render(<TestScreen>{null}</TestScreen>);
  act(() => navigation.setParams({ id: '21' } as never));
  rerender(
    <TestScreen>
      <InternetContextProvider>
        <ProfileScreen />
      </InternetContextProvider>
    </TestScreen>,
  );
  fireEvent.click(await screen.findByRole('button', { name: 'Follow' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Unfollow' }));
  await screen.findByRole('button', { name: 'Follow' });
  // Checked after the clicks, so it covers the whole visit: none of the queries about the viewer's
  // own standing went out.
  expect(asked.filter((name) => ['UserRankInfo', 'Achievements', 'PageBadges', 'LeaderboardSection'].includes(name))).toEqual([]);
  expect(screen.getByTestId('my-profile-name').textContent).toBe('Amara Okafor');
});

test('badges that did not load are never called missing, and can be asked for again', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Read anew at each request, so flipping it lets the next attempt succeed.
  let isDown = true;
  const backend = new ApolloLink(({ operationName }) => {
    if (operationName !== 'PageBadges') return NEVER;
    const meta = { __typename: 'Meta', offset: 0, limit: 50, total: 0 };
    return isDown
      ? throwError(() => new Error('Cut off'))
      : of({ data: { nextPage: { __typename: 'Page', facets: [], items: [], meta } } });
  });
  const { TestScreen } = testScreen(backend);
  render(<RecentBadges />, { wrapper: TestScreen });
  const refresh = await screen.findByRole('button', { name: 'Refresh' });
  // A failed load must not look like an empty result. The no-badges text may come only after the
  // server has answered with an empty list.
  expect(screen.queryByTestId('no-badges')).toBeNull();
  isDown = false;
  fireEvent.click(refresh);
  await screen.findByTestId('no-badges');
});

test('certificates show without a date, once the badges beside them have loaded', async () => {
  // A Subject holds the badges' answer back until the test sends it, which makes the state in
  // between visible.
  const badges = new Subject<object>();
  const { TestScreen } = testScreen(new ApolloLink(({ operationName }) => (operationName === 'PageBadges' ? badges : NEVER)));
  const certificate = { id: '7', name: 'Diploma', bundle: 'Certificate', achievementDate: '2026-01-05T10:00:00Z' };
  render(
    <UserProfileContext value={{ isCurrentUser: true, certificates: [certificate] as never }}>
      <AchievementSection />
    </UserProfileContext>,
    { wrapper: TestScreen },
  );
  fireEvent.click(screen.getByRole('tab', { name: 'My certificates' }));
  // While the badges are pending, neither the link nor the certificate shows, although the
  // certificate is already in the context.
  expect([screen.queryByText('View all'), screen.queryByTestId('badgeTab-badge-7-title')]).toEqual([null, null]);
  const meta = { __typename: 'Meta', offset: 0, limit: 50, total: 0 };
  badges.next({ data: { nextPage: { __typename: 'Page', facets: [], items: [], meta } } });
  badges.complete();
  await screen.findByText('View all');
  screen.getByText('Diploma');
  // The certificate does have an achievementDate, so this proves that the date is left out on
  // purpose and not for lack of data.
  expect(screen.queryByTestId('badgeTab-badge-7-assigned-at')).toBeNull();
});

test('a profile that is pulled down loads again, one’s own with a new token and only once there is one', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const asked: string[] = [];
  const backend = new ApolloLink(({ operationName = '' }) => {
    asked.push(operationName);
    return throwError(() => new Error('Cut off'));
  });
  const { TestScreen, navigation } = testScreen(backend);
  const page = (
    <TestScreen>
      <InternetContextProvider>
        <ProfileScreenWrapper enableRefresh />
      </InternetContextProvider>
    </TestScreen>
  );
  const finger = (clientY: number) => [{ identifier: 0, clientX: 0, clientY }];
  // Switches the profile, pulls it down and returns which of the two user queries that caused.
  // Without an id the route shows one's own profile.
  const loads = async (id?: string) => {
    await act(async () => navigation.setParams({ id } as never));
    // Emptied after the switch, so requests caused by the new id don't count as part of the pull.
    // Setting the length keeps the same array that the link writes to.
    asked.length = 0;
    const control = screen.getByTestId('profile-refresh-control');
    // The pull is a touch that starts at 0 and ends at 100, with no move in between.
    fireEvent.touchStart(control, { touches: finger(0), changedTouches: finger(0) });
    await act(async () => fireEvent.touchEnd(control, { touches: [], changedTouches: finger(100) }));
    return ['CurrentUser', 'UserById'].filter((name) => asked.includes(name));
  };
  render(page);
  const renewal = jest.mocked(renewToken).mockRejectedValueOnce(new Error('Cut off'));
  // The first renewal is rejected, so refresh stops before it raises the reload count and nothing
  // is asked for.
  expect(await loads()).toEqual([]);
  expect(await loads()).toEqual(['CurrentUser']);
  expect(renewal).toHaveBeenCalledTimes(2);
  // Another person's profile reloads without a new token, so the renewals stay at the two from
  // one's own pulls.
  expect(await loads('21')).toEqual(['UserById']);
  expect(renewal).toHaveBeenCalledTimes(2);
});

test('whoever comes back to the profile finds there what was earned meanwhile', async () => {
  let points = 10;
  const asked: string[] = [];
  const backend = new ApolloLink(({ operationName = '' }) => {
    asked.push(operationName);
    const counts = { points, badges: 0, learningPaths: 0, courses: 0, lessonsCompleted: 0, totalLessons: 0 };
    const meta = { __typename: 'Meta', offset: 0, limit: 50, total: 0 };
    // One answer serves every operation, as each query takes from it the fields it selects.
    return of({
      data: {
        achievements: { __typename: 'Achievements', ...counts },
        nextPage: { __typename: 'Page', facets: [], items: [], meta },
        ...{ userRankInfo: null, ranks: null, leaderboard: null },
      },
    });
  });
  const { TestScreen, navigation } = testScreen(backend);
  const parts = (
    <>
      <AchievementsInfo />
      <Rank />
      <LeaderboardContent />
      <RecentBadges />
    </>
  );
  render(parts, { wrapper: TestScreen });
  await screen.findByText('10');
  // Takes out the names from the first load and leaves the list empty for the return.
  const known = asked.splice(0);
  points = 30;
  act(() => navigation.navigate('Above'));
  act(() => navigation.goBack());
  await screen.findByText('30');
  // Sorted, because the order of requests doesn't matter. Equal lists mean that each query of the
  // first load ran again, none left out and none doubled.
  expect(asked.sort()).toEqual(known.sort());
});
