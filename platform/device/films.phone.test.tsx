import { act, type ReactElement } from 'react';
import { AppState } from 'react-native';
import { renderOnPhone } from '@/testing/phoneScreen';
import { BackdropVideo } from './backdropVideo';
import { VideoView, type VideoViewProps } from './videoView';

type Tell = (event: object) => void;
const mockListeners = new Map<string, Tell>();
const mockPlayer = {
  status: 'readyToPlay',
  playing: false,
  duration: 0,
  currentTime: 0,
  play: jest.fn(),
  pause: jest.fn(),
  addListener: (name: string, tell: Tell) => {
    mockListeners.set(name, tell);
    return { remove: () => undefined };
  },
};
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));

const ignore = () => undefined;
const changeTo = (state: 'background' | 'active') =>
  act(async () =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => (listener as (now: typeof state) => void)(state)),
  );
const film = (isPaused: boolean, { onProgress = ignore, onPlaying = ignore, onInterrupt = ignore }: Partial<VideoViewProps> = {}) => (
  <VideoView
    uri="film"
    isPaused={isPaused}
    onLoad={ignore}
    onProgress={onProgress}
    onDurationChange={ignore}
    onPlaying={onPlaying}
    onInterrupt={onInterrupt}
    onEnd={ignore}
    onError={ignore}
  />
);
const backdrop = (isPaused: boolean) => <BackdropVideo uri="film" isPaused={isPaused} onReady={ignore} />;

test.each<[string, ReactElement, number]>([
  ['a film', film(false), 1],
  ['a film that the person paused', film(true), 0],
  ['a backdrop', backdrop(false), 1],
  ['a backdrop that the person paused', backdrop(true), 0],
])('%s rests while the app is away, even if it has yet to load, and goes on as it was', async (_, view, plays) => {
  await renderOnPhone(view);
  mockPlayer.play.mockClear();
  mockPlayer.pause.mockClear();
  await changeTo('background');
  expect([mockPlayer.play.mock.calls.length, mockPlayer.pause.mock.calls.length]).toEqual([0, plays]);
  await changeTo('active');
  expect(mockPlayer.play).toHaveBeenCalledTimes(plays);
});

test('a film that has yet to load has reached no place, whatever Android tells', async () => {
  const onProgress = jest.fn();
  await renderOnPhone(film(false, { onProgress }));
  mockListeners.get('timeUpdate')!({ currentTime: 0 });
  expect(onProgress).not.toHaveBeenCalled();
  mockPlayer.duration = 3600;
  mockListeners.get('timeUpdate')!({ currentTime: 480 });
  expect(onProgress.mock.calls).toEqual([[480]]);
});

/** Android's news reach the app late: what is true by then counts. */
function become(now: Partial<typeof mockPlayer>) {
  Object.assign(mockPlayer, now);
  mockListeners.get('status' in now ? 'statusChange' : 'playingChange')!(now);
}

test.each<[string, string, () => unknown, number]>([
  ['a call', 'readyToPlay', () => undefined, 1],
  ['a headset, while it waits for its connection', 'loading', () => become({ status: 'readyToPlay' }), 1],
  ['a bad line', 'loading', () => undefined, 0],
  ['its end', 'idle', () => undefined, 0],
  ['the app, which leaves the front', 'readyToPlay', () => changeTo('background'), 0],
  ['a moment', 'readyToPlay', () => become({ playing: true }), 0],
])('a film is interrupted only by what pauses it: %s', async (_, status, goOn, interruptions) => {
  jest.useFakeTimers();
  const onInterrupt = jest.fn();
  await renderOnPhone(film(false, { onInterrupt }));
  mockPlayer.status = status;
  become({ playing: false });
  await goOn();
  jest.advanceTimersByTime(5000);
  expect(onInterrupt).toHaveBeenCalledTimes(interruptions);
  await changeTo('active');
  jest.useRealTimers();
});

test('a film that was paused before the news of its start came stays paused', async () => {
  const onPlaying = jest.fn();
  await renderOnPhone(film(true, { onPlaying }));
  mockPlayer.playing = false;
  mockListeners.get('playingChange')!({ isPlaying: true });
  expect(onPlaying).not.toHaveBeenCalled();
  become({ playing: true });
  expect(onPlaying).toHaveBeenCalledTimes(1);
});
