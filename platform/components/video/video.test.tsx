import '@/testing/brand';
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { ComponentProps, ReactNode } from 'react';
import type { OrientationName } from '@/platform/device/orientation';
import { persistentStore } from '@/platform/device/persistentStore';
import type { VideoViewProps } from '@/platform/device/videoView';
import { fastAccess } from '@/platform/offline/fastAccess';
import { filmListeners } from '@/platform/utils/appEvents';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { setOnline } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { getVideoSource } from '@/platform/media/videoSource';
import { useOpenVideo } from './useOpenVideo';
import { VideoPlayer } from './VideoPlayer';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const mockFiles = new Set<string>();
jest.mock('@/platform/device/files', () => ({
  ...jest.requireActual('@/platform/device/files'),
  fileExists: async (path: string) => mockFiles.has(path),
}));

let video: VideoViewProps;
jest.mock('@/platform/device/videoView', () => ({
  playsStreams: false,
  VideoView: (props: VideoViewProps) => {
    video = props;
    return null;
  },
}));

let mockHasScreenReader = false;
jest.mock('@/platform/device/screenReader', () => ({ hasScreenReader: () => mockHasScreenReader }));
jest.mock('@/platform/device/fullScreen', () => ({ ...jest.requireActual('@/platform/device/fullScreen'), hasFullScreen: () => true }));

let turnDevice: (name: OrientationName) => void;
const mockLocks: string[] = [];
jest.mock('@/platform/device/orientation', () => ({
  addOrientationListener: (listener: typeof turnDevice) => {
    turnDevice = listener;
    return () => undefined;
  },
  unlockOrientation: async () => undefined,
  lockToLandscape: async () => mockLocks.push('landscape'),
  lockToPortrait: async () => mockLocks.push('portrait'),
}));

test.each([
  ['online, with a downloaded copy', true, 'there', true, 'Video player'],
  ['offline, with a downloaded copy', false, 'there', true, 'Offline video player'],
  ['before the connection is known', null, 'there', true, 'Offline video player'],
  ['offline, with a copy that is gone', false, 'gone', true, 'Video player'],
  ['offline, without a copy', false, undefined, false, 'Video player'],
] as const)('%s', async (_, isInternetReachable, copy, canOpen, player) => {
  fastAccess['63'] = copy && 'file:///films/63.mp4';
  if (copy) await persistentStore.setItem('offlineFile|63', JSON.stringify({ localUrl: 'file:///films/63.mp4', ownerKeys: [] }));
  else await persistentStore.removeItem('offlineFile|63');
  mockFiles.clear();
  if (copy === 'there') mockFiles.add('/films/63.mp4');
  const navigate = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={{ navigate } as unknown as ComponentProps<typeof NavigationContext>['value']}>
      <InternetContextProvider>{children}</InternetContextProvider>
    </NavigationContext>
  );
  const film = { brightcoveId: '63' };
  setOnline(isInternetReachable);
  const { result } = renderHook(() => useOpenVideo({ content_brand: 'Zaq' }, 'Article', film, { screenType: 'article' }), { wrapper });

  expect(Boolean(result.current.canOpen)).toBe(canOpen);
  await result.current.openVideo();
  const analytics = { video_location: 'Article', video_brand: 'Zaq' };
  expect(navigate.mock.calls).toEqual([[player, { video: film, analytics, screenType: 'article' }]]);
});

test('the video service gives the largest file that is no waste on a phone', async () => {
  const file = (width: number) => ({ container: 'MP4', width, src: `http://films.test/${width}.mp4` });
  const answers = [
    { sources: [{ type: 'application/x-mpegURL', src: 'https://films.test/stream' }, file(640), file(1920), file(1280)] },
    { sources: [file(3840), file(1920)] },
    { sources: [] },
  ];
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(JSON.stringify(answers.shift())));
  const get = () => getVideoSource({ accountId: '1', policyKey: 'key' }, '63');
  expect([await get(), await get()]).toEqual(['https://films.test/1280.mp4', 'https://films.test/1920.mp4']);
  await expect(get()).rejects.toThrow('no source');
  expect(ask.mock.calls[0]).toEqual([
    expect.stringMatching(/accounts\/1\/videos\/63$/),
    expect.objectContaining({ headers: { accept: 'application/json;pk=key' } }),
  ]);
});

