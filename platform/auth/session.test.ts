import '@/testing/brand';
import { type ApolloClient, gql } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { createClient } from '@/platform/api/client/createClient';
import { CurrentUserDocument, LogoutDocument } from '@/platform/api/operations';
import { getTargeting } from '@/platform/api/targeting';
import { subscribedEventsVar } from '@/platform/events/eventsSubscribed';
import { restartApp } from '@/platform/device/restart';
import { secureStore } from '@/platform/device/secureStore';
import { readCurrentUser, useCurrentUser } from '@/platform/profile/currentUser';
import { secPrefs } from '@/platform/storage/namespaces';
import { getLogin, getOwner } from '@/platform/storage/owner';
import { getSecureTokens, setSecureTokens, updateSecureTokens } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { SPStorage } from '@/platform/storage/SPStorage';
import { inactivityListeners } from '@/platform/utils/appEvents';
import { chooseBiometry, clearCredentials, readCredentials, replacePassword, storeCredentials } from './credentials';
import { usePublicDeviceLogout } from './hooks/usePublicDeviceLogout';
import { refusalListeners, renewalsVar, renewToken } from './renewal';
import { __DEV__storeTokens, endSession, finishLogoutProcess, logoutInProgressVar, storeAuth } from './session';
import { followOtherTabs } from './startAfresh';
import {
  getAccessTokenHeader,
  getStoredOwner,
  getStoredTokens,
  getTokens,
  restoreStoredTokens,
  takeUpLogin,
  withdrawStoredTokens,
} from './tokenStore';

jest.mock('@/platform/device/settings', () => ({
  getSetting: (name: string) => (name === 'SIMULATED_BIOMETRICS' ? 'accept' : 'http://backend.test'),
}));
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

let hearOtherTab: () => void;
jest.mock('@/platform/device/otherTabs', () => ({
  ...jest.requireActual('@/platform/device/otherTabs'),
  addTabListener: (listener: () => void) => (hearOtherTab = listener),
}));

jest.mock('@/platform/device/restart', () => ({ restartApp: jest.fn(async () => undefined) }));

/** Until then, another tab renews its session. */
let mockOtherTurn: Promise<void> | undefined;
let mockHasTurn = false;
/** Whether another tab has gone on beside this one */
let mockHasOther = false;
jest.mock('@/platform/device/lock', () => ({
  isLockHeld: async () => mockHasOther,
  withLock: async (name: string, work: () => Promise<unknown>) => {
    if (name !== 'token renewal') return work();
    await mockOtherTurn;
    mockHasTurn = true;
    return work().finally(() => (mockHasTurn = false));
  },
}));

type Answer = () => Response | Promise<Response>;
const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
const payload = (name: string) => ({
  token_type: 'Bearer',
  access_token: `${name}-access`,
  refresh_token: `${name}-refresh`,
  expires_in: 3600,
});

const absent = Object.fromEntries(
  'uuid firstName lastName phone telephone isSso notification door retailer city state photo heroImage description accept eDemoId withZAQ certificates brand location'
    .split(' ')
    .map((name) => [name, null]),
);
let user: object;
const signedIn = (mail: string | null, id = mail!.replace(/@.*/, '')) =>
  (user = { __typename: 'UserBFF', ...absent, id, mail, language: 'en', lastAccess: '0', roles: ['manager'] });

const sent: string[] = [];
let refresh: Answer;
let currentUser: Answer;
let client: ApolloClient;

const OWN_PAGE = gql`
  query OwnPage {
    ownPage @client
  }
`;

