import { act, renderHook, waitFor } from '@testing-library/react';
import { getTargeting } from '@/platform/api/targeting';
import { platformConfigStore, setApplicationType, setMonobrandData } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { addConnectivityListener, type Connectivity } from '@/platform/device/connectivity';
import { useRequestBrandInfo } from '@/platform/settings/brandInfo';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { createTestClient } from '@/testing/client';
import { emptyUser } from '@/testing/user';
import { useCurrentUser, useUserSession } from './currentUser';
import { parseErrors, useUpdateCurrentUser } from './updateCurrentUser';
import { useUser } from './useUser';

jest.mock('@/platform/device/connectivity', () => ({
  addConnectivityListener: jest.fn((listener) => {
    listener({ isConnected: true, isInternetReachable: true });
    return () => undefined;
  }),
  addReadyListener: () => () => undefined,
}));

const user = {
  __typename: 'UserBFF',
  id: '7',
  mail: 'mia@example.com',
  language: 'ko',
  lastAccess: '100',
  roles: ['manager'],
  brand: [{ __typename: 'BrandLabelDTO', id: '3', uuid: BrandUUID.Solvane, name: 'Solvane' }],
  location: [
    { __typename: 'LocationDTO', id: '20', uuid: 'c', name: 'Spain', parent: '10' },
    { __typename: 'LocationDTO', id: '10', uuid: 'r', name: 'Europe', parent: '0' },
  ],
};

beforeEach(() => {
  for (const key of ['email', 'lastAccess', 'isPublicDevice', 'tokens', 'location']) sessionStorage.removeItem(key);
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
  setMonobrandData(undefined);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
});

test('all who show the user share one record, and the session follows it', async () => {
  let lastAccess = 100;
  const { client, sent, wrapper } = await createTestClient({
    CurrentUser: () => ({ currentUser: { ...emptyUser, ...user, lastAccess: String(lastAccess++) } }),
  });
  renderHook(() => useUserSession(), { wrapper });
  await waitFor(() => expect(sessionStorage.getItem('userData')).toEqual({ id: '7', roles: ['manager'] }));
  expect(sessionStorage.getItem('location')).toBe('10');
  expect(getTargeting()).toMatchObject({ 'targeting-brands': '["3"]', 'targeting-regions': '["10"]', 'targeting-countries': '["20"]' });

  const { result } = renderHook(() => useCurrentUser(), { wrapper });
  expect(result.current.currentUser?.lastAccess).toBe('100');
  expect(sent).toHaveLength(1);
  await act(async () => void (await result.current.refetch()));
  expect([result.current.currentUser?.lastAccess, sessionStorage.getItem('lastAccess')]).toEqual(['101', '100']);

  const changed = { __typename: 'UserBFF', id: '7', mail: 'mia.new@example.com' };
  act(() => void client.cache.modify({ id: client.cache.identify(changed), fields: { mail: () => changed.mail } }));
  await waitFor(() => expect(sessionStorage.getItem('email')).toBe('mia.new@example.com'));
  expect(sent).toHaveLength(2);
});

test('the user stays when loading again fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  let isDown = false;
  const { wrapper } = await createTestClient({ CurrentUser: () => (isDown ? null : { currentUser: { ...emptyUser, ...user } }) });
  const { result } = renderHook(() => useCurrentUser(), { wrapper });
  await waitFor(() => expect(result.current.currentUser?.id).toBe('7'));
  isDown = true;
  await act(async () => void (await result.current.refetch().catch(() => undefined)));
  expect(result.current).toMatchObject({ currentUser: { id: '7' }, error: undefined, loading: false });
});

