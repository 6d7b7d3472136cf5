/*
 * Checks where the list scrolls to when the panel opens with an option far down already chosen,
 * using layouts that the test hands out itself.
 */
import { ScrollView } from 'react-native';
import { renderOnPhone } from '@/testing/phoneScreen';
import { act } from 'react';
import { DropdownContextProvider } from './DropdownContext';
import { DropdownField } from './DropdownField';

const ROW = 50;
const PANEL = 600;

test('a long list opens with the chosen option in the middle', async () => {
  const items = Array.from({ length: 60 }, (_, index) => ({ id: String(index), name: `Town ${index}` }));
  const { root, find } = await renderOnPhone(
    <DropdownContextProvider data={{ items }}>
      <DropdownField field="town" selectionType="single" value="40" onChange={jest.fn()} testID="town" />
    </DropdownContextProvider>,
  );
  await act(async () => find('town')!.props.onClick());
  // Set before the layouts are handed out, because the list scrolls in answer to them.
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  // As on a phone, what stands around something hears first where it stands.
  let rows = 0;
  await act(async () => {
    for (const { type, props, parent } of root.queryAll(({ props }) => Boolean(props.onLayout))) {
      // Only what sits two levels below the scroll view counts as a row; views deeper inside must
      // not move the running offset.
      const isRow = parent?.parent?.type === 'RCTScrollView';
      const layout = { x: 0, y: isRow ? ROW * rows++ : 0, width: 300, height: type === 'RCTScrollView' ? PANEL : ROW };
      props.onLayout({ nativeEvent: { layout } });
    }
  });
  // Row 40 begins at 40 * 50 = 2000. Half of the height left over is (600 - 50) / 2 = 275, so the
  // list scrolls to 1725.
  expect(scrollTo).toHaveBeenCalledWith({ y: 40 * ROW - (PANEL - ROW) / 2, animated: false });
});
