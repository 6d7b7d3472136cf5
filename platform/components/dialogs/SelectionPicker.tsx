/*
 * Draws names as a scrolling group of radio rows and reports each press at once, with no step to
 * confirm it. The selected index is kept here, begins at initialIndex and follows it when the
 * caller passes another. PickerRow holds no state, so a dialog that keeps its own selection can
 * draw the same rows.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { OptionKeys } from './OptionKeys';

export type SelectionItem = { id: string; name: string };

type Props = {
  items?: readonly SelectionItem[] | null;
  initialIndex?: number;
  onPickSelection: (item: SelectionItem, index: number) => void;
  testID?: string;
};

/** Names in a column, the selected one with a check mark */
export function SelectionPicker({ items, initialIndex = 0, onPickSelection, testID }: Props) {
  // The initialIndex that was last taken over, kept to notice a new one.
  const [given, setGiven] = useState(initialIndex);
  const [selected, setSelected] = useState(initialIndex);
  // Setting state during a render makes React repeat it before anything is shown, so the old check
  // mark never flashes up. The condition ends the repetition. A new initialIndex replaces what the
  // user has picked.
  if (given !== initialIndex) {
    setGiven(initialIndex);
    setSelected(initialIndex);
  }

  // null, undefined and an empty list all draw nothing.
  if (!items?.length) return null;
  return (
    <OptionKeys>
      <ScrollView accessibilityRole="radiogroup" style={styles.list} testID={testID && `${testID}-list`}>
        {items.map((item, index) => (
          <PickerRow
            key={item.id}
            name={item.name}
            isSelected={item.id === items[selected]?.id}
            onPress={() => {
              // A position is stored, not an item: if the items change their order, the mark stays
              // at the same place in the list.
              setSelected(index);
              onPickSelection(item, index);
            }}
            testID={testID && `${testID}-${item.id}`}
          />
        ))}
      </ScrollView>
    </OptionKeys>
  );
}

type RowProps = { name: string; isSelected: boolean; onPress: () => void; testID?: string };

export const PickerRow = ({ name, isSelected, onPress, testID }: RowProps) => (
  <TouchableOpacity accessibilityRole="radio" aria-checked={isSelected} onPress={onPress} style={styles.row}>
    <Text type="body" style={styles.name} testID={testID && `${testID}-name`}>
      {name}
    </Text>
    {isSelected && <Icon.SVG name="Check" testID={testID && `${testID}-check-icon`} />}
  </TouchableOpacity>
);

/**
 * The list is no higher than its rows and shrinks to scroll where space is short. Long names wrap
 * instead of pushing out the check mark.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 24,
  },
  name: { flexShrink: 1 },
});
