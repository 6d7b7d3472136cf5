import '@/testing/brand';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { getServingTokens } from '@/platform/auth/renewal';
import type { LessonConfig } from '@/platform/constants/lessonConfig';
import { SessionContextProvider } from '@/platform/storage/SessionContext';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { setOnline } from '@/testing/connectivity';
import { LrsWebView } from './LrsWebView';
import { usePageAddress } from './usePageAddress';
import { usePageMessages } from './usePageMessages';

const mockNavigation = {
  isFocused: jest.fn(() => true),
  canGoBack: jest.fn(() => true),
  goBack: jest.fn(),
  navigate: jest.fn(),
  getState: () => ({ routeNames: ['Lesson details'] }),
  getParent: () => undefined,
};
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));
jest.mock('@apollo/client/react', () => ({ ...jest.requireActual('@apollo/client/react'), useApolloClient: () => ({}) }));
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/auth/renewal', () => ({ getServingTokens: jest.fn() }));
jest.mock('@/platform/device/settings', () => ({
  getSetting: (name: string) =>
    ({
      API_URL: 'https://api.zaq.example/v1',
      WEB_URL: 'http://web.zaq.example',
      FR_URL: 'https://id.zaq.example',
      // Browsers notice only the site's.
      WEB_VIEW_EXIT_HOST: 'www.web.zaq.example',
    })[name],
}));

const url = 'https://content.zaq.example/modules/1';
const lessonConfig = { endpoint: 'https://store.zaq.example' } as LessonConfig;
const tokens = { access_token: 'a', refresh_token: 'r', token_type: 'Bearer', expires_in: 3600, expires_at: '2026-01-01T00:00:10.900Z' };

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getServingTokens).mockResolvedValue(tokens);
});

function openPage(page: Partial<Parameters<typeof usePageMessages>[1]> = {}) {
  const post = jest.fn();
  const { result } = renderHook(() => usePageMessages({ current: { post } }, { url, lessonConfig, authorized: true, ...page }));
  const { onMessage, onUnheard } = result.current;
  return { post, say: (type: string, origin: string) => onMessage(JSON.stringify({ type }), origin), onUnheard };
}

test('a launched module learns the token, when it ends, and the record store', async () => {
  const { post, say } = openPage();
  say('token/request', 'https://content.zaq.example');
  say('lrsConfig/request', 'https://api.zaq.example');
  await waitFor(() => expect(post).toHaveBeenCalledTimes(2));
  const access = { accessToken: 'a', expiresIn: '1767225610' };
  expect(post.mock.calls).toEqual([
    [{ type: 'bridge/token/provided', payload: access }, 'https://content.zaq.example'],
    [{ type: 'bridge/lrsConfig/provided', payload: { ...lessonConfig, ...access, tokenV2: true } }, 'https://api.zaq.example'],
  ]);
});

test.each([
  ['another site', {}, 'https://elsewhere.example'],
  ['a site that looks alike', {}, 'https://content.zaq.example.elsewhere.example'],
  ['another port', {}, 'https://content.zaq.example:8443'],
  ['the module in the clear', { url: 'http://content.zaq.example/modules/1' }, 'http://content.zaq.example'],
  ['a host of the build in the clear', {}, 'http://web.zaq.example'],
  ['another site beside a page without rights', { authorized: false }, 'https://api.zaq.example'],
  ['nobody', {}, ''],
])('%s gets no token', async (_, page, origin) => {
  const { post, say } = openPage(page);
  say('token/request', origin);
  say('lrsConfig/request', origin);
  await new Promise((resolve) => setTimeout(resolve));
  expect(getServingTokens).not.toHaveBeenCalled();
  expect(post).not.toHaveBeenCalled();
});

test('a page without rights gets its answers without a token', async () => {
  const { post, say } = openPage({ authorized: false, lessonConfig: undefined });
  say('token/request', 'https://content.zaq.example');
  say('lrsConfig/request', 'https://content.zaq.example');
  await waitFor(() => expect(post).toHaveBeenCalledTimes(2));
  const expiresIn = expect.stringMatching(/^\d+$/);
  expect(post.mock.calls.map(([message]) => message)).toEqual([
    { type: 'bridge/token/provided', payload: { expiresIn } },
    { type: 'bridge/lrsConfig/provided', payload: { expiresIn, tokenV2: true } },
  ]);
  expect(getServingTokens).not.toHaveBeenCalled();
});

test('only the launched module is told unasked, and as if it had asked', async () => {
  const { post, onUnheard } = openPage();
  onUnheard('https://api.zaq.example');
  onUnheard('https://content.zaq.example');
  await waitFor(() => expect(post).toHaveBeenCalledTimes(2));
  const told = post.mock.calls.map(([{ type }, origin]) => [type, origin]);
  expect(told).toEqual([
    ['bridge/lrsConfig/provided', 'https://content.zaq.example'],
    ['bridge/token/provided', 'https://content.zaq.example'],
  ]);
  const survey = openPage({ authorized: false, lessonConfig: undefined });
  survey.onUnheard('https://content.zaq.example');
  await new Promise((resolve) => setTimeout(resolve));
  expect(survey.post).not.toHaveBeenCalled();
});

