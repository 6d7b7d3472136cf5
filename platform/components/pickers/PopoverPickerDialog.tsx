/*
 * Offers a list of options in a popover anchored at `from`, with cancel and confirm above it. A
 * press on a row only changes the choice held by `useSelection`; the caller hears of it on
 * confirm.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Popover from 'react-native-popover-view';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations';
import { DialogButton } from '../dialogs/DialogButton';
import type { SelectionDialogProps } from './BottomSelectionDialog';
import { PickerRow } from './SelectionPicker';
import { useSelection } from './useSelection';

type Props = Omit<SelectionDialogProps, 'label'> & Pick<ComponentProps<typeof Popover>, 'from'>;

/**
 * Points at no option in a list of up to 9999 items, whose last index is 9998.
 */
const BEYOND_ANY_LIST = 9999;

export function PopoverPickerDialog({
  from,
  visible = false,
  selectionItems,
  initialIndex = BEYOND_ANY_LIST,
  onConfirm,
  onClose,
  onCancel,
  testID,
}: Props) {
  const { f } = useTranslations();
  const insets = useSafeAreaInsets();
  const { item, index, pick, keep } = useSelection(selectionItems ?? [], initialIndex, visible);
  // Stands after the hooks, which have to run in the same order on every render, hence the empty
  // list passed above.
  if (!selectionItems) return null;

  // Only the button reports a cancellation. Dismissing the popover by other means calls `onClose`
  // alone.
  const cancel = () => {
    onClose?.();
    onCancel?.();
  };
  // The caller receives the choice before the dialog is told to close.
  const confirm = () => {
    keep();
    onConfirm(item, index);
    onClose?.();
  };
  return (
    <Popover from={from} isVisible={visible} onRequestClose={onClose} displayAreaInsets={insets} popoverStyle={styles.panel}>
      <View style={styles.bar}>
        <DialogButton label={f('actions.cancel')} onPress={cancel} testID={testID && `${testID}-cancel-button`} />
        <DialogButton label={f('common.dialog.confirm')} onPress={confirm} testID={testID && `${testID}-confirm-button`} />
      </View>
      <ScrollView accessibilityRole="radiogroup">
        {selectionItems.map((option) => (
          <PickerRow key={option.id} name={option.name} isSelected={option.id === item?.id} onPress={() => pick(option)} />
        ))}
      </ScrollView>
    </Popover>
  );
}

/**
 * Of the panel's 226 the bar takes 50, which leaves 176 for the options; longer lists scroll.
 */
const styles = StyleSheet.create({
  panel: { width: 254, height: 226, borderRadius: 13, backgroundColor: colors.primary4 },
  bar: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.borderDark,
  },
});
