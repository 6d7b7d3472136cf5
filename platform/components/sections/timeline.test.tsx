/*
 * Renders a timeline of five years and checks how many are visible before expanding, after
 * expanding and after collapsing again.
 */
import '@/testing/brand';
import { fireEvent, render, screen } from '@testing-library/react';
import { Timeline } from './Timeline';

const years = ['1921', '1948', '1975', '1999', '2024'].map((year) => ({ id: year, year }));
/**
 * Matches texts of exactly four digits, so the title and the link are not counted.
 */
const shown = () => screen.queryAllByText(/^\d{4}$/).map(({ textContent }) => textContent);

test('the first three years show until the reader asks for more', () => {
  const { rerender } = render(<Timeline timeline={years} />);
  expect(shown()).toEqual(['1921', '1948', '1975']);
  fireEvent.click(screen.getByText('Show more +'));
  expect(shown()).toHaveLength(5);
  fireEvent.click(screen.getByText('Show less -'));
  expect(shown()).toHaveLength(3);

  // Exactly as many entries as the limit: nothing is hidden, so no link may appear.
  rerender(<Timeline timeline={years.slice(0, 3)} />);
  expect(shown()).toHaveLength(3);
  expect(screen.queryByText('Show more +')).toBeNull();
});
