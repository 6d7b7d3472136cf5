import { useState } from 'react';
import type { SelectionItem } from './SelectionPicker';

/**
 * The choice in a dialog that can be cancelled: a pick counts while the dialog is open, and stays when it is confirmed.
 * It follows its item when the list changes; without one it is what the caller starts with.
 */
export function useSelection(items: readonly SelectionItem[], initialIndex: number, visible: boolean) {
  const [confirmedId, setConfirmedId] = useState<string>();
  const [pickedId, setPickedId] = useState<string>();
  const [known, setKnown] = useState({ visible, initialIndex });

  if (known.visible !== visible || known.initialIndex !== initialIndex) {
    setKnown({ visible, initialIndex });
    if (!known.visible) setPickedId(undefined);
    if (known.initialIndex !== initialIndex) setConfirmedId(undefined);
  }

  const indexes = [pickedId, confirmedId].map((id) => items.findIndex((item) => item.id === id));
  const index = indexes.find((found) => found >= 0) ?? initialIndex;
  const item = items[index];
  return { item, index, pick: ({ id }: SelectionItem) => setPickedId(id), keep: () => setConfirmedId(item?.id) };
}
