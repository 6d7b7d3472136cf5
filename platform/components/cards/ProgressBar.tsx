import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { Box } from '@/platform/device/box';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = {
  /** Percent */
  progress?: number | null;
  /** Name for screen readers, where the bar says something else than how much of a lesson is completed */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Style of the track */
  backgroundStyle?: StyleProp<ViewStyle>;
  /** Style of the filled part */
  progressStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const look = platformConfigStore.platformStyles['progress-bar'];

export function ProgressBar({ progress, label, containerStyle, backgroundStyle, progressStyle, testID }: Props) {
  const { f } = useTranslations();
  const percent = Math.min(progress || 0, 100);
  return (
    <Box
      accessibilityRole="progressbar"
      accessibilityLabel={label ?? f('pages.learningPath.navigation.progress', { progress: Math.round(percent) })}
      aria-valuenow={percent}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.bar, containerStyle]}
      testID={testID}
    >
      <Box style={[styles.track, look.progressBackground, backgroundStyle]} />
      <Box style={[styles.fill, look.progress, progressStyle, { width: `${percent}%` }]} />
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 1, flexShrink: 1, height: 8, overflow: 'hidden' },
  track: { width: '100%', height: '100%', backgroundColor: colors.inactive4 },
  fill: { position: 'absolute', top: 0, bottom: 0, start: 0, backgroundColor: colors.utilitySuccess1 },
});
