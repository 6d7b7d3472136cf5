import type { ComponentProps } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { hasFullScreen } from '@/platform/device/fullScreen';
import { LeftButtons } from './LeftButtons';
import { ProgressBar } from './ProgressBar';
import { RightButtons } from './RightButtons';

type PlayerControlsProps = ComponentProps<typeof LeftButtons> &
  ComponentProps<typeof ProgressBar> &
  ComponentProps<typeof RightButtons> & { unlockOrientations?: boolean };

/** One row in full screen; the progress over the buttons otherwise */
export function PlayerControls(props: PlayerControlsProps) {
  const { fullscreen, unlockOrientations, rootTestID } = props;
  const progress = <ProgressBar {...props} />;
  return (
    <View {...leftToRight} testID={`${rootTestID}-player-controls`}>
      {!fullscreen && progress}
      <View style={styles.row}>
        <LeftButtons {...props} />
        {fullscreen && progress}
        {unlockOrientations && hasFullScreen() && <RightButtons {...props} />}
      </View>
    </View>
  );
}

/** Time runs to the right on players everywhere. */
const leftToRight: object = Platform.OS === 'web' ? { dir: 'ltr' } : { style: { direction: 'ltr' } };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24, minHeight: 40 },
});
