/*
 * A box with the name of the current part of a page, which opens a bottom dialog to choose
 * another. The selection belongs to the parent: selectedValue comes in, onSelectedValueChange goes
 * out, and the box changes its text once the parent passes the new value back. The only state kept
 * here is whether the dialog is open.
 */
import { StyleSheet, View } from 'react-native';
import { useAnalyticsFilterEvents } from '@/platform/analytics/filterEvents';
import { BottomSelectionDialog } from '@/platform/components/dialogs/BottomSelectionDialog';
import type { SelectionItem } from '@/platform/components/dialogs/SelectionPicker';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useStateSwitcher } from '@/platform/utils/useStateSwitcher';

/** `label` is a message key and goes before `name`. */
export type SubnavigationOption = { id: string; label?: string; name?: string };

type Props = {
  options: readonly SubnavigationOption[];
  selectedValue?: string;
  onSelectedValueChange: (id: string) => void;
  /**
   * May be undefined, which the test relies on; that is why the code reads it with `?.`.
   */
  themed: Themed;
  testID?: string;
};

/**
 * Font and styles are read as the module loads, so the platform config must be in place before the
 * import.
 */
const font = platformConfigStore.platformFonts.subnavigation.selectText;
const look = platformConfigStore.platformStyles.subnavigation;

/** Names the part of a page that is shown, and offers the others. */
export function Subnavigation({ options, selectedValue, onSelectedValueChange, themed, testID }: Props) {
  const [isOpen, open, close] = useStateSwitcher();
  const { f } = useTranslations();
  const { sendAE_FilterButtonUsed } = useAnalyticsFilterEvents();

  // Resolves each option to one text for both the box and the dialog. A label is translated and
  // wins over name; an option with neither gets an empty name. The order stays that of `options`,
  // so selectedIndex fits both lists.
  const items = options.map(({ id, label, name = '' }) => ({ id, name: label ? f<string>(label) : name }));
  // Is -1 when no option has the selected id. The box then shows no text, as items[-1] is
  // undefined, and the dialog gets -1 as its initial index.
  const selectedIndex = items.findIndex(({ id }) => id === selectedValue);
  const { subnavigationUnderlay, subnavigationAccent } = themed?.colors ?? {};

  // Confirming without an item does nothing. Confirming the option already shown still calls the
  // parent and reports it, as there is no check for a change. Analytics gets the displayed name,
  // so a translated one where the option has a label.
  const choose = (item?: SelectionItem) => {
    if (!item) return;
    if (item.id) onSelectedValueChange(item.id);
    void sendAE_FilterButtonUsed({ filter_button: item.name });
  };

  return (
    <View style={{ backgroundColor: subnavigationUnderlay }}>
      <TouchableOpacity
        aria-expanded={isOpen}
        onPress={open}
        style={[styles.box, look.container, themed?.constants?.withoutBorder && styles.plain]}
        testID={testID && `${testID}-select`}
      >
        <View style={styles.name}>
          <Text type={font} numberOfLines={1} style={look.textStyle} testID={testID && `${testID}-select-text`}>
            {items[selectedIndex]?.name}
          </Text>
          <View style={[styles.marker, { backgroundColor: subnavigationAccent }]} />
        </View>
        <Icon.ColorSVG name="ArrowSort" style={{ stroke: look.iconColor, flexShrink: 0 }} />
      </TouchableOpacity>
      <BottomSelectionDialog
        visible={isOpen}
        selectionItems={items}
        initialIndex={selectedIndex}
        onConfirm={choose}
        onClose={close}
        testID={testID && `${testID}-tab-selector`}
      />
    </View>
  );
}

/**
 * `plain` stands last in the box's style list, so it removes the bottom border even if the
 * platform's container style sets one.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDark,
  },
  plain: { borderBottomWidth: 0 },
  name: { flexShrink: 1, alignItems: 'center' },
  marker: { width: 32, height: 2 },
});
