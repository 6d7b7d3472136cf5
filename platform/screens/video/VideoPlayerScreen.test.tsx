/*
 * Checks that a streamed film resumes at the last second it reached, both after a press on Refresh
 * and after the connection returns. The native view is replaced by a stub that keeps its latest
 * props, so the test can play, progress and break the film by hand; `fetch` fails or answers
 * depending on `isDown`.
 */
import '@/testing/brand';
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { VideoViewProps } from '@/platform/device/videoView';
import { comeBack } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { VideoPlayerScreen } from './VideoPlayerScreen';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const mockSeek = jest.fn();
let film: VideoViewProps;
jest.mock('@/platform/device/videoView', () => ({
  playsStreams: false,
  VideoView: (props: VideoViewProps) => {
    film = props;
    require('react').useImperativeHandle(props.ref, () => ({ seekTo: mockSeek }));
    return 'The film';
  },
}));

test('a film that loses its connection goes on where it was, by a press or by itself', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  let isDown = false;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (isDown) throw new TypeError('Failed to fetch');
    return new Response(JSON.stringify({ sources: [{ container: 'MP4', width: 640, src: 'http://films.test/63.mp4' }] }));
  });
  const { navigation, TestScreen } = testScreen();
  // The screen reads its parameters without a check, so it is held back until the navigation has
  // brought them.
  const Page = () => useRoute().params && <VideoPlayerScreen />;
  render(<Page />, { wrapper: TestScreen });
  act(() => navigation.navigate('Shown', { video: { brightcoveId: '63' } }));
  const play = async (second: number) => {
    await screen.findByText('The film');
    act(() => film.onLoad({ duration: 3600, currentTime: 0 }));
    act(() => film.onProgress(second));
  };

  await play(480);
  isDown = true;
  act(() => film.onError());
  // This press comes while the line is down, so it fails and Refresh appears again. What brings
  // the film back is `comeBack`, not the press.
  fireEvent.click(await screen.findByText('Refresh'));
  await screen.findByText('Refresh');
  isDown = false;
  act(comeBack);
  await play(481);
  // Starting from 0 needs no seek. The one call is for 480, the second reported before the break;
  // 481 was reported only after the film came back.
  expect(mockSeek.mock.calls).toEqual([[480]]);
  expect(film.isPaused).toBe(false);

  act(() => film.onError());
  fireEvent.click(await screen.findByText('Refresh'));
  await play(482);
  expect(mockSeek.mock.calls).toEqual([[480], [481]]);
});
