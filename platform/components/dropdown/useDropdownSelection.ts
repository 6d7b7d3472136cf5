/*
 * Keeps the ticked ids of a panel apart from the field's value until they are confirmed. On each
 * render they are compared with the loaded options, so a choice counts as listed as soon as its
 * page arrives.
 */
import { use, useState } from 'react';
import { DropdownContext, type DropdownOption } from './DropdownContext';

export type SelectionType = 'single' | 'multi';

/** What is ticked in an open panel */
export function useDropdownSelection(preSelected: readonly string[], selectType: SelectionType) {
  const { items, preloadedItems = [] } = use(DropdownContext);
  const [selected, setSelected] = useState(() => new Set(preSelected.filter(Boolean)));

  const listed = new Set(items.map(({ id }) => id));
  const unlisted = [...selected].filter((id) => !listed.has(id));
  // `every` is true for an empty list, so the length is checked as well.
  const areAllSelected = items.length > 0 && items.every(({ id }) => selected.has(id));

  const toggle = (id: string) =>
    setSelected((known) => {
      // A single choice starts from an empty set, so 13 replaces 12; asking `known` lets a second
      // press on 13 clear it.
      const next = new Set(selectType === 'multi' ? known : []);
      if (known.has(id)) next.delete(id);
      else next.add(id);
      return next;
    });
  // With 12 and 13 listed and 40 not, one press ticks all three and the next leaves 40.
  const toggleAll = () => setSelected(new Set(areAllSelected ? unlisted : [...unlisted, ...listed]));

  /** Choices whose page is not loaded stay: nobody has seen them, let alone unticked them. */
  const getSelectedOptions = (): DropdownOption[] => [
    ...items.filter(({ id }) => selected.has(id)),
    ...unlisted.map((id) => preloadedItems.find((option) => option.id === id) ?? { id, name: '' }),
  ];

  return { selected, areAllSelected, toggle, toggleAll, getSelectedOptions };
}
