/*
 * Tests two dialogs that hold back a pick until it is confirmed. Place keeps the visibility of the
 * bottom dialog as a caller would, so that it can be closed and opened again, while the card is
 * rendered directly. Nothing here clears the shared onConfirm, so the first test, which compares
 * all its calls, relies on running first; the others look at the last call.
 */
import '@/testing/brand';
import { fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { BottomSelectionDialog } from './BottomSelectionDialog';
import { PopoverPickerDialog } from './PopoverPickerDialog';

const [near, country, all] = ['Near me', 'My country', 'Everywhere'].map((name, index) => ({ id: `id${index}`, name }));

const onConfirm = jest.fn();
/**
 * hidden also finds rows outside the accessibility tree. Without a checked row the result is
 * undefined.
 */
const checked = () => screen.queryByRole('radio', { checked: true, hidden: true })?.textContent;
const press = (name: string) => fireEvent.click(screen.getByText(name));

type Props = Partial<ComponentProps<typeof BottomSelectionDialog>>;

/**
 * The props are spread before visible, onConfirm and onClose, so a test can replace the items but
 * not these three.
 */
function Place(props: Props) {
  const [visible, setVisible] = useState(true);
  return (
    <>
      <button onClick={() => setVisible(true)}>Open</button>
      <BottomSelectionDialog
        selectionItems={[near!, country!, all!]}
        {...props}
        visible={visible}
        onConfirm={onConfirm}
        onClose={() => setVisible(false)}
      />
    </>
  );
}

test('a pick counts once it is confirmed; a cancelled one is forgotten', () => {
  const { rerender } = render(<Place initialIndex={0} />);
  press('Everywhere');
  press('My country');
  expect(checked()).toBe('My country');
  expect(onConfirm).not.toHaveBeenCalled();
  press('Confirm');
  // Of the two picks only the later one is reported, once.
  expect(onConfirm.mock.calls).toEqual([[country, 1]]);

  press('Open');
  press('Everywhere');
  press('Cancel');
  press('Open');
  // The confirmed pick outlasts the cancelled one, and also the initialIndex of 0 that is still
  // passed.
  expect(checked()).toBe('My country');

  // The selection follows the item: My country stays checked as it moves from index 1 to 0. Once
  // the list lacks it, initialIndex counts again, so 0 gives Everywhere and then 1 gives Near me.
  rerender(<Place initialIndex={0} selectionItems={[country!, near!]} />);
  expect(checked()).toBe('My country');
  rerender(<Place initialIndex={0} selectionItems={[all!, near!]} />);
  expect(checked()).toBe('Everywhere');
  rerender(<Place initialIndex={1} selectionItems={[all!, near!]} />);
  expect(checked()).toBe('Near me');
});

test('nothing is selected until the user picks', () => {
  render(<Place />);
  expect(checked()).toBeUndefined();
  press('Confirm');
  // Confirming without a pick still calls back, with no item and the index -1.
  expect(onConfirm).toHaveBeenLastCalledWith(undefined, -1);
});

test('a card with names opens beside its element, which stays without them', async () => {
  const { rerender } = render(<PopoverPickerDialog visible from={<p>Where?</p>} selectionItems={[near!]} onConfirm={onConfirm} />);
  // The query waits, because the card appears only after its element has been measured.
  fireEvent.click(await screen.findByText('Near me'));
  press('Confirm');
  expect(onConfirm).toHaveBeenLastCalledWith(near, 0);
  rerender(<PopoverPickerDialog from={<p>Where?</p>} onConfirm={onConfirm} />);
  expect(screen.getByText('Where?')).toBeTruthy();
});
