import { act, type ReactElement } from 'react';
import { AppState } from 'react-native';
import { renderOnPhone } from '@/testing/phoneScreen';
import { BackdropVideo } from './backdropVideo';
import { VideoView } from './videoView';

type Tell = (event: object) => void;
const mockListeners = new Map<string, Tell>();
const mockPlayer = {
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
const film = (isPaused: boolean, onProgress: (seconds: number) => void = ignore) => (
  <VideoView
    uri="film"
    isPaused={isPaused}
    onLoad={ignore}
    onProgress={onProgress}
    onPlaying={ignore}
    onEnd={ignore}
    onError={ignore}
    onRefuse={ignore}
  />
);
const backdrop = (isPaused: boolean) => <BackdropVideo uri="film" isPaused={isPaused} onReady={ignore} />;

test.each<[string, ReactElement, number]>([
  ['a film', film(false), 1],
  ['a film that the person paused', film(true), 0],
  ['a backdrop', backdrop(false), 1],
  ['a backdrop that the person paused', backdrop(true), 0],
])('%s rests while the app is away, even if it has yet to load, and goes on as it was', async (_, view, plays) => {
  const changeTo = (state: 'background' | 'active') =>
    act(async () =>
      jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => (listener as (now: typeof state) => void)(state)),
    );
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
  await renderOnPhone(film(false, onProgress));
  mockListeners.get('timeUpdate')!({ currentTime: 0 });
  expect(onProgress).not.toHaveBeenCalled();
  mockPlayer.duration = 3600;
  mockListeners.get('timeUpdate')!({ currentTime: 480 });
  expect(onProgress.mock.calls).toEqual([[480]]);
});
