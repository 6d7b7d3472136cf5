import Slider from '@react-native-community/slider';
import type { KeyboardEvent } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { fill2Digit } from '@/platform/utils/text';

type Props = {
  currentTime: number;
  duration: number;
  fullscreen: boolean;
  onSlideCapture: (slide: { seekTime: number }) => void;
  rootTestID: string;
};

function toClock(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const clock = `${fill2Digit(Math.floor(seconds / 60) % 60)}:${fill2Digit(Math.floor(seconds) % 60)}`;
  return hours > 0 ? `${hours}:${clock}` : clock;
}

const KEY_STEP = 5;

export function ProgressBar({ currentTime, duration, fullscreen, onSlideCapture, rootTestID }: Props) {
  const { f } = useTranslations();
  const position = toClock(currentTime);
  const seek = (seconds: number) => {
    // Without a length, each place would be the start.
    if (duration > 0) onSlideCapture({ seekTime: Math.min(Math.max(seconds, 0), duration) });
  };
  return (
    <View style={styles.bar} testID={`${rootTestID}-progress-bar`}>
      <Text type="body-small" numberOfLines={1} style={styles.time} testID={`${rootTestID}-time-left`}>
        {fullscreen ? `${position} / ${toClock(duration)}` : position}
      </Text>
      <Slider
        style={styles.slider}
        minimumValue={0}
        maximumValue={duration}
        // Without a limit of its own, the slider complains until the video has a length.
        upperLimit={Math.max(duration, 1)}
        step={1}
        value={currentTime}
        onSlidingStart={seek}
        onSlidingComplete={seek}
        minimumTrackTintColor="#B5338A"
        maximumTrackTintColor={colors.whiteAbsolute}
        thumbTintColor={colors.whiteAbsolute}
        accessibilityLabel={`${f('facets.duration.label')} ${toClock(duration)}`}
        accessibilityValue={{ text: position }}
        testID={`${rootTestID}-slider-bar`}
        {...(Platform.OS === 'web' && byKeyboard(currentTime, duration, seek))}
      />
      {!fullscreen && (
        <Text type="body-small" style={styles.time} testID={`${rootTestID}-time-right`}>
          {toClock(duration)}
        </Text>
      )}
    </View>
  );
}

const steps: Partial<Record<string, number>> = { ArrowLeft: -KEY_STEP, ArrowDown: -KEY_STEP, ArrowRight: KEY_STEP, ArrowUp: KEY_STEP };

/** The slider's browser version knows neither keys nor how to tell its value. */
const byKeyboard = (position: number, duration: number, seek: (seconds: number) => void): object => ({
  focusable: true,
  'aria-valuemin': 0,
  'aria-valuemax': Math.floor(duration),
  'aria-valuenow': Math.floor(position),
  onKeyDown: (event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    seek(position + step);
  },
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, flexGrow: 1, flexShrink: 1 },
  slider: { flexGrow: 1, flexShrink: 1, height: 40 },
  time: { flexShrink: 0, fontSize: 14, color: colors.whiteAbsolute, fontVariant: ['lining-nums', 'tabular-nums'] },
});