beforeEach(async () => {
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  sent.length = 0;
  refresh = () => json(payload('new'));
  currentUser = () => json({ data: { currentUser: user } });
  global.fetch = jest.fn(async (input, init) => {
    const isRefresh = String(input).endsWith('/auth/refresh-token');
    sent.push(isRefresh ? `refresh with ${JSON.parse(String(init?.body)).refreshToken}` : 'user');
    return isRefresh ? refresh() : currentUser();
  });
  client = await createClient({
    dev: false,
    version: '1',
    platform: 'multi',
    bffUri: 'http://backend.test/graphql',
    wsUrl: 'ws://backend.test/graphql',
    getAccessTokenHeader,
    renewToken,
    getLanguage: () => 'en',
    getEmail: () => sessionStorage.getItem('email'),
    getLogin,
    getOwner,
    getStoredOwner,
    PersistentStorage: SPStorage,
  });
  await clearCredentials();
  sessionStorage.setItem('language', 'en');
  signedIn('mia@example.com');
  await storeAuth(client, payload('old'));
  client.writeQuery({ query: OWN_PAGE, data: { ownPage: 'of Mia' } });
  sent.length = 0;
});

afterEach(async () => {
  await endSession(client);
  finishLogoutProcess();
});

test('several renewals at a time are one request, and all get the new token', async () => {
  const records = await Promise.all([renewToken(client, true), renewToken(client, false), renewToken(client, true)]);
  expect(records.map((record) => record?.access_token)).toEqual(Array(3).fill('new-access'));
  expect(sent).toEqual(['refresh with old-refresh', 'user']);
  expect(JSON.parse((await getSecureTokens())!)).toMatchObject({ refresh_token: 'new-refresh' });
});

test('a token is renewed in time, and no sooner', async () => {
  const expiresIn = (minutes: number) => ({
    ...payload('old'),
    expires_at: new Date(Date.now() + minutes * 60_000).toISOString(),
    login: getLogin(),
  });
  sessionStorage.setItem('tokens', expiresIn(6));
  await renewToken(client, false);
  expect(sent).toEqual([]);
  sessionStorage.setItem('tokens', expiresIn(5));
  await renewToken(client, false);
  expect(sent).toHaveLength(2);
});

test.each<[string, Answer]>([
  ['a fault of the backend', () => json({}, 500)],
  ['a lost connection', () => Promise.reject(new TypeError('Network request failed'))],
  ['the page of a hotel network', () => new Response('<html>')],
  ['the refusal of a firewall', () => new Response('<html>Access denied', { status: 403 })],
])('%s signs nobody out', async (_, answer) => {
  refresh = answer;
  await expect(renewToken(client, true)).rejects.toThrow();
  refresh = () => json({}, 401);
  currentUser = answer;
  await expect(renewToken(client, true)).rejects.toThrow();
  expect(await getAccessTokenHeader()).toBe('Bearer old-access');
  expect(client.readQuery({ query: OWN_PAGE })).not.toBeNull();
  expect([renewalsVar(), logoutInProgressVar()]).toEqual([0, false]);
});

test('without a refresh token, the session lasts as long as its access token', async () => {
  jest.mocked(restartApp).mockClear();
  const returnToLogin = jest.fn();
  const stopListening = refusalListeners.add(returnToLogin);
  for (const [expires_in, returns] of [
    [60, 0],
    [-1, 1],
  ] as const) {
    await __DEV__storeTokens({ ...(await getTokens())!, refresh_token: '', expires_in });
    await expect(renewToken(client, true)).rejects.toThrow('There is not any refresh token');
    expect(returnToLogin).toHaveBeenCalledTimes(returns);
  }
  stopListening();
  expect([sent, await getAccessTokenHeader()]).toEqual([[], 'Bearer old-access']);
  expect(restartApp).not.toHaveBeenCalled();
});

test('the session that an earlier version has stored goes on', async () => {
  jest.mocked(restartApp).mockClear();
  await updateSecureTokens(() => JSON.stringify({ ...payload('old'), expires_at: '' }));
  sessionStorage.removeItem('tokens');
  await takeUpLogin();
  await renewToken(client, true);
  await renewToken(client, true);
  expect(await getStoredTokens()).toMatchObject({ refresh_token: 'new-refresh', owner: 'mia@example.com' });
  expect(restartApp).not.toHaveBeenCalled();
});

test('a renewal starts with what another tab has renewed', async () => {
  await setSecureTokens({ ...payload('other'), expires_at: '', login: getLogin() });
  await renewToken(client, true);
  expect(sent).toEqual(['refresh with other-refresh', 'user']);
});

