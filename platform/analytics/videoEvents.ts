/*
 * Builds and sends the events of one video playback. Each sender combines the current screen's
 * parameters, what the platform configuration makes of the video, and the figures of the playback.
 * The caller keeps those figures and passes them in; nothing is stored here.
 */
import { platformConfigStore } from '@/platform/config/store';
import type { AnalyticsParams, VideoAnalyticsSource } from '@/platform/config/types/analytics';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { useScreenBaseParams } from './screenParams';
import { sendAnalyticsEvent } from './sender';

const inSeconds = (seconds: number): string => String(Math.round(seconds));

/**
 * Position 30 of "120" gives "25". A duration of "0", or one that is no number, gives the empty
 * marker instead of a division by zero.
 */
function getPercentage(position: number, duration: string): string {
  const wholeSeconds = parseInt(duration, 10);
  return wholeSeconds ? String(Math.round((Math.round(position) / wholeSeconds) * 100)) : EmptyValue_AE;
}

/** The events of one playback; the duration is in seconds, as text. */
export function useAnalyticsVideoEvents(video: VideoAnalyticsSource, duration: string = EmptyValue_AE) {
  const { getEventParams } = useScreenBaseParams();

  function describe(): AnalyticsParams {
    const screen = getEventParams();
    // The platform's fields come last and replace those of the screen with the same name.
    return { ...screen, ...platformConfigStore.platformAnalytics.videoEvents(video, screen) };
  }

  return {
    sendAE_VideoPlay: (params?: AnalyticsParams) => sendAnalyticsEvent('video_play', { ...describe(), ...params }),

    // The order matters: `describe()` may replace `video_duration`, but not the percentage and the
    // seconds, which are set after it.
    sendAE_VideoDropoff: (lastPosition: number, watched: number) =>
      sendAnalyticsEvent('video_dropoff', {
        video_duration: duration,
        ...describe(),
        video_percent_watched: getPercentage(lastPosition, duration),
        video_sec_watched: inSeconds(watched),
      }),

    // Seconds are rounded here, at the end, so the caller can add up fractions without losing
    // them.
    sendAE_VideoTimeWatched: (watched: number) =>
      sendAnalyticsEvent('video_watched_time', { video_duration: duration, ...describe(), video_sec_watched: inSeconds(watched) }),

    sendAE_VideoComplete: (watched: number) =>
      sendAnalyticsEvent('video_complete', { video_duration: duration, ...describe(), video_sec_watched: inSeconds(watched) }),
  };
}
