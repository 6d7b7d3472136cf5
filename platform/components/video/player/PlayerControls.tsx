import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LeftButtons } from './LeftButtons';
import { ProgressBar } from './ProgressBar';
import { RightButtons } from './RightButtons';

export type PlayerControlsProps = ComponentProps<typeof LeftButtons> &
  ComponentProps<typeof ProgressBar> &
  ComponentProps<typeof RightButtons> & { unlockOrientations?: boolean };

/** One row in full screen; the progress over the buttons otherwise */
export function PlayerControls(props: PlayerControlsProps) {
  const { fullscreen, unlockOrientations, rootTestID } = props;
  const progress = <ProgressBar {...props} />;
  return (
    <View style={styles.controls} testID={`${rootTestID}-player-controls`}>
      {!fullscreen && progress}
      <View style={styles.row}>
        <LeftButtons {...props} />
        {fullscreen && progress}
        {unlockOrientations && <RightButtons {...props} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24, minHeight: 40 },
});
