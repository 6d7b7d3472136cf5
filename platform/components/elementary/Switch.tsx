import { Platform, StyleSheet, Switch as NativeSwitch } from 'react-native';
import { colors } from '@/platform/config/assets';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';

type Props = {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  label: string;
  testID?: string;
};

/** Its label stands beside it; here it is for screen readers. */
export const Switch = ({ value, disabled, label, ...props }: Props) => (
  <NativeSwitch
    {...props}
    value={value}
    disabled={disabled}
    accessibilityLabel={label}
    trackColor={{ false: colors.inactive1, true: disabled ? colors.inactive1 : colors.accent1 }}
    thumbColor={colors.whiteAbsolute}
    {...(Platform.OS === 'web' && webThumb)}
    style={IS_ANDROID && isRightToLeft() && styles.mirrored}
  />
);

// The browser version has a colour of its own for a switch that is on.
const webThumb = { activeThumbColor: colors.whiteAbsolute } as object;

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
