/*
 * Checks the polling of BrightcoveMedia with a mocked image request and fake timers, counting
 * requests to prove when it stops.
 */
import '@/testing/brand';
import { act, render, screen } from '@testing-library/react';
import { getBrightcoveVideoImages } from '@/platform/media/videoImages';
import { createRecordingScreen } from '@/testing/recordingScreen';
import { BrightcoveMedia } from './BrightcoveMedia';

jest.mock('@/platform/media/videoImages', () => ({ getBrightcoveVideoImages: jest.fn() }));
// Each setting reads as its own name, so lookups give non-empty strings.
jest.mock('@/platform/device/settings', () => ({ getSetting: (name: string) => name }));

test('a new video is asked for again until it has a poster, and no longer than it is shown', async () => {
  const { wrapper } = await createRecordingScreen();
  jest.useFakeTimers();
  const ask = jest.mocked(getBrightcoveVideoImages).mockResolvedValue({ data: {} });
  const { unmount } = render(<BrightcoveMedia id="7" />, { wrapper });
  // Lets the first answer, which has no poster, reach the component.
  await act(async () => undefined);
  screen.getByTestId('media-loading-icon');

  ask.mockResolvedValue({ data: { poster: { src: 'https://video.example/7.jpg' } } });
  await act(async () => jest.advanceTimersByTime(10_000));
  screen.getByTestId('-video-preview-7-poster');
  // Three more pauses pass, yet the count stays at two because a poster has arrived.
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(ask).toHaveBeenCalledTimes(2);

  unmount();
  ask.mockResolvedValue({ data: {} });
  // The third request goes out on mounting, but its answer comes after unmounting and must not
  // schedule a fourth.
  render(<BrightcoveMedia id="8" />, { wrapper }).unmount();
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(ask).toHaveBeenCalledTimes(3);
});