test.each([
  ['signed out', undefined],
  ['signed somebody else in', { ...payload('june'), expires_at: '', owner: 'june@example.com' }],
  ['signed the same person in anew', { ...payload('mia'), expires_at: '', owner: 'mia@example.com', login: 'next' }],
])('a tab that missed how another one %s starts over, and leaves alone what is stored', async (_, stored) => {
  await updateSecureTokens(() => stored && JSON.stringify(stored));
  new SPStorage().setItem('graphql-cache', 'theirs');
  await expect(renewToken(client, true)).rejects.toThrow('The session was ended in another tab');
  expect(restartApp).toHaveBeenCalled();
  await endSession(client);
  finishLogoutProcess();
  expect([sent, await getStoredTokens(), await new SPStorage().getItem('graphql-cache')]).toEqual([[], stored, 'theirs']);
});

test('a login outlasts the news of other tabs, which this one follows before and after', async () => {
  followOtherTabs();
  const { updateItem } = secureStore;
  const write = jest.spyOn(secureStore, 'updateItem').mockImplementation(async (...change) => {
    hearOtherTab();
    await updateItem(...change);
    hearOtherTab();
  });
  signedIn('june@example.com');
  jest.mocked(restartApp).mockClear();
  await storeAuth(client, payload('june'));
  write.mockRestore();
  await setSecureTokens({ ...(await getStoredTokens())!, access_token: 'renewed' });
  hearOtherTab();
  expect(await getStoredOwner()).toBe('june@example.com');
  expect(restartApp).not.toHaveBeenCalled();
  await updateSecureTokens(() => undefined);
  hearOtherTab();
  await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1));
});

test('a renewal that ends after somebody else signed in elsewhere leaves their tokens alone', async () => {
  refresh = async () => {
    await setSecureTokens({ ...payload('june'), expires_at: '', owner: 'june@example.com' });
    return json(payload('late'));
  };
  await expect(renewToken(client, true)).rejects.toThrow();
  expect(JSON.parse((await getSecureTokens())!)).toMatchObject({ refresh_token: 'june-refresh' });
});

test('a damaged token record counts as none, and the next login replaces it', async () => {
  await endSession(client);
  finishLogoutProcess();
  await secureStore.setItem('tokens', '{"access_tok', secPrefs);
  expect(await getTokens()).toBeNull();
  await storeAuth(client, payload('next'));
  expect(JSON.parse((await getSecureTokens())!)).toMatchObject({ refresh_token: 'next-refresh', owner: 'mia@example.com' });
});

test('a used-up refresh token ends no session whose access token still serves', async () => {
  refresh = () => json({}, 401);
  sessionStorage.removeItem('email');
  expect(await renewToken(client, true)).toMatchObject({ access_token: 'old-access' });
  expect(sessionStorage.getItem('email')).toBe('mia@example.com');
});

test.each([
  ['the session', () => undefined],
  ['the session that a start has yet to take up', () => ['tokens', 'email'].forEach(sessionStorage.removeItem)],
  [
    'the session whose user the device knows',
    () => {
      const errors = [{ message: 'Expired', path: ['currentUser'], extensions: { code: '401' } }];
      currentUser = () => json({ data: { currentUser: null }, errors });
    },
  ],
])('refused tokens end %s', async (_, prepare) => {
  refresh = currentUser = () => json({}, 401);
  prepare();
  subscribedEventsVar({ 7: true });
  expect(JSON.stringify(analyticsLog)).toContain('manager');
  await expect(renewToken(client, true)).rejects.toThrow('Token refreshing error. Clear tokens');
  expect(subscribedEventsVar()).toEqual({});
  expect(analyticsLog).toEqual([]);
  expect(await getAccessTokenHeader()).toBe('');
  expect(await getStoredOwner()).toBeUndefined();
  expect(client.readQuery({ query: OWN_PAGE })).toBeNull();
  expect(logoutInProgressVar()).toBe(false);
});

