import { act, type ReactElement } from 'react';
import { AppState } from 'react-native';
import { renderOnPhone } from '@/testing/phoneScreen';
import { BackdropVideo } from './backdropVideo';
import { VideoView } from './videoView';

const mockPlayer = { play: jest.fn(), pause: jest.fn(), addListener: () => ({ remove: () => undefined }) };
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));

const ignore = () => undefined;
const film = (isPaused: boolean) => (
  <VideoView
    uri="film"
    isPaused={isPaused}
    onLoad={ignore}
    onProgress={ignore}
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
])('%s goes on as it was once the app is in front again', async (_, view, plays) => {
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  await renderOnPhone(view);
  mockPlayer.play.mockClear();
  const changeTo = (state: 'background' | 'active') =>
    act(async () => listen.mock.calls.forEach(([, listener]) => (listener as (now: typeof state) => void)(state)));
  await changeTo('background');
  expect(mockPlayer.play).not.toHaveBeenCalled();
  await changeTo('active');
  expect(mockPlayer.play).toHaveBeenCalledTimes(plays);
});
