/*
 * Adds up how much of a video was really played and reports its start and end. The player calls
 * `onProgress` with positions, which build up the figures in a ref, and `onEnd` or `onClose` turns
 * them into events through `finish`. An end that can be recorded as learning content goes to the
 * tracker instead of `finish`.
 */
import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import type { VideoAnalyticsSource } from '@/platform/config/types/analytics';
import { useTracker } from '@/platform/tracker/TrackerContext';
import type { TrackerType } from '@/platform/tracker/vocabulary';
import { useCurrentScreen } from './screenParams';
import { useAnalyticsVideoEvents } from './videoEvents';

/** The learning content that a video belongs to */
type Tracked = { uuid?: string | null; bundle: TrackerType; brands?: string | null; platform?: string | null };

type PlayerParams = VideoAnalyticsSource & { trackingParams?: Tracked | null; screenType?: string };

/** Positions further apart are a jump, not playback. */
const LONGEST_STEP = 2;
/** Watched seconds that a jump counts for */
const getJumpSeconds = () => (Platform.OS === 'android' ? 0.5 : 0);

const learningPages = ['article', 'lesson', 'event'];

/**
 * Follows one playback for the player screen that calls it, and reports its start and its end. The end of a video that belongs to
 * learning content is recorded there instead.
 */
export function useVideoAnalytics() {
  const { trackView } = useTracker();
  // The two named parameters are taken out, so `video` holds just the rest of the route's
  // parameters.
  const { trackingParams, screenType, ...video } = (useCurrentScreen().route?.params ?? {}) as PlayerParams;
  const [duration, setDuration] = useState(0);
  // A ref, because positions arrive often and need no render, and because callbacks from an
  // earlier render still see the current figures.
  const playback = useRef({ position: 0, watched: 0, isFinished: false });
  const { sendAE_VideoPlay, sendAE_VideoDropoff, sendAE_VideoTimeWatched, sendAE_VideoComplete } = useAnalyticsVideoEvents(
    video,
    String(duration),
  );

  function finish(isCompleted: boolean) {
    const { position, watched, isFinished } = playback.current;
    // Players may call `onClose` after `onEnd`; the flag lets just the first one that gets here
    // report.
    if (isFinished) return;
    playback.current.isFinished = true;
    void (isCompleted ? sendAE_VideoComplete(watched) : sendAE_VideoDropoff(position, watched));
    void sendAE_VideoTimeWatched(watched);
  }

  function getRecordType(): TrackerType | undefined {
    // A resource is recorded under its own kind whatever the bundle says, while learning pages use
    // the bundle. Other screens give undefined, which sends the end to the analytics.
    if (screenType === 'resource') return screenType;
    if (screenType && learningPages.includes(screenType)) return trackingParams?.bundle;
    if (!screenType) console.debug('This type of video is not supported for LRS tracking');
    return undefined;
  }

  function recordView(): boolean {
    const { uuid, brands, platform } = trackingParams ?? {};
    const type = uuid && getRecordType();
    if (!type) return false;
    trackView(type, uuid, brands, platform).catch((error: unknown) => console.warn('The view of a video is not recorded', error));
    // True means that recording was begun. A failure later on is just logged and does not bring
    // back the `video_complete` event.
    return true;
  }

  return {
    onPlay: (isForced = false) => {
      // Once a position is known, play means resuming and sends nothing unless it is forced.
      if (isForced || !playback.current.position) void sendAE_VideoPlay();
    },
    onProgress: (position: number) => {
      const step = position - playback.current.position;
      // From 54 to 55 adds 1. From 55 to 90, or back from 100 to 10, adds 0.5 on Android and 0
      // elsewhere.
      playback.current.watched += step >= 0 && step <= LONGEST_STEP ? step : getJumpSeconds();
      playback.current.position = position;
    },
    onChangeDuration: (seconds: number) => setDuration(seconds),
    onEnd: () => {
      // A recorded view leaves the playback unfinished, so a close that follows still sends the
      // drop-off and the watched time.
      if (!recordView()) finish(true);
    },
    onClose: () => finish(false),
  };
}
