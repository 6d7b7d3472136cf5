import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { useTranslations } from '@/platform/translations/useTranslations';
import { PlayerButton } from './PlayerButton';

type Props = { playing: boolean; onPlay: () => void; onPause: () => void; onRefresh: () => void; rootTestID: string };

export function LeftButtons({ playing, onPlay, onPause, onRefresh, rootTestID }: Props) {
  const { f } = useTranslations();
  return (
    <View style={styles.buttons} testID={`${rootTestID}-left-buttons`}>
      <PlayerButton
        label={f(playing ? 'actions.pause' : 'actions.play')}
        onPress={playing ? onPause : onPlay}
        testID={`${rootTestID}-icon`}
      >
        <Icon.SVG name={playing ? 'Pause' : 'Play2'} />
      </PlayerButton>
      <PlayerButton label={f('actions.restart')} onPress={onRefresh} testID={`${rootTestID}-icon-2`}>
        <View style={styles.mirrored}>
          <Icon.SVG name="Refresh" />
        </View>
      </PlayerButton>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 32 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