describe('the player', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    mockLocks.length = 0;
  });
  afterEach(() => jest.useRealTimers());

  const { navigation, TestScreen: wrapper } = testScreen();
  const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));
  const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
  const isShown = (name: string) => screen.queryByRole('button', { name }) !== null;

  test('plays on request, and reports what was seen', async () => {
    const reports: unknown[] = [];
    const note = (name: string) => (value?: unknown) => void reports.push([name, value]);
    const analytics = { onPlay: note('play'), onChangeDuration: note('duration'), onProgress: note('progress'), onEnd: note('end') };
    render(<VideoPlayer uri="file:///63.mp4" analytics={analytics} testID="player" />, { wrapper });
    expect([video.isPaused, isShown('Close'), isShown('Full screen')]).toEqual([true, false, false]);

    act(() => video.onLoad({ duration: 3725, currentTime: 0 }));
    act(() => video.onLoad({ duration: 3725, currentTime: 0 }));
    expect(screen.getByTestId('player-time-right').textContent).toBe('1:02:05');
    await press('Play');
    act(() => video.onProgress(61.9));
    expect([video.isPaused, screen.getByTestId('player-time-left').textContent]).toEqual([false, '01:01']);
    act(() => video.onEnd());
    expect([video.isPaused, reports]).toEqual([
      true,
      [
        ['play', true],
        ['duration', 3725],
        ['progress', 61.9],
        ['end', undefined],
      ],
    ]);
  });

  test('rests while another page lies above it', async () => {
    render(<VideoPlayer uri="file:///63.mp4" autoPlay testID="player" />, { wrapper });
    const seen = [() => undefined, () => navigation.navigate('Above'), () => navigation.goBack()].map((go) => {
      act(go);
      return video.isPaused;
    });
    expect(seen).toEqual([false, true, false]);
  });

  test('counts as use of the device only while it moves on: Android tells the time of one that stands still, too', () => {
    const onUse = jest.fn();
    const stopListening = filmListeners.add(onUse);
    render(<VideoPlayer uri="file:///63.mp4" autoPlay testID="player" />, { wrapper });
    for (const seconds of [0, 0.5, 1, 1, 1]) act(() => video.onProgress(seconds));
    expect(onUse).toHaveBeenCalledTimes(2);
    stopListening();
  });

  test('hides its controls when nobody has touched it for four seconds', async () => {
    render(<VideoPlayer uri="file:///63.mp4" testID="player" />, { wrapper });
    await wait(3000);
    await press('Play');
    await wait(3900);
    expect(isShown('Pause')).toBe(true);
    await wait(200);
    expect(isShown('Pause')).toBe(false);
    await press('Show controls');
    expect(isShown('Pause')).toBe(true);
    // Who steers by keys would lose the place.
    fireEvent.keyDown(document.body, { key: 'Tab' });
    act(() => screen.getByRole('button', { name: 'Pause' }).focus());
    await wait(9000);
    expect(isShown('Pause')).toBe(true);
    act(() => screen.getByRole('button', { name: 'Hide controls' }).focus());
    await wait(4000);
    expect(isShown('Pause')).toBe(false);
    await press('Show controls');
    mockHasScreenReader = true;
    await wait(9000);
    expect(isShown('Pause')).toBe(true);
    mockHasScreenReader = false;
  });

  test('its button says what the film does, whoever stopped it or let it go on', async () => {
    render(<VideoPlayer uri="file:///63.mp4" autoPlay testID="player" />, { wrapper });
    await wait(5000);
    act(() => video.onInterrupt());
    expect([video.isPaused, isShown('Play')]).toEqual([true, true]);
    act(() => video.onPlaying());
    expect([video.isPaused, isShown('Pause')]).toEqual([false, true]);
  });

  test('plays what has no end, and shows the length once it is known', async () => {
    render(<VideoPlayer uri="file:///63.mp4" autoPlay testID="player" />, { wrapper });
    act(() => video.onLoad({ duration: Infinity, currentTime: 0 }));
    const length = () => screen.getByTestId('player-time-right').textContent;
    expect([screen.queryByTestId('player-loading'), length()]).toEqual([null, '00:00']);
    act(() => video.onDurationChange(65));
    expect(length()).toBe('01:05');
  });

  test('fills the screen by its button or with the turned device, which is then left free', async () => {
    render(<VideoPlayer uri="file:///63.mp4" unlockOrientations testID="player" />, { wrapper });
    await act(async () => turnDevice('LANDSCAPE-LEFT'));
    expect([isShown('Exit full screen'), mockLocks]).toEqual([true, []]);
    await press('Exit full screen');
    await wait(500);
    await press('Full screen');
    await wait(800);
    await press('Full screen');
    expect(mockLocks).toEqual(['portrait']);
    await wait(1000);
    await press('Full screen');
    expect(mockLocks).toEqual(['portrait', 'landscape']);
  });
});