test('content can close its page, and only when there is a screen to go back to', () => {
  const { post, say } = openPage();
  say('iFrame/request', 'https://content.zaq.example');
  say('close_page/bridge', 'https://content.zaq.example');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(2);
  mockNavigation.canGoBack.mockReturnValueOnce(false);
  say('iFrame/request', 'https://content.zaq.example');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(2);
  expect(post).toHaveBeenCalledTimes(1);
});

test('a page that arrives at its end closes the view', () => {
  const { result } = renderHook(() => usePageAddress(url, 'https://id.zaq.example/done'));
  const leave = (address: string) => {
    mockNavigation.goBack.mockClear();
    result.current(address, false);
    return mockNavigation.goBack.mock.calls.length;
  };
  const steps = [url, 'https://id.zaq.example/done?step=1', 'https://id.zaq.example/done', 'http://www.web.zaq.example/'];
  expect(steps.map(leave)).toEqual([0, 0, 1, 1]);
  // Android tells it once more, when the screen below is in front already.
  mockNavigation.isFocused.mockReturnValueOnce(false);
  expect(leave(steps.at(-1)!)).toBe(0);
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
  leave('https://id.zaq.example/#login');
  expect(mockNavigation.navigate).toHaveBeenCalledWith('Login');
});

test('a link to a page that the app has a screen for leads out of the lesson, but not where the site holds the lesson itself', () => {
  const follow = (address: string, from = url, redirectUrl?: string) => {
    jest.clearAllMocks();
    const { result } = renderHook(() => usePageAddress(from, redirectUrl));
    result.current(address, true);
    return [mockNavigation.goBack.mock.calls.length, mockNavigation.navigate.mock.lastCall?.slice(0, 2)];
  };
  const lesson = 'http://web.zaq.example/lessons/hands-7';
  const stays = [0, undefined];
  expect(follow(lesson)).toEqual([1, ['Lesson details', { lessonId: '7' }]]);
  expect(follow('http://web.zaq.example/guide.pdf')).toEqual(stays);
  // That is where lessons end, not a link to the home page.
  for (const end of ['', 'en/']) expect(follow(`http://www.web.zaq.example/${end}`)).toEqual([1, undefined]);
  expect(follow('http://www.web.zaq.example/lessons/hands-7/')).toEqual([1, ['Lesson details', { lessonId: '7' }]]);
  expect(follow('https://elsewhere.example/lessons/hands-7')).toEqual(stays);
  expect(follow(lesson, 'http://web.zaq.example/content/1')).toEqual(stays);
  expect(follow(lesson, url, 'https://id.zaq.example/done')).toEqual(stays);
});

test('a page that nobody sends ends in a failure, and can be tried again', () => {
  jest.useFakeTimers();
  jest.spyOn(HTMLIFrameElement.prototype, 'contentWindow', 'get').mockReturnValue({ location: { href: 'about:blank' } } as Window);
  render(<LrsWebView url={url} />, { wrapper: SessionContextProvider });
  const retry = () => screen.queryByTestId('web-view-failure-button');
  expect(retry()).toBeNull();
  act(() => jest.advanceTimersByTime(60_000));
  act(() => retry()!.click());
  expect(retry()).toBeNull();
  // Whoever looks elsewhere meanwhile comes back to a page that still loads.
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    act(() => jest.advanceTimersByTime(50_000));
    visibility.mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
  expect(retry()).toBeNull();
  act(() => jest.advanceTimersByTime(60_000));
  expect(retry()).toBeTruthy();
});

test('without internet, a lesson that has begun stays in sight, and begins anew only by a press', async () => {
  // A browser tells nothing of a page elsewhere.
  const page = {} as Window;
  jest.spyOn(HTMLIFrameElement.prototype, 'contentWindow', 'get').mockReturnValue(page);
  const { container } = render(<LrsWebView url={url} />, { wrapper: SessionContextProvider });
  const frame = container.querySelector('iframe')!;
  // JSON can't hold it.
  const message = new MessageEvent('message', { data: 1n, origin: 'https://content.zaq.example' });
  act(() => void window.dispatchEvent(Object.defineProperty(message, 'source', { value: page })));
  const button = () => screen.queryByTestId('web-view-refresh');
  const load = async () => {
    await act(async () => void fireEvent.load(frame));
    return [screen.queryByTestId('web-view-failure') !== null, button() !== null];
  };
  act(() => setOnline(false));
  // The first page may lack no more than a picture; the browser may have kept the second one.
  expect([await load(), await load()]).toEqual([
    [false, false],
    [false, true],
  ]);
  act(() => setOnline(true));
  expect([button() !== null, container.contains(frame)]).toEqual([true, true]);
  expect(await load()).toEqual([false, false]);
  act(() => setOnline(false));
  await load();
  act(() => button()!.click());
  expect([button(), container.contains(frame)]).toEqual([null, false]);
  act(() => setOnline(true));
});

test('on a shared device, a browser that cannot forget a page says so beside it', () => {
  render(<LrsWebView url={url} />, { wrapper: SessionContextProvider });
  expect(screen.queryByText(/keeps what you do/)).toBeNull();
  act(() => sessionStorage.setItem('isPublicDevice', true));
  expect(screen.getByText(/keeps what you do/)).toBeTruthy();
});
