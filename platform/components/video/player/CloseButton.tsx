import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { PlayerButton } from './PlayerButton';

export function CloseButton({ onPress, testID }: { onPress: () => void; testID?: string }) {
  const { f } = useTranslations();
  return (
    <View style={styles.top}>
      <PlayerButton label={f('action.close')} onPress={onPress} style={styles.ground} testID={`${testID}-close`}>
        <Icon.ColorSVG name="Close" style={{ width: 20, height: 20, stroke: colors.whiteAbsolute }} />
      </PlayerButton>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'flex-start', padding: 8 },
  // Films may be as pale as the cross.
  ground: { padding: 8, borderRadius: 18, backgroundColor: '#000000c4' },
});
