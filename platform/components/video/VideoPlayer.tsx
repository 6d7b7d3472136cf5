import { useIsFocused } from '@react-navigation/native';
import { type KeyboardEvent, type PointerEvent, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HostInstance, Platform, StyleSheet, View } from 'react-native';
import type { useVideoAnalytics } from '@/platform/analytics/useVideoAnalytics';
import { Loading } from '@/platform/components/elementary/Loading';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { hasKeyFocus } from '@/platform/device/focus';
import { hasScreenReader } from '@/platform/device/screenReader';
import { VideoView, type VideoViewHandle } from '@/platform/device/videoView';
import { useTranslations } from '@/platform/translations/useTranslations';
import { filmListeners } from '@/platform/utils/appEvents';
import { useThrottledCall } from '@/platform/utils/useThrottledCall';
import { CloseButton } from './player/CloseButton';
import { PlayerControls } from './player/PlayerControls';
import { useFullScreen } from './player/useFullScreen';

type Props = {
  /** Address of a local file or a stream */
  uri: string;
  autoPlay?: boolean;
  /** Second to go on from, where the film broke off before */
  startAt?: number;
  /** Whether to play the sound without the picture */
  audioOnly?: boolean;
  onClosePress?: () => void;
  /** Called with the second that the film has reached */
  onError?: (reached: number) => void;
  /** Whether the player turns with the device and offers full screen */
  unlockOrientations?: boolean;
  analytics?: Pick<ReturnType<typeof useVideoAnalytics>, 'onPlay' | 'onProgress' | 'onChangeDuration' | 'onEnd'>;
  testID: string;
};

const HIDE_AFTER = 4000;

export function VideoPlayer({
  uri,
  autoPlay = false,
  startAt = 0,
  audioOnly,
  onClosePress,
  onError,
  unlockOrientations,
  analytics,
  testID,
}: Props) {
  const { f } = useTranslations();
  const video = useRef<VideoViewHandle>(null);
  const [play, setPlay] = useState(autoPlay);
  // A page that opens above it leaves the player where it is.
  const isInFront = useIsFocused();
  const [currentTime, setCurrentTime] = useState(startAt);
  /** None before the film is there, and 0 where it has no end, as live streams */
  const [duration, setDuration] = useState<number>();
  const { band, showControls, setShowControls, hideLater } = useControls();
  const { fullscreen, toggleFullscreen } = useFullScreen(unlockOrientations);

  const changeDuration = (seconds: number) => {
    const known = Number.isFinite(seconds) ? Math.max(seconds, 0) : 0;
    setDuration(known);
    analytics?.onChangeDuration(known);
  };

  const load = useThrottledCall(
    (loaded: { duration: number; currentTime: number }) => {
      if (startAt > 0) video.current?.seekTo(startAt);
      setCurrentTime(startAt || loaded.currentTime);
      analytics?.onPlay(startAt === 0);
      changeDuration(loaded.duration);
    },
    { untilQuiet: true },
  );

  const progress = (seconds: number) => {
    // Android tells the time of a film that stands still, too.
    if (seconds > currentTime) filmListeners.notify();
    setCurrentTime(seconds);
    analytics?.onProgress(seconds);
  };

  const end = () => {
    setPlay(false);
    analytics?.onEnd();
  };

  const pause = () => {
    setPlay(false);
    setShowControls(true);
  };

  const start = () => {
    setPlay(true);
    hideLater();
  };

  const seek = (seconds: number) => {
    video.current?.seekTo(seconds);
    setCurrentTime(seconds);
    hideLater();
  };

  return (
    <View
      {...(Platform.OS === 'web' &&
        atDesk(() => {
          setShowControls(true);
          hideLater();
        }))}
      style={styles.player}
      testID={testID}
    >
      <TouchableOpacity
        activeOpacity={1}
        // Those of a sound without a picture always stay.
        {...(!audioOnly && {
          accessibilityLabel: f(showControls ? 'actions.hideControls' : 'actions.showControls'),
          onPress: () => {
            setShowControls(!showControls);
            hideLater();
          },
        })}
        style={StyleSheet.absoluteFill}
      >
        <VideoView
          ref={video}
          uri={uri}
          isPaused={!play || !isInFront}
          onLoad={load}
          onProgress={progress}
          onDurationChange={(seconds) => duration !== undefined && changeDuration(seconds)}
          onPlaying={() => {
            if (play) return;
            // A headset's key, or the end of a call
            setPlay(true);
            analytics?.onPlay();
          }}
          onInterrupt={pause}
          onEnd={end}
          onError={() => onError?.(currentTime)}
          style={[styles.video, audioOnly && styles.unseen]}
        />
      </TouchableOpacity>
      {play && duration === undefined && <Loading color="light-content" style={styles.loading} testID={`${testID}-loading`} />}
      {onClosePress && <CloseButton onPress={onClosePress} testID={testID} />}
      {(showControls || audioOnly) && (
        <View ref={band} style={styles.band}>
          <PlayerControls
            playing={play}
            onPlay={start}
            onPause={pause}
            onRefresh={() => {
              seek(0);
              setPlay(true);
            }}
            fullscreen={fullscreen}
            toggleFullscreen={toggleFullscreen}
            currentTime={currentTime}
            duration={duration ?? 0}
            onSlideCapture={({ seekTime }) => seek(seekTime)}
            unlockOrientations={unlockOrientations}
            rootTestID={testID}
          />
        </View>
      )}
    </View>
  );
}

/** The controls stand over the picture until nobody has touched them for a while. */
function useControls() {
  const band = useRef<HostInstance>(null);
  const [showControls, setShowControls] = useState(true);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const hideLater = () => {
    clearInterval(timer.current);
    timer.current = setInterval(() => {
      // Keys would lose their place, and who hears the app would have to search for them.
      if (!hasKeyFocus(band.current) && !hasScreenReader()) setShowControls(false);
    }, HIDE_AFTER);
  };
  const begin = useEffectEvent(hideLater);
  useEffect(() => {
    begin();
    return () => clearInterval(timer.current);
  }, []);
  return { band, showControls, setShowControls, hideLater };
}

/** A mouse that moves brings the controls back, and so does Tab on its way to them. */
const atDesk = (show: () => void): object => ({
  onPointerMove: ({ pointerType }: PointerEvent) => pointerType === 'mouse' && show(),
  onKeyDownCapture: ({ key }: KeyboardEvent) => key === 'Tab' && show(),
});

const styles = StyleSheet.create({
  player: { flex: 1, backgroundColor: colors.blackAbsolute },
  video: { width: '100%', height: '100%' },
  unseen: { opacity: 0 },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  band: { position: 'absolute', bottom: 0, left: 10, right: 10, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: '#000000c4' },
});
