/*
 * Renders small made-up sketches and reads the attributes of the resulting SVG, to pin down which
 * of stroke, fill and color wins for each kind of path, and how size and layout props are passed
 * on.
 */
import { render, screen } from '@testing-library/react';
import { drawings } from './drawing';

const Test = drawings({
  Line: { lines: 'M0 0h1', grid: [12, 24] },
  Heart: { shape: 'M0 0h1z' },
  Logo: { solid: 'M0 0h1z', ink: '#FFFFFF' },
});

const paint = (element: React.JSX.Element) => {
  render(element);
  const path = screen.getByTestId('drawing').querySelector('path')!;
  // A solid path is given no stroke at all, so its first entry is null instead of none.
  return [path.getAttribute('stroke'), path.getAttribute('fill')];
};

// Lines prefer stroke, then color, then fill; solids prefer fill, then color, then stroke. A value
// of none counts as not given, except as the fill of a shape.
test.each([
  ['as designed', <Test.Line testID="drawing" />, ['#030000', 'none']],
  ['a line takes the stroke, never the fill', <Test.Line testID="drawing" stroke="red" fill="blue" />, ['red', 'none']],
  ['a line takes the colour', <Test.Line testID="drawing" color="red" />, ['red', 'none']],
  ['an unmarked heart is empty', <Test.Heart testID="drawing" stroke="red" fill="none" />, ['red', 'none']],
  ['a marked heart is full', <Test.Heart testID="drawing" stroke="red" fill="blue" />, ['red', 'blue']],
  ['a logo takes the fill', <Test.Logo testID="drawing" fill="red" />, [null, 'red']],
  ['a solid takes the stroke where there is no fill', <Test.Logo testID="drawing" stroke="red" fill="none" />, [null, 'red']],
])('%s', (_, element, colors) => {
  expect(paint(element)).toEqual(colors);
});

test('marks on a solid stay visible when the solid is white', () => {
  const Tick = drawings({ Tick: { solid: 'M0 0h9v9z', marks: 'M1 1h1' } }).Tick;
  // White marks would vanish on this white solid, so they must switch to the dark default.
  render(<Tick testID="drawing" color="#FFFFFF" />);
  const [solid, marks] = screen.getByTestId('drawing').querySelectorAll('path');
  expect([solid?.getAttribute('fill'), marks?.getAttribute('stroke')]).toEqual(['#FFFFFF', '#030000']);
});

test('keeps its proportions when only one side is given, and hands layout on', () => {
  // The grid of 12 by 24 has a ratio of 2, so a height of 12 gives a width of 6.
  render(<Test.Line testID="drawing" height={12} marginRight={8} />);
  const drawing = screen.getByTestId('drawing');
  expect([drawing.getAttribute('width'), drawing.getAttribute('height')]).toEqual(['6', '12']);
  expect(drawing.style.marginRight).toBe('8px');
});