test('a new refresh token is kept although the user cannot be loaded, also when this load is refused', async () => {
  currentUser = () => json({}, 401);
  expect(await renewToken(client, true)).toMatchObject({ access_token: 'new-access' });
  expect(JSON.parse((await getSecureTokens())!)).toMatchObject({ refresh_token: 'new-refresh' });
});

test('a renewal may leave out what stays as it was', async () => {
  refresh = () => json({ access_token: 'new-access' });
  await renewToken(client, true);
  expect(await getStoredTokens()).toMatchObject({ ...payload('old'), access_token: 'new-access', owner: 'mia@example.com' });
  await renewToken(client, false);
  expect(sent).toEqual(['refresh with old-refresh', 'user']);
});

test('what the backend could not load of the user replaces nothing that is known', async () => {
  const brand = { __typename: 'BrandLabelDTO', id: '7', uuid: 'b7', name: 'Zaq' };
  const location = { __typename: 'LocationDTO', id: '8', uuid: 'l8', name: 'Europe', parent: '0' };
  user = { ...user, brand: [brand], location: [location] };
  await renewToken(client, true);
  const read = () => [
    getTargeting(),
    ...(['email', 'userData', 'location'] as const).map(sessionStorage.getItem),
    client.readQuery({ query: CurrentUserDocument }),
  ];
  const known = read();
  expect(known).toMatchObject([
    { 'targeting-brands': '["7"]', 'targeting-regions': '["8"]' },
    'mia@example.com',
    { roles: ['manager'] },
    '8',
    {},
  ]);

  const failed = ['brand', 'location', 'roles', 'mail'];
  user = { ...user, ...Object.fromEntries(failed.map((part) => [part, null])) };
  const errors = failed.map((part) => ({ message: 'No answer', path: ['currentUser', part] }));
  currentUser = () => json({ data: { currentUser: user }, errors });
  await renewToken(client, true);
  expect(read()).toEqual(known);
  await client.clearStore();
  await renewToken(client, true);
  expect(read().slice(0, -1)).toEqual(known.slice(0, -1));
});

test('a user of whom a part could not be loaded is asked for once, whoever shows or reads it', async () => {
  const errors = [{ message: 'No answer', path: ['currentUser', 'door'] }];
  currentUser = () => json({ data: { currentUser: user }, errors });
  await client.clearStore();
  await storeAuth(client, payload('next'));
  const wrapper = ({ children }: { children: ReactNode }) => createElement(ApolloProvider, { client, children });
  for (let times = 0; times < 3; times++) {
    const { result } = renderHook(() => useCurrentUser(), { wrapper });
    await waitFor(() => expect(result.current.currentUser?.mail).toBe('mia@example.com'));
    expect((await readCurrentUser(client)).data?.currentUser?.mail).toBe('mia@example.com');
  }
  expect(sent).toEqual(['user']);
});

test.each<[string, Answer, Answer, string]>([
  ['brings the tokens, though another was refused', () => json({}, 401), () => json(payload('late')), 'late-refresh'],
  ['is refused, after another has brought them', () => json(payload('new')), () => json({}, 401), 'new-refresh'],
])('a renewal without an answer holds nobody up for long, and signs nobody out where it then %s', async (_, next, late, token) => {
  jest.useFakeTimers();
  let arrive = (_: Response) => undefined as void;
  refresh = () => new Promise((resolve) => (arrive = resolve));
  const waiting = [true, false].map((force) => expect(renewToken(client, force)).rejects.toThrow('No answer in time'));
  await jest.advanceTimersByTimeAsync(15_000);
  await Promise.all(waiting);
  jest.useRealTimers();
  refresh = next;
  await renewToken(client, true).catch(() => undefined);
  expect(mockHasTurn).toBe(true);
  arrive(await late());
  await waitFor(() => expect(mockHasTurn).toBe(false));
  expect([sessionStorage.getItem('tokens'), await getStoredTokens()]).toMatchObject([{ refresh_token: token }, { refresh_token: token }]);
});

