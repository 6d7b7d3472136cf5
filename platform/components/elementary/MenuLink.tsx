import { Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { Icon } from './Icon';
import { ScaleRTLElement } from './RTLElements';
import { Text } from './Text';
import { TouchableOpacity } from './TouchableOpacity';

type Props = {
  label: string;
  url?: string;
  /** Called with the address of an external link, else with the label */
  onLinkPress: (target: string) => void;
  isSubMenu?: boolean;
  badge?: string;
  externalLink?: boolean;
  isSelected?: boolean;
  disabled?: boolean;
  rightLabel?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  testID?: string;
};

const font = platformConfigStore.platformFonts['menu-link'].labelFont;
const { rightLabelColor = 'secondary1' } = platformConfigStore.platformConstants['menu-link'];
const rowStyle = platformConfigStore.platformStyles.more.menuLink.container;

/** A row of a menu */
export function MenuLink({
  label,
  url,
  onLinkPress,
  isSubMenu = false,
  badge,
  externalLink,
  isSelected,
  disabled,
  rightLabel,
  style,
  labelStyle,
  testID,
}: Props) {
  return (
    <TouchableOpacity
      // What is chosen can't be pressed, which doesn't make it unavailable.
      onPress={isSelected ? undefined : () => onLinkPress((externalLink && url) || label)}
      disabled={disabled && !isSelected}
      {...{ [Platform.OS === 'web' ? 'aria-current' : 'aria-selected']: isSelected }}
      hitSlop={{ top: 4, bottom: 4 }}
      style={[styles.row, rowStyle, style]}
      testID={testID}
    >
      <Text
        type={font}
        color={disabled && !isSelected ? 'inactive1' : 'primaryBlack'}
        style={[styles.label, labelStyle]}
        testID={testID && `${testID}-link-label`}
      >
        {label}
      </Text>
      {badge && (
        <Text type="body-large" color="secondary2">
          {badge}
        </Text>
      )}
      <View style={styles.space} />
      {externalLink && <Icon.SVG name="ExternalLink" style={{ width: 16, height: 16, stroke: colors.primaryBlack }} />}
      {isSelected && <Icon.SVG name="Check" />}
      {rightLabel && (
        <Text type="body-bold" color={rightLabelColor}>
          {rightLabel}
        </Text>
      )}
      {isSubMenu && (
        <ScaleRTLElement>
          <Icon.SVG name="LinkPointer" style={{ width: 12, height: 12 }} />
        </ScaleRTLElement>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexShrink: 1 },
  space: { flexGrow: 1 },
});
