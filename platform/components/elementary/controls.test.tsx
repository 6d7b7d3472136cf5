import '@/testing/brand';
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { colors } from '@/platform/config/assets';
import { Button } from './Button';
import { CheckboxItem } from './CheckboxItem';
import { Input } from './Input';
import { Link } from './Link';
import { RadioOptionsWithIds } from './RadioOptionsWithIds';
import { Text } from './Text';
import { TouchableOpacity } from './TouchableOpacity';

const styleOf = (element: HTMLElement) => getComputedStyle(element);
const rgb = (hex: string) => `rgb(${[1, 3, 5].map((start) => parseInt(hex.slice(start, start + 2), 16)).join(', ')})`;

test('a caller restyles an enabled button, but a disabled one always looks disabled', () => {
  const onPress = jest.fn();
  const button = (disabled: boolean) => (
    <Button label="Start" type="secondary" style={{ backgroundColor: '#123456' }} disabled={disabled} onPress={onPress} testID="start" />
  );
  const { rerender } = render(button(false));
  const area = screen.getByRole('button', { name: 'Start' });
  fireEvent.click(area);
  expect([styleOf(area).backgroundColor, styleOf(screen.getByTestId('start-text')).color]).toEqual([
    rgb('#123456'),
    rgb(colors.primaryBlack),
  ]);

  rerender(button(true));
  fireEvent.click(area);
  expect([styleOf(area).backgroundColor, styleOf(screen.getByTestId('start-text')).color]).toEqual([
    'rgba(0, 0, 0, 0)',
    rgb(colors.inactive1),
  ]);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['Layer serums', 12, 'Layer serums'],
  ['Layer serums well', 13, 'Layer serums...'],
  ['Layer serums well', 0, 'Layer serums well'],
])('a link shortens "%s" to %d characters', (label, maxLength, shown) => {
  render(<Link label={label} maxLength={maxLength} disabled textStyle={{ color: 'red' }} testID="link" />);
  expect(screen.getByTestId('link-text').textContent).toBe(shown);
  expect(styleOf(screen.getByTestId('link-text')).color).toBe(rgb(colors.inactive1));
});

test('a pressable text is reached and pressed with the keyboard, unless it is disabled', async () => {
  const onPress = jest.fn();
  const text = (disabled: boolean) => (
    <Text>
      Read the{' '}
      <Text type="body-bold-caps" onPress={onPress} disabled={disabled}>
        terms
      </Text>
    </Text>
  );
  const { rerender } = render(text(false));
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  rerender(text(true));
  await userEvent.click(screen.getByRole('link', { name: 'terms' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a link is pressed with the enter key, once and without what it holds', async () => {
  const [open, like] = [jest.fn(), jest.fn()];
  render(
    <TouchableOpacity accessibilityRole="link" onPress={open}>
      <TouchableOpacity onPress={like} />
    </TouchableOpacity>,
  );
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect([open, like].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect([open, like].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('choices tell their state and answer the space key', async () => {
  const onPress = jest.fn();
  const answers = [
    { id: 1, label: 'Cleanser' },
    { id: 2, label: 'Serum' },
  ];
  render(
    <>
      <CheckboxItem id="face" label="Face care" isChecked isPrechecked onPress={onPress} />
      <RadioOptionsWithIds options={answers} selected={{ id: 2, label: 'Renamed' }} onChange={onPress} />
    </>,
  );
  expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('mixed');
  expect(screen.getAllByRole('radio').map((radio) => radio.getAttribute('aria-checked'))).toEqual(['false', 'true']);
  await userEvent.tab();
  await userEvent.keyboard(' ');
  await userEvent.tab();
  await userEvent.keyboard(' ');
  expect(onPress.mock.calls).toEqual([['face'], [answers[0]]]);
});

describe('a field', () => {
  const rules = [{ message: 'Rule' }];
  const passed = [...rules, { message: 'Passed', status: 'success' }];
  test.each([
    ['shows neither rules nor errors at rest', { messages: rules }, false, []],
    ['shows its rules while the user types', { messages: rules }, true, ['Rule']],
    ['keeps its rules in view once one is decided', { messages: passed }, false, ['Rule', 'Passed']],
    ['shows an error in place of its rules', { messages: passed, error: 'Wrong', info: 'Info' }, true, ['Wrong', 'Info']],
    ['takes a blank error for a mark without words', { messages: rules, error: ' ' }, false, ['Rule']],
  ])('%s', (_, props, isFocused, lines) => {
    render(<Input label="Password" testID="field" {...props} />);
    if (isFocused) fireEvent.focus(screen.getByLabelText('Password'));
    expect(screen.queryAllByTestId(/^field-(error|info|success)/).map(({ textContent }) => textContent)).toEqual(lines);
  });

  test('shows hidden characters on request, and never takes them for a sentence', () => {
    render(<Input label="Password" secureTextEntry defaultValue="Radiant" />);
    const type = () => screen.getByLabelText('Password').getAttribute('type');
    expect(screen.getByLabelText('Password').getAttribute('autocapitalize')).toBe('none');
    const types = [type()];
    for (let press = 0; press < 2; press += 1) {
      fireEvent.click(screen.getByRole('switch'));
      types.push(type());
    }
    expect(types).toEqual(['password', 'text', 'password']);
  });
});
