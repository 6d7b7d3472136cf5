import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations';
import { commonStyles } from '../elementary/commonStyles';
import { Icon } from '../elementary/Icon';
import { TouchableOpacity } from '../elementary/TouchableOpacity';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle> };

export function CameraIcon({ onPress, style }: Props) {
  const { f } = useTranslations();
  return (
    <TouchableOpacity
      accessibilityLabel={f('pages.profile.avatar.button.changedPhoto')}
      hitSlop={8}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Icon.SVG name="Camera" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { ...commonStyles.tileShadow, elevation: 9, borderRadius: 17, backgroundColor: colors.primaryWhite },
});
