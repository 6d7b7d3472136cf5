/*
 * Checks which parts of a title stand out for a searched text, and that the title as a whole reads
 * as before.
 */
import '@/testing/brand';
import { render } from '@testing-library/react';
import { SearchLink } from './SearchLink';

const styled = (title: string, searchValue: string) => {
  const { container } = render(<SearchLink title={title} searchValue={searchValue} onLinkPress={() => undefined} testID="link" />);
  // Bold parts are elements directly inside the title, the rest is bare text. Without a match the
  // id is missing, which gives an empty list.
  const matches = container.querySelectorAll('[data-testid=link-match] > [class]');
  return [container.textContent, Array.from(matches, ({ textContent }) => textContent)];
};

// Several cases use signs that mean something in a pattern: `a.b` must not match `axb`.
test.each([
  ['Lipstick and Lip Oil', 'lip', ['Lip', 'Lip']],
  ['Crème brûlée', 'CRÈME', ['Crème']],
  ['Say *hello* (again?)', '(again?', ['(again?']],
  ['SPF 50+ *', '+ *', ['+ *']],
  ['1. axb', 'a.b', []],
  ['Rose', '', []],
])('in %j, %j stands out as %j', (title, searchValue, matches) => {
  expect(styled(title, searchValue)).toEqual([title, matches]);
});