test('a refused change of the profile is never taken for a success', async () => {
  let answer: object | null = { updateCurrentUser: { ...emptyUser, ...user } };
  const { wrapper } = await createTestClient({ UpdateCurrentUser: () => answer });
  const { result } = renderHook(() => useUpdateCurrentUser(), { wrapper });
  await act(async () => expect(await result.current.update({ language: 'ko' })).toBeNull());
  for (answer of [null, { updateCurrentUser: null }]) {
    await act(async () => expect(await result.current.update({ language: 'ko' })).toEqual({ errors: {} }));
  }
});

test('a change leaves all else of the profile alone, and counts as saved before the profile is loaded anew', async () => {
  const { sent, wrapper } = await createTestClient({
    CurrentUser: () => ({ currentUser: { ...emptyUser, ...user } }),
    UpdateCurrentUser: () => ({ updateCurrentUser: { ...emptyUser, ...user } }),
  });
  const { result } = renderHook(() => useUser(), { wrapper });
  await waitFor(() => expect(result.current.currentUser?.id).toBe('7'));
  const sentBefore: unknown[] = [];
  await act(async () => void (await result.current.updateUser({ door: 12 }, () => sentBefore.push(...sent))));
  expect(sentBefore.at(-1)).toEqual({ name: 'UpdateCurrentUser', variables: { data: { door: 12 } } });
});

test('messages for fields are read from a refusal', () => {
  const message = 'field_first_name.0.value: Too long\nsomething: else\nmail: Taken: twice\nfield_location';
  expect(parseErrors(message)).toEqual({ errors: { field_first_name: 'Too long', mail: 'Taken', field_location: undefined } });
});

describe('the brand of the build', () => {
  const teaser = (uuid: string, index: number) => ({
    __typename: 'BrandTeaserBFF',
    id: String(index + 1),
    uuid,
    ...Object.fromEntries('type bundle display name language weight logoDark brandPreview'.split(' ').map((name) => [name, null])),
  });
  // The backend lists it last.
  const uuids = Object.values(BrandUUID).filter((uuid) => uuid !== BrandUUID.ZAQ);
  const brands = [...uuids, BrandUUID.ZAQ].map(teaser);
  const setUp = async () => {
    const PageBrands = ({ page }: { page?: { limit: number } }) => ({
      nextPage: { __typename: 'BrandsPage', items: brands.slice(0, page?.limit ?? 15) },
    });
    const { wrapper } = await createTestClient({ PageBrands });
    const { result } = renderHook(() => useRequestBrandInfo(), { wrapper });
    return result;
  };

  /** The client listens as well as the page. */
  const hear = (connectivity?: Connectivity) => {
    const listen: typeof addConnectivityListener = (listener) => {
      if (connectivity) listener(connectivity);
      return () => undefined;
    };
    jest.mocked(addConnectivityListener).mockImplementationOnce(listen).mockImplementationOnce(listen);
  };

  test('is found among all before anybody knows of the internet, and is the audience until somebody signs in', async () => {
    hear();
    const request = await setUp();
    await request.current();
    const own = { id: String(brands.length), uuid: BrandUUID.ZAQ };
    expect(platformConfigStore.monobrand).toMatchObject(own);
    expect(getTargeting()['targeting-brands']).toBe(JSON.stringify([own.id]));
  });

  test('does not replace the brands of the signed-in user', async () => {
    const request = await setUp();
    const before = getTargeting();
    sessionStorage.setItem('tokens', { access_token: 'a', refresh_token: 'r', expires_in: 1, expires_at: '', token_type: 'Bearer' });
    await request.current();
    expect(platformConfigStore.monobrand?.uuid).toBe(BrandUUID.ZAQ);
    expect(getTargeting()).toBe(before);
  });

  test('stays as it was when the backend cannot be asked', async () => {
    jest.spyOn(console, 'warn').mockImplementation(() => undefined);
    hear({ isConnected: false, isInternetReachable: false });
    setMonobrandData({ id: '1', uuid: BrandUUID.ZAQ });
    await (await setUp()).current();
    expect(platformConfigStore.monobrand?.id).toBe('1');
  });
});
