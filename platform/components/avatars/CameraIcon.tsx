/*
 * Draws a round camera button that passes presses to its caller, who also places it through style.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Icon } from '@/platform/components/elementary/Icon';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle> };

/**
 * The button has no text, so the label is what a screen reader announces. The hit slop widens the
 * touch area by 8 on each side.
 */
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

/**
 * The elevation follows the spread so that it replaces any value from tileShadow.
 */
const styles = StyleSheet.create({
  button: { ...commonStyles.tileShadow, elevation: 9, borderRadius: 17, backgroundColor: colors.primaryWhite },
});
