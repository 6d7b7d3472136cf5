import { BottomModalDialog, type BottomModalDialogProps } from './BottomModalDialog';
import { type SelectionItem, SelectionPicker } from './SelectionPicker';
import { useSelection } from './useSelection';

export type SelectionDialogProps = Omit<BottomModalDialogProps, 'onSubmit' | 'children'> & {
  selectionItems?: readonly SelectionItem[] | null;
  initialIndex?: number;
  /** Called with the selected item, or with none where nothing was picked */
  onConfirm: (item: SelectionItem | undefined, index: number) => void;
};

export function BottomSelectionDialog({ selectionItems, initialIndex = -1, onConfirm, ...dialog }: SelectionDialogProps) {
  const { visible = false, onClose, testID } = dialog;
  const { item, index, pick, keep } = useSelection(selectionItems ?? [], initialIndex, visible);
  if (!selectionItems) return null;

  const confirm = () => {
    keep();
    onConfirm(item, index);
    onClose?.();
  };
  return (
    <BottomModalDialog {...dialog} onSubmit={confirm}>
      <SelectionPicker items={selectionItems} initialIndex={index} onPickSelection={pick} testID={testID} />
    </BottomModalDialog>
  );
}
