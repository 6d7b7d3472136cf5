/*
 * Draws a tab with a label, an optional count and a line below it while selected. Selection and
 * disabling come from the caller, and the button keeps no state of its own. Disabling wins over
 * selection in the colours, yet a disabled selected tab keeps its line, in the inactive colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

type CategoryButtonProps = {
  label: string;
  /** Number shown after the label, also when it is 0 */
  count?: number;
  isSelected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** Width of the line below a selected button */
  checkedBorderWidth?: number;
  showShadow?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Font and look are read once at load, so they are the same for all buttons.
 */
const font = platformConfigStore.platformFonts.filter['filter-button'].text;
const look = platformConfigStore.platformStyles.filter['category-button'];

/** Picks a category or a tab */
export function CategoryButton({
  label,
  count,
  isSelected = false,
  disabled,
  onPress,
  checkedBorderWidth = 32,
  showShadow = true,
  style,
  testID,
}: CategoryButtonProps) {
  // Applies only while the button is enabled; the label below switches to `inactive1` otherwise.
  const color = isSelected ? look.selectedColor : 'primary3';
  // In the style list later entries win: the platform's container overrides the base and the
  // shadow, and the caller's `style` overrides them all. The count is compared with undefined
  // because a plain truth check would drop a 0.
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, showShadow && commonStyles.tileShadowSmall, look.container, style]}
      testID={testID}
    >
      <Text type={font} color={disabled ? 'inactive1' : color}>
        {label}
      </Text>
      {count !== undefined && (
        <View style={[styles.count, look.quantityContainer]} testID={testID && `${testID}-count`}>
          <Text type="label-disclaimer" color={disabled ? 'inactive1' : 'primaryBlack'}>
            {count}
          </Text>
        </View>
      )}
      {isSelected && (
        <View style={styles.underline}>
          <View style={[styles.line, { width: checkedBorderWidth }, look.checkedBorder, disabled && styles.inactive]} />
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * The underline is positioned absolutely, so selecting a tab doesn't move its label. It spans the
 * whole button and centres the line, which is 32 wide by default.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: colors.whiteAbsolute,
  },
  count: { minWidth: 24, alignItems: 'center', paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12 },
  underline: { position: 'absolute', bottom: 0, start: 0, end: 0, alignItems: 'center' },
  line: { height: 2, backgroundColor: colors.accent1 },
  inactive: { backgroundColor: colors.inactive1 },
});
