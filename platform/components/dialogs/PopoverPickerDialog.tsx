/*
 * Shows a short list of names in a card with a cancel and a confirm button. A press on a row only
 * changes the pick held by useSelection; the caller learns of it through confirm, as an item and
 * its index. With an element in from, Popup opens the card beside it, otherwise DimmedModal shows
 * the same content in the middle.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { SelectionDialogProps } from './BottomSelectionDialog';
import { DialogButton } from './DialogButton';
import { DimmedModal } from './DimmedModal';
import { OptionKeys } from './OptionKeys';
import { Popup } from './Popup';
import { PickerRow } from './SelectionPicker';
import { useSelection } from './useSelection';

/**
 * As a default index this points at no item, as long as a list has no more than 9999 of them.
 */
const BEYOND_ANY_LIST = 9999;

type Props = SelectionDialogProps & {
  /** Element that the card opens beside; without one it stands in the middle of the screen */
  from?: ReactNode;
};

/** A small card with few names to choose from, for large screens */
export function PopoverPickerDialog({
  from,
  visible = false,
  selectionItems,
  initialIndex = BEYOND_ANY_LIST,
  onConfirm,
  onClose,
  onCancel,
  label,
  testID,
}: Props) {
  const { f } = useTranslations();
  // The hook runs before the return below, so it needs a list even while selectionItems is absent.
  const { item, index, pick, keep } = useSelection(selectionItems ?? [], initialIndex, visible);
  // Without items the element stays on the screen by itself, with no card to open.
  if (!selectionItems) return from;

  const cancel = () => {
    // The cancel button calls both; a press beside the card goes to onClose alone.
    onClose?.();
    onCancel?.();
  };
  const confirm = () => {
    keep();
    // The item may be undefined if nothing has been picked, so onConfirm has to cope with that.
    onConfirm(item, index);
    onClose?.();
  };
  const content = (
    <>
      <View style={styles.bar}>
        <DialogButton label={f('actions.cancel')} onPress={cancel} testID={testID && `${testID}-cancel-button`} />
        <DialogButton label={f('common.dialog.confirm')} onPress={confirm} testID={testID && `${testID}-confirm-button`} />
      </View>
      <OptionKeys>
        <ScrollView accessibilityRole="radiogroup">
          {selectionItems.map((option) => (
            <PickerRow key={option.id} name={option.name} isSelected={option.id === item?.id} onPress={() => pick(option)} />
          ))}
        </ScrollView>
      </OptionKeys>
    </>
  );
  return from ? (
    <Popup content={content} isVisible={visible} onClose={onClose} label={label} contentStyle={styles.panel}>
      {from}
    </Popup>
  ) : (
    <DimmedModal visible={visible} onCancel={onClose} label={label} style={styles.layer}>
      <View style={styles.panel}>{content}</View>
    </DimmedModal>
  );
}

/**
 * The panel sets its own size over Popup's default of 248 by 90. Of its height of 226 the bar
 * takes 50, which leaves 176 for the list: three rows of 48 and part of a fourth, the rest by
 * scrolling.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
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
