import '@/testing/brand';
import { act, renderHook, waitFor } from '@testing-library/react';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { createTestClient } from '@/testing/client';
import { comeBack } from '@/testing/connectivity';
import { emptyUser } from '@/testing/user';
import { usePageMessages } from './usePageMessages';

jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useNavigation: () => ({}) }));
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/settings', () => ({ getSetting: () => 'http://backend.test' }));

const origin = 'https://content.zaq.example';
const tokens = { refresh_token: 'r', token_type: 'Bearer', expires_in: 3600 };

test.each([
  ['at once while it serves', 2, ['old']],
  ['once it can be renewed, where it has ended', -1, ['new']],
])('a module that asks while no token can be renewed gets one %s', async (_, minutesLeft, given) => {
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  let answer = () => new Response('', { status: 503 });
  global.fetch = async () => answer();
  const { wrapper } = await createTestClient({ CurrentUser: () => ({ currentUser: { __typename: 'UserBFF', ...emptyUser, id: 'mia' } }) });
  const expires_at = new Date(Date.now() + minutesLeft * 60_000).toISOString();
  sessionStorage.setItem('tokens', { ...tokens, access_token: 'old', expires_at, owner: 'mia', login: 'first' });
  sessionStorage.setItem('isUnstored', true);
  const posted: unknown[] = [];
  const view = {
    current: { post: ({ payload }: { payload?: unknown }) => void posted.push((payload as { accessToken: string }).accessToken) },
  };
  const { result } = renderHook(() => usePageMessages(view, { url: `${origin}/1`, authorized: true }), { wrapper });

  await act(async () => result.current.onMessage('{"type":"token/request"}', origin));
  await waitFor(() => expect(posted).toEqual(minutesLeft > 0 ? given : []));
  answer = () => new Response(JSON.stringify({ ...tokens, access_token: 'new' }));
  act(comeBack);
  await waitFor(() => expect(posted).toEqual(given));
  act(comeBack);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(posted).toEqual(given);
});
