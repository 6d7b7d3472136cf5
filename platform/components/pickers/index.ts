export { BottomSelectionDialog } from './BottomSelectionDialog';
export { PopoverPickerDialog } from './PopoverPickerDialog';
export { type SelectionItem, SelectionPicker } from './SelectionPicker';
