/*
 * Tests the badges and certificates pages against a faked Apollo link, and the grouping of badges
 * on its own. The links answer by `operationName` and return `NEVER` for the rest, so unrelated
 * requests stay pending instead of failing. `testScreen` supplies the wrapper and, where needed,
 * the navigation with which a test plays leaving and reaching a page.
 */
import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, render, screen, waitFor } from '@testing-library/react';
import { from, NEVER, of } from 'rxjs';
import { testScreen } from '@/testing/screen';
import { emptyUser } from '@/testing/user';
import { groupBadges } from './badgeRows';
import { MyBadgesScreen } from './MyBadgesScreen';
import { MyCertificatesScreen } from './MyCertificatesScreen';

/**
 * The lock follows from the date: a badge without `achievementDate` is locked.
 */
const badge = (id: number, achievementDate: string | null = null, brand = 'Solvane') => ({
  __typename: 'BadgeTeaserBFF' as const,
  ...{ id: String(id), uuid: String(id), name: `Badge ${id}`, bundle: 'Badge' as const, isLocked: !achievementDate, achievementDate },
  ...{
    blockedDescription: null,
    unblockedDescription: null,
    image: null,
    brand: { __typename: 'BrandTeaser' as const, id: brand, uuid: brand, name: brand },
  },
});

test('a badge that was earned is on show, however far down the list it stands', async () => {
  // The one earned badge stands at index 110, so the first items alone do not suffice. With pages
  // of 50, for example, it would come only with the third.
  const all = Array.from({ length: 120 }, (_, id) => badge(id, id === 110 ? '2026-05-01T10:00:00Z' : null));
  const backend = new ApolloLink(({ operationName, variables: { page } }) => {
    if (operationName !== 'PageBadges') return NEVER;
    // Cuts out just the part that was asked for, while `total` reports all 120, so the page can
    // tell that more is to come.
    const items = all.slice(page.offset, page.offset + page.limit);
    return of({
      data: { nextPage: { __typename: 'BadgePage', facets: [], items, meta: { __typename: 'Meta', ...page, total: all.length } } },
    });
  });
  const { TestScreen } = testScreen(backend);
  render(<MyBadgesScreen />, { wrapper: TestScreen });
  expect((await screen.findByTestId('my-badges-badge-row-0-column-0-title')).textContent).toBe('Solvane: Badge 110');
  // The other 119 badges are locked, and none may stand beside the earned one.
  expect(screen.queryByTestId('my-badges-badge-row-0-column-1-title')).toBeNull();
});

test('whoever follows the notification about a new badge or certificate finds it, also on a page that was open already', async () => {
  const badges = [badge(1, '2026-01-01')];
  const certificates = [badge(2, '2026-01-02')];
  // The answers wait for this promise. It is settled at first, and later a pending one takes its
  // place to hold the second answer back until `arrive()`.
  let arrival = Promise.resolve();
  let arrive = () => {};
  const asked = jest.fn();
  const backend = new ApolloLink(({ operationName }) => {
    if (operationName === 'CurrentUser')
      return of({ data: { currentUser: { ...emptyUser, __typename: 'UserBFF', id: '1', certificates } } });
    if (operationName !== 'PageBadges') return NEVER;
    asked();
    const meta = { __typename: 'Meta', offset: 0, limit: 50, total: badges.length };
    // The list is copied when the answer is given, so a later `push` cannot change a result
    // already handed out.
    return from(arrival.then(() => ({ data: { nextPage: { __typename: 'BadgePage', facets: [], items: [...badges], meta } } })));
  });
  const { TestScreen, navigation } = testScreen(backend);
  const { rerender } = render(<MyBadgesScreen />, { wrapper: TestScreen });
  await screen.findByText(/Badge 1/);
  badges.push(badge(3, '2026-02-01'));
  arrival = new Promise((resolve) => (arrive = resolve));
  // New params on the open page stand for the press on a notification, and must lead to a second
  // request.
  act(() => navigation.navigate('Shown', { timestamp: 1 }));
  await waitFor(() => expect(asked).toHaveBeenCalledTimes(2));
  // The second answer is still held back here, so this checks that the old badges stay up during
  // the reload; `getByText` throws if they are gone.
  screen.getByText(/Badge 1/);
  arrive();
  await screen.findByText(/Badge 3/);

  rerender(<MyCertificatesScreen />);
  await screen.findByText(/Badge 2/);
  // Changes what the backend tells of the user. Badge 4 is then expected once the page has been
  // left and reached again.
  certificates[0] = badge(4, '2026-02-02');
  act(() => navigation.navigate('Above'));
  act(() => navigation.goBack());
  await screen.findByText(/Badge 4/);
});

test('all brands show what was earned, one brand also what is still to earn, the latest first', () => {
  const badges = [badge(1), badge(2, '2026-01-01'), badge(3, '2026-03-01', 'Tessaly'), badge(4, '2026-02-01'), badge(5, '2026-02-01')];
  // Flattens the rows of each group, so an expectation reads as the title followed by the ids in
  // order.
  const shown = (isAllBrands: boolean) =>
    groupBadges(badges as never, isAllBrands).map(({ title, data }) => [title, ...data.flat().map(({ id }) => id)]);
  // Badge 1 is locked and missing here. Badges 4 and 5 share a date, and the one that stands later
  // in the list comes first.
  expect(shown(true)).toEqual([
    ['Solvane', '5', '4', '2'],
    ['Tessaly', '3'],
  ]);
  // The locked badge now shows, behind all the earned ones of its brand.
  expect(shown(false)).toEqual([
    ['Solvane', '5', '4', '2', '1'],
    ['Tessaly', '3'],
  ]);
});