test('while another tab renews, a fresh token serves, a login keeps its own, and a refusal ends nothing', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  let endOtherTurn = () => undefined as void;
  mockOtherTurn = new Promise((resolve) => (endOtherTurn = resolve));
  const early = expect(renewToken(client, true)).rejects.toThrow('The session ended meanwhile');
  await storeAuth(client, payload('next'));
  expect(await renewToken(client, false)).toMatchObject({ access_token: 'next-access' });
  expect(sent).toEqual(['user']);

  refresh = currentUser = () => json({}, 401);
  const late = expect(renewToken(client, true)).rejects.toThrow('may still come');
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  await Promise.all([early, late]);
  refresh = () => json(payload('new'));
  expect(await renewToken(client, true)).toMatchObject({ access_token: 'new-access' });
  endOtherTurn();
  mockOtherTurn = undefined;

  refresh = () => json({}, 401);
  mockHasOther = true;
  await expect(renewToken(client, true)).rejects.toThrow('may still come');
  mockHasOther = false;
});

test.each(['refresh', 'user'])('what a renewal gets after a logout is thrown away (the %s answer)', async (late) => {
  let arrive = () => undefined as void;
  const wait =
    (answer: Answer): Answer =>
    () =>
      new Promise((resolve) => (arrive = () => resolve(answer())));
  if (late === 'refresh') refresh = wait(refresh);
  else currentUser = wait(currentUser);
  const renewed = renewToken(client, true).catch(() => undefined);
  await waitFor(() => expect(sent).toHaveLength(late === 'refresh' ? 1 : 2));
  await endSession(client);
  arrive();
  await renewed;
  expect([sessionStorage.getItem('email'), await getTokens()]).toEqual([undefined, null]);
});

test('from the press on "Sign out" on, the device has no session, whatever is renewed, unless the backend refuses', async () => {
  jest.mocked(restartApp).mockClear();
  const ofOtherTab = { ...payload('other'), expires_at: '2100-01-01', owner: 'mia@example.com', login: getLogin() };
  await setSecureTokens(ofOtherTab);
  await withdrawStoredTokens();
  expect([await getStoredTokens(), await getAccessTokenHeader()]).toEqual([undefined, 'Bearer other-access']);
  await restoreStoredTokens();
  expect(await getStoredTokens()).toEqual(ofOtherTab);

  let arrive = () => undefined as void;
  refresh = () => new Promise((resolve) => (arrive = () => resolve(json(payload('late')))));
  const renewed = renewToken(client, true);
  await waitFor(() => expect(sent).toEqual(['refresh with other-refresh']));
  await withdrawStoredTokens();
  arrive();
  await renewed;
  refresh = () => json(payload('new'));
  await renewToken(client, true);
  expect([await getStoredTokens(), await getAccessTokenHeader()]).toEqual([undefined, 'Bearer new-access']);
  expect(restartApp).not.toHaveBeenCalled();
  await restoreStoredTokens();
  expect(await getStoredTokens()).toMatchObject({ refresh_token: 'new-refresh' });
});

test('on a full device a session is forgotten, and the next one lasts as long as the app, or from when there is room', async () => {
  jest.mocked(restartApp).mockClear();
  const { updateItem } = secureStore;
  const full = jest.spyOn(secureStore, 'updateItem').mockImplementation((key, change, namespace) => {
    const write = (text: string | undefined) => {
      const next = change(text);
      if (next !== undefined && next !== text) throw new Error('No room');
      return next;
    };
    return updateItem(key, write, namespace);
  });
  await endSession(client);
  finishLogoutProcess();
  expect(await getTokens()).toBeNull();

  signedIn('june@example.com');
  await storeAuth(client, payload('june'));
  await renewToken(client, true);
  expect([await getStoredTokens(), await getAccessTokenHeader()]).toEqual([undefined, 'Bearer new-access']);
  full.mockRestore();
  await renewToken(client, true);
  expect(sent.filter((request) => request !== 'user')).toEqual(['refresh with june-refresh', 'refresh with new-refresh']);
  expect(await getStoredTokens()).toMatchObject({ refresh_token: 'new-refresh', owner: 'june@example.com' });
  expect(restartApp).not.toHaveBeenCalled();
});

