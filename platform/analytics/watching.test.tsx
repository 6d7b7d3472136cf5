/*
 * Plays through videos, visits to the social feed and presses on posts, and compares the events
 * that come out with hand-counted figures. `openPlayer` mounts a screen that exposes the callbacks
 * of `useVideoAnalytics`, so a test acts as the player. `takeEvents` returns a row for each event,
 * with its name followed by the requested fields.
 */
import '@/testing/brand';
import { TabRouter } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { openApp, takeEvents } from '@/testing/navigator';
import { useSocialEvents } from './socialEvents';
import { useAE_SocialFeedTimeSpend } from './useAE_SocialFeedTimeSpend';
import { useVideoAnalytics } from './useVideoAnalytics';

/**
 * The name has to begin with `mock`, or Jest refuses it inside the hoisted factory. It returns a
 * promise because `recordView` attaches a `catch` to the result.
 */
const mockTrackView = jest.fn(() => Promise.resolve());
jest.mock('@/platform/tracker/TrackerContext', () => ({ useTracker: () => ({ trackView: mockTrackView }) }));

function openPlayer(params: object = {}) {
  let player!: ReturnType<typeof useVideoAnalytics>;
  function Player() {
    // Assigned anew on each render, so the helpers below call the latest callbacks, which know the
    // current duration.
    player = useVideoAnalytics();
    return null;
  }
  openApp({ 'Video player': Player }, { params: { video: { id: '9' }, ...params } });
  return {
    start: (duration: number) => {
      // Play is reported before the duration is known, so `video_play` has none.
      player.onPlay();
      act(() => player.onChangeDuration(duration));
    },
    watch: (from: number, to: number) => {
      // Both ends are included. The first call is measured from wherever the playback stood
      // before, which is how a test makes a jump.
      for (let second = from; second <= to; second += 1) player.onProgress(second);
    },
    end: () => player.onEnd(),
    close: () => player.onClose(),
  };
}

const figures = ['video_id', 'video_duration', 'video_percent_watched', 'video_sec_watched'];

test('a video watched to its end is complete, once', () => {
  const player = openPlayer();
  player.start(60);
  player.watch(1, 60);
  player.end();
  // The second end and the close must add nothing, since the playback is already finished.
  player.end();
  player.close();
  expect(takeEvents(...figures)).toEqual([
    ['video_play', '9', undefined, undefined, undefined],
    ['video_complete', '9', '60', undefined, '60'],
    ['video_watched_time', '9', '60', undefined, '60'],
  ]);
});

// The stretches 45–55, 90–100 and 10–30 add 10 + 10 + 20 = 40 seconds. The three jumps, to 45, to
// 90 and back to 10, add 0.5 each on Android: 41.5, rounded to 42. The last position, 30 of 120,
// gives 25 percent.
test.each([
  ['web', '40'],
  ['android', '42'],
] as const)('on %s jumps count for next to nothing', (system, watched) => {
  const replaced = jest.replaceProperty(Platform, 'OS', system);
  const player = openPlayer();
  player.start(120);
  player.watch(45, 55);
  player.watch(90, 100);
  player.watch(10, 30);
  player.close();
  // Restored before the expectation, so that a failure does not leave the changed platform to
  // later tests.
  replaced.restore();
  expect(takeEvents(...figures).slice(1)).toEqual([
    ['video_dropoff', '9', '120', '25', watched],
    ['video_watched_time', '9', '120', undefined, watched],
  ]);
});

test('a video left before it loads has no percentage', () => {
  openPlayer().close();
  expect(takeEvents(...figures)[0]).toEqual(['video_dropoff', '9', '0', '_empty_', '0']);
});

test.each([
  ['resource', 'resource'],
  ['lesson', 'course'],
  ['social', undefined],
])('the end of a video on a page of the kind "%s" is recorded as that of %p', (screenType, type) => {
  // The mock is shared by all rows, so calls of the previous one have to be cleared.
  mockTrackView.mockClear();
  const player = openPlayer({ screenType, trackingParams: { uuid: 'u', bundle: 'course', brands: '3', platform: 'mono' } });
  player.end();
  player.close();
  expect(mockTrackView.mock.calls).toEqual(type ? [[type, 'u', '3', 'mono']] : []);
  // Where the view is recorded, the end sends no event and the first one comes from the close, as
  // a drop-off. For "social" the end itself is reported.
  expect(takeEvents()[0]).toEqual([type ? 'video_dropoff' : 'video_complete']);
});

test('the time on the social feed is told while it passes, and begins anew after a pause', () => {
  jest.useFakeTimers();
  let changeState: (state: AppStateStatus) => void = () => {};
  // Keeps the app's listener, so that the test can send the app to the background and back.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeState = listener as typeof changeState;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  function Feed() {
    useAE_SocialFeedTimeSpend();
    return null;
  }
  // The tab router is needed because its state has the history in which the hook looks for the
  // social tab.
  const app = openApp({ Social: Feed, More: () => null }, { router: TabRouter });
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  pass(20);
  act(() => changeState('background'));
  pass(60);
  act(() => changeState('active'));
  pass(10);
  app.open('More');
  pass(60);
  // 15 comes from the repeated report and 20 from going to the background. The minute away counts
  // for nothing, and the new visit ends after 10 seconds, before its first repeated report.
  expect(takeEvents('social_time_spended', 'step_number')).toEqual([15, 20, 10].map((time) => ['social_tracking', time, undefined]));
});

test('posts are told by what they hold', () => {
  const { sendAE_SocialLike, sendAE_SocialDeleted } = renderHook(() => useSocialEvents()).result.current;
  // No app is opened here, so the log is emptied by hand.
  globalThis.analyticsLog = [];
  void sendAE_SocialLike({ id: '1', post: 'Hello', media: [{}], author: '5', like: true, postTitle: 'Mina' });
  void sendAE_SocialLike({ id: '1', media: [{}], author: '5' });
  // Neither the post nor the storage names an author, which leads to the marker.
  void sendAE_SocialDeleted({ id: '1', post: 'Hello', tags: ['care', 'new'] });
  expect(takeEvents('post_like', 'post_type', 'post_author', 'post_tags')).toEqual([
    ['social_like', -1, 'text+image', '5', undefined],
    ['social_like', 1, 'image', '5', undefined],
    ['social_deleted', undefined, 'text', '_empty_', 'care, new'],
  ]);
});
