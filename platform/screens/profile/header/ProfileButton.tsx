/*
 * Draws a button of the profile header, an icon followed by a text. Font, case and icon look come
 * from the platform config, while the caller supplies the translated label and the action.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorSVGName } from '@/platform/config/types/drawings';

/**
 * `icon` is any string and is cast below, so the compiler doesn't notice a name without a drawing.
 */
type Props = { icon: string; label: string; onPress: () => void; disabled?: boolean; testID: string };

const { isProfileButtonUppercase } = platformConfigStore.platformConstants['user-profile'];
const { button: font } = platformConfigStore.platformFonts['user-profile'];
const { icon: iconLook } = platformConfigStore.platformStyles['user-profile'].button;

export function ProfileButton({ icon, label: name, onPress, disabled = false, testID }: Props) {
  // The result also goes into the test id, which therefore changes with language and config:
  // 'Edit' gives '-Edit-button' or '-EDIT-button'.
  const label = isProfileButtonUppercase ? name.toUpperCase() : name;
  // `stroke` follows the spread look and so overrides a stroke from the config. `disabled` changes
  // only the colour of the text here, not that of the icon.
  return (
    <TouchableOpacity
      onPress={onPress}
      disabled={disabled}
      hitSlop={{ top: 10, bottom: 10, left: 8, right: 8 }}
      style={styles.button}
      testID={`${testID}-${label}-button`}
    >
      <Icon.ColorSVG
        name={icon as ColorSVGName}
        style={{ ...(iconLook as DrawingProps), stroke: colors.primaryBlack }}
        testID={`${testID}-${icon}`}
      />
      <Text type={font} color={disabled ? 'inactive1' : 'primaryBlack'}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
