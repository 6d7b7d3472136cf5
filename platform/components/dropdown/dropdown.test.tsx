/*
 * Drives the dropdown field in a DOM, mostly through a small parent that holds the value as a form
 * would. The tests open the panel, press rows by name and read the stored text back, which covers
 * the way from the value to the ticks and back again. Presses on rows change only the panel's own
 * ticks, so Confirm has to come before a new value can be seen.
 */
import '@/testing/brand';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef, useState } from 'react';
import { DropdownContextProvider, type DropdownData } from './DropdownContext';
import { DropdownField, type DropdownHandle } from './DropdownField';
import { extractDropdownIds } from './dropdownValue';

const [olun, mirea, tavi] = [
  { id: '12', name: 'Olun' },
  { id: '13', name: 'Mirea' },
  { id: '40', name: 'Tavi' },
];

type Props = { value: string; data: DropdownData; type?: 'single' | 'multi' };

/**
 * `value` only seeds the state, so passing another one in a later render changes nothing.
 */
function Brands({ value: initial, data, type = 'multi' }: Props) {
  const [value, setValue] = useState(initial);
  return (
    <DropdownContextProvider data={data}>
      <DropdownField field="BRANDS" placeholder="Pick" value={value} onChange={setValue} selectionType={type} all="All" testID="brands" />
      <output>{value}</output>
    </DropdownContextProvider>
  );
}

/**
 * A chosen name can stand in the field and in its row at once. Leaving out the field's text keeps
 * the match down to one element, as `getByText` throws when it finds more.
 */
const press = (name: string) => fireEvent.click(screen.getByText(name, { ignore: '[data-testid$="-value"]' }));
const isTicked = (name: string) => screen.getByRole('checkbox', { name, hidden: true }).getAttribute('aria-checked') === 'true';
const open = () => fireEvent.click(screen.getByTestId('brands'));
/**
 * An `<output>` element has the role `status` by itself.
 */
const saved = () => screen.getByRole('status').textContent;

test('an empty value holds no id', () => {
  expect([undefined, null, '', '12', '12|40'].map(extractDropdownIds)).toEqual([[], [], [], ['12'], ['12', '40']]);
});

test('Confirm keeps choices that are not listed yet, and drops what was unticked', () => {
  // Tavi has a known name but is not on the loaded page, and a `totalCount` of 3 says that one
  // option is still to come.
  const page = { items: [olun, mirea], preloadedItems: [olun, tavi], totalCount: 3 };
  const { rerender } = render(<Brands value="12|40" data={page} />);
  expect(screen.getByText('Olun, Tavi')).toBeTruthy();

  open();
  press('Confirm');
  expect(saved()).toBe('12|40');

  open();
  press('Olun');
  press('Mirea');
  press('Cancel');
  expect(saved()).toBe('12|40');

  open();
  press('Olun');
  press('Mirea');
  press('Confirm');
  // 12 was unticked and 13 ticked; 40 was not listed, so it could not be unticked and follows at
  // the end.
  expect(saved()).toBe('13|40');

  open();
  // The new page is what matters here: the state in `Brands` ignores the empty value. Tavi was
  // ticked while unlisted and has to show its tick once it is listed, after which it can be
  // unticked like the others.
  rerender(<Brands value="" data={{ ...page, items: [olun, mirea, tavi] }} />);
  expect(isTicked('Tavi')).toBe(true);
  press('Tavi');
  press('Confirm');
  expect(saved()).toBe('13');
});

test('the row for all is ticked exactly when every listed option is', () => {
  render(<Brands value="" data={{ items: [olun, mirea] }} />);
  open();
  expect(isTicked('All')).toBe(false);
  press('Mirea');
  expect(isTicked('All')).toBe(false);
  press('All');
  expect([isTicked('All'), isTicked('Olun')]).toEqual([true, true]);
  press('Olun');
  expect(isTicked('All')).toBe(false);
  press('Olun');
  press('Confirm');
  // Olun was ticked last and still comes first, since the text follows the list and not the order
  // of the presses.
  expect(saved()).toBe('12|13');
});

test('a single option is not ticked before it is chosen', () => {
  // With one option, its own tick and the tick for all are one and the same, so an empty value
  // must leave both off.
  render(<Brands value="" data={{ items: [olun] }} />);
  open();
  expect([isTicked('All'), isTicked('Olun')]).toEqual([false, false]);
});

test('a single choice is replaced, and cleared by a second press', () => {
  render(<Brands type="single" value="12" data={{ items: [olun, mirea] }} />);
  open();
  press('Mirea');
  press('Confirm');
  expect(saved()).toBe('13');
  open();
  // 13 is ticked from the start this time, so the press takes it away and the value becomes empty.
  press('Mirea');
  press('Confirm');
  expect(saved()).toBe('');
});

test('options above the chosen one are there, and arrows lead to them', async () => {
  render(<Brands type="single" value="g" data={{ items: [...'abcdefgh'].map((name) => ({ id: name, name })) }} />);
  open();
  const seeFocus = (name: string) => waitFor(() => expect(document.activeElement?.textContent).toBe(name));
  await seeFocus('g');
  // From g, at index 6, six steps up lead to a, at index 0.
  await userEvent.keyboard('{ArrowUp>6/}');
  await seeFocus('a');
});

test('keys lead from the chosen option to others by their letters, by arrows, and past them', async () => {
  // However busy the machine is, the letters belong to one word.
  jest.spyOn(Event.prototype, 'timeStamp', 'get').mockReturnValue(0);
  // On a slow machine, two letters come within a frame.
  const user = userEvent.setup({ delay: null });
  const codes = ['(DZ) +213', '(FR) +33', '(GF) +594', '(GB) +44', '(US) +1'];
  // A hundred options stand before the codes, which puts "(US) +1" at index 104, well past the
  // first 30 rows.
  const far = Array.from({ length: 100 }, (_, index) => `(A${index}) +${1000 + index}`);
  const countries = ['Kenya', 'United Arab Emirates', 'United Kingdom'];
  const items = [...far, ...codes, ...countries].map((name) => ({ id: name, name }));
  render(<Brands type="single" value="(US) +1" data={{ items }} />);
  open();
  const seeFocus = (name: string) => waitFor(() => expect(document.activeElement?.textContent).toBe(name));
  await seeFocus('(US) +1');
  // "united" fits two countries, so the space has to go on with the search and let the k decide.
  // The lone space after "gb" has to tick the row instead.
  await user.keyboard('united k');
  await seeFocus('United Kingdom');
  // The arrow must end the word, or the letters would add up to "united kgb". "gb" also has to
  // find a name that begins with a bracket.
  await user.keyboard('{ArrowUp}gb');
  await seeFocus('(GB) +44');
  await user.keyboard(' ');
  expect(screen.getByRole('radio', { checked: true }).textContent).toBe('(GB) +44');
  await user.keyboard('{ArrowUp} ');
  await seeFocus('(GF) +594');
  // One Tab leaves the list for the buttons, without stopping at the options that follow.
  await user.tab();
  await seeFocus('Cancel');
  press('Confirm');
  expect(saved()).toBe('(GF) +594');
});

test('a disabled field does not open', () => {
  const field = createRef<DropdownHandle>();
  render(<DropdownField ref={field} disabled field="code" selectionType="single" onChange={jest.fn()} testID="code" />);
  // The handle and the press are separate ways to open the panel, so both are tried.
  field.current?.focus();
  fireEvent.click(screen.getByTestId('code'));
  expect(screen.queryByText('Confirm')).toBeNull();
});
