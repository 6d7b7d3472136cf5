/*
 * Shows the chosen options of a dropdown as one line of text and opens a panel to change them. The
 * value belongs to the caller and is a text of ids joined by "|"; on render it is split, and the
 * names are looked up among the options from `DropdownContext`. An open panel keeps its own
 * choice, which starts from those ids. Confirming joins that choice into a new text for
 * `onChange`, while cancelling leaves the value alone. The panel is mounted only while it is open,
 * so the next opening starts from the current value again.
 */
import { type Ref, use, useImperativeHandle, useState } from 'react';
import { type GestureResponderEvent, Keyboard, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { DropdownContext, type DropdownOption } from './DropdownContext';
import { DropdownSelection } from './DropdownSelection';
import { extractDropdownIds, prepareData } from './dropdownValue';
import type { SelectionType } from './useDropdownSelection';

/** `focus` opens the panel. */
export type DropdownHandle = { focus: () => void };

export type DropdownFieldProps = {
  ref?: Ref<DropdownHandle>;
  /** Title of the panel */
  field: string;
  /** Ids of the chosen options, joined in one text */
  value?: string | null;
  placeholder?: string;
  label?: string;
  /** Error messages, parted by "|" */
  errors?: string;
  selectionType: SelectionType;
  onChange: (value: string) => void;
  /** Called when the panel is cancelled */
  onBlur?: (event?: GestureResponderEvent) => void;
  disabled?: boolean;
  /**
   * Shows a loading mark at the end of the panel's list; the field itself can still be pressed.
   */
  isLoading?: boolean;
  /** Text shown while the names of the chosen options are unknown */
  initialValue?: string;
  /** Label of a row that ticks every option; without it there is no such row */
  all?: string;
  style?: StyleProp<ViewStyle>;
  styleInput?: StyleProp<ViewStyle>;
  styleInputContainer?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Read once when the module loads, so the platform config has to be in place before this module is
 * imported.
 */
const look = platformConfigStore.platformStyles.elementary.input;
const captionColor = platformConfigStore.platformConstants.elementary.input.placeholderColor ?? 'primary3';

/** Each id once, as it was known first */
function getNames(ids: readonly string[], options: readonly DropdownOption[]): string {
  // The names follow the order of the options, not of the ids: "40|12" reads "Olun, Tavi" when 12
  // is known before 40. An id without an option adds nothing, so the result can be empty.
  const chosen = options.filter(({ id }) => ids.includes(id));
  return chosen
    .filter(({ id }, index) => chosen.findIndex((option) => option.id === id) === index)
    .map(({ name }) => name)
    .join(', ');
}

export function DropdownField({
  ref,
  field,
  value,
  placeholder,
  label,
  errors,
  selectionType,
  onChange,
  onBlur,
  disabled = false,
  isLoading = false,
  initialValue,
  all,
  style,
  styleInput,
  styleInputContainer,
  testID = '',
}: DropdownFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { items, preloadedItems = [] } = use(DropdownContext);

  const ids = extractDropdownIds(value);
  // Preloaded options go first, so their name wins for an id that is in both lists. An empty
  // result also has to fall back to `initialValue`, hence `||`, which `??` would not do.
  const names = getNames(ids, [...preloadedItems, ...items]) || initialValue;
  // Without a value the placeholder fills the line itself, so a caption would say it twice. A
  // `label` without a placeholder gives no caption, but is still part of the accessibility label.
  const caption = value && placeholder ? label || placeholder : undefined;
  // Blank parts are dropped: "Too short||No digit" gives two lines.
  const errorLines = errors?.split('|').filter((line) => line.trim()) ?? [];

  const open = () => {
    // `focus` on the handle comes here without passing the disabled touchable, so the check is
    // needed here too.
    if (disabled) return;
    // In browsers the panel takes the focus from a field by itself, and gives it back.
    if (Platform.OS !== 'web') Keyboard.dismiss();
    setIsOpen(true);
  };
  // With no dependency list the handle is renewed when the field renders again, so `focus` goes by
  // the current `disabled`.
  useImperativeHandle(ref, () => ({ focus: open }));

  return (
    <View style={[disabled && styles.disabled, style]}>
      <TouchableOpacity
        disabled={disabled}
        onPress={open}
        accessibilityLabel={[label || placeholder, names, ...errorLines].filter(Boolean).join(', ')}
        testID={testID}
      >
        {caption && (
          <Text type="body-small" color={captionColor} numberOfLines={1} testID={`${testID}-placeholder`}>
            {caption}
          </Text>
        )}
        <View style={[styles.box, look.borderColor, errors ? styles.wrong : undefined, styleInputContainer]}>
          <View style={[styles.value, styleInput]}>
            <Text
              type="body"
              numberOfLines={1}
              ellipsizeMode={isRightToLeft() ? 'head' : 'tail'}
              style={[styles.text, value ? styles.chosen : look.placeholderColor]}
              testID={`${testID}-value`}
            >
              {names || placeholder}
            </Text>
          </View>
          <Icon.ColorSVG name="ArrowDown" style={{ stroke: colors.primaryBlack }} />
        </View>
      </TouchableOpacity>
      {errorLines.map((line) => (
        <Text key={line} type="body-small" color="utilityError1" accessibilityLiveRegion="polite" testID={`${testID}-error`}>
          {line}
        </Text>
      ))}
      {isOpen && (
        <DropdownSelection
          visible
          title={field}
          preSelected={ids}
          selectType={selectionType}
          isLoading={isLoading}
          all={all}
          onCancel={(event) => {
            setIsOpen(false);
            onBlur?.(event);
          }}
          onSubmit={(selected) => {
            setIsOpen(false);
            // Listed options come in list order, followed by chosen ones whose page is not loaded.
            // Ticking 13 and then 12 gives "12|13" if 12 is listed first; nothing ticked gives an
            // empty text.
            onChange(prepareData(selected));
          }}
          testID={`${testID}-options`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  box: { minHeight: 32, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 2, borderBottomColor: colors.primary3 },
  wrong: { borderBottomColor: colors.utilityError1 },
  value: { flex: 1 },
  text: { color: colors.primary3 },
  chosen: { color: colors.primaryBlack },
});