test.each(['june@example.com', 'mia@example.com'])('a sign-out that is refused late does not sign out %s, who came next', async (next) => {
  // Nobody has taken up the session that the device keeps, as when a link opens the app.
  ['tokens', 'email'].forEach(sessionStorage.removeItem);
  let refuse = () => undefined as void;
  const answerUser = currentUser;
  currentUser = () => new Promise((resolve) => (refuse = () => resolve(json({}, 401))));
  const signingOut = client.mutate({ mutation: LogoutDocument });
  await waitFor(() => expect(sent).toHaveLength(1));
  await endSession(client);
  finishLogoutProcess();
  currentUser = answerUser;
  signedIn(next);
  await storeAuth(client, payload('next'));
  sent.length = 0;
  refuse();
  await expect(signingOut).rejects.toThrow();
  expect(sent).toEqual([]);
});

test('the backend hears that somebody has walked away from a shared device also after their token has run out', async () => {
  jest.mocked(restartApp).mockClear();
  sessionStorage.setItem('isPublicDevice', true);
  sessionStorage.setItem('tokens', { ...(await getTokens())!, expires_at: new Date(0).toISOString() });
  const wrapper = ({ children }: { children: ReactNode }) => createElement(ApolloProvider, { client, children });
  const { result, unmount } = renderHook(usePublicDeviceLogout, { wrapper });
  act(() => inactivityListeners.notify());
  // The line may be slow, and the next person is there.
  expect([result.current, jest.mocked(restartApp).mock.calls.length]).toEqual([true, 0]);
  await waitFor(() => expect(restartApp).toHaveBeenCalled());
  unmount();
  const logout = jest.mocked(fetch).mock.calls.find(([, init]) => String(init?.body).includes('"Logout"'));
  expect(new Headers(logout?.[1]?.headers).get('authorization')).toBe('Bearer new-access');
});

test('everybody finds what is theirs, with any address or none, and nothing of one who never signed out', async () => {
  const people: [id: string, mail: string | null, owner: string, finds: boolean][] = [
    ['mia', 'mia.new@example.com', 'mia@example.com', true],
    ['heir', 'mia@example.com', 'heir', false],
    ['8', null, '8', false],
    ['9', null, '9', false],
    ['9', 'nine@example.com', '9', true],
    ['june', 'june@example.com', 'june@example.com', false],
  ];
  for (const [id, mail, owner, finds] of people) {
    signedIn(mail, id);
    await storeAuth(client, payload(id));
    expect([id, getOwner(), await getStoredOwner(), client.readQuery({ query: OWN_PAGE }) !== null]).toEqual([id, owner, owner, finds]);
    client.writeQuery({ query: OWN_PAGE, data: { ownPage: `of ${id}` } });
  }
});

test('a shared device keeps nothing of its user, and forgets who used it privately before', async () => {
  signedIn('june@example.com');
  await storeAuth(client, payload('june'), true);
  expect(await getSecureTokens()).toBeUndefined();
});

test('a stored login and the choice for the fingerprint belong to one user, and the password stays after a logout only where it is used', async () => {
  const signIn = async (email: string) => {
    signedIn(email);
    await storeAuth(client, payload(email));
  };
  await storeCredentials('MIA001', 'secret');
  await endSession(client);
  expect(await readCredentials()).toBeUndefined();

  await signIn('mia@example.com');
  await storeCredentials('MIA001', 'secret');
  await chooseBiometry(true);
  await replacePassword('new');
  await endSession(client);
  expect(await readCredentials()).toMatchObject({ username: 'MIA001', password: 'new', isBiometryUsed: true });

  await signIn('june@example.com');
  expect(await readCredentials()).toBeUndefined();
  await replacePassword('of June');
  await storeCredentials('june@example.com', 'other');
  expect((await readCredentials())?.isBiometryUsed).toBeUndefined();
  await chooseBiometry(false);
  await endSession(client);
  expect(await readCredentials()).toMatchObject({ password: '', isBiometryUsed: false });
});
