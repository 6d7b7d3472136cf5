/*
 * Tests the home sections and the hook that loads their data, with Apollo links that answer from
 * memory. Most tests give `show` a finished page and look at what the sections render. The last
 * two run `useHomePage` itself and check which operations it sends and with what variables. The
 * bare import stands first, so that its effects come before the home modules, some of which read
 * the config as they load.
 */
import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { delay, of } from 'rxjs';
import { BrandUUID } from '@/platform/constants/brands';
import { createTestClient } from '@/testing/client';
import { testScreen } from '@/testing/screen';
import { getMobileAlignment } from './hero/alignment';
import { HomeContextProvider } from './HomeContext';
import { HomeScreenComponents as Home } from './HomeScreenComponents';
import { type HomePage, type HomeSections, useHomePage } from './useHomePage';

/**
 * Keyed by operation name. Each function gets the variables of the request and returns the data
 * for it.
 */
type Answers = Record<string, (variables: Record<string, unknown>) => Record<string, unknown>>;

/**
 * Renders sections inside the provider with `data` as the loaded page. An operation without an
 * entry in `answers` gets empty data, not an error, so a test names only the requests that matter
 * to it.
 */
function show(children: ReactNode, data: object, answers: Answers = {}) {
  const link = new ApolloLink(({ operationName = '', variables }) => of({ data: answers[operationName]?.(variables) ?? {} }));
  const { TestScreen } = testScreen(link);
  // The cast lets a test give only the parts of the page that its sections read. Refetching does
  // nothing here.
  const page = { data, loading: false, trapdoorsLoading: false, refetchData: async () => undefined } as HomePage;
  return render(
    <TestScreen>
      <HomeContextProvider data={page}>{children}</HomeContextProvider>
    </TestScreen>,
  );
}

/**
 * `item(2, 'Course')` has the id "2", and "Course 2" as both uuid and name.
 */
const item = (id: number, bundle: string) => ({
  __typename: 'Item',
  id: String(id),
  uuid: `${bundle} ${id}`,
  bundle,
  name: `${bundle} ${id}`,
});
/**
 * Counts from 1, so `list('Video', 3)` holds Video 1 to Video 3.
 */
const list = (bundle: string, count: number) => ({ items: Array.from({ length: count }, (_, place) => item(place + 1, bundle)) });

// The answers hold only what the sections show, and the client complains of the rest.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

test('brands stand by their weight, without the academy and those that the app does not know', () => {
  const brand = (name: string, uuid: string, weight: number) => ({ id: name, uuid, name, weight });
  // The order is mixed to show the sorting. The two that must be missing have the lowest weight,
  // so they would stand in front if they were only sorted and not left out.
  const items = [
    brand('Third', BrandUUID.Kelvara, 3),
    brand('First', BrandUUID.Sorelle, 1),
    brand('Academy', BrandUUID.UlvoZevuriv, 0),
    brand('Second', BrandUUID.Tessaly, 2),
    brand('Stranger', 'unknown', 0),
  ];
  show(<Home.MyBrandsSection />, { brands: { items } });
  expect(screen.getAllByTestId(/^home-brands-item-/).map(({ textContent }) => textContent)).toEqual(['First', 'Second', 'Third']);
});

// Both cases have two lessons in all. With lesson 1 in progress the other one still waits, which
// gives two headings; with nothing in progress only the second heading is left.
test.each([
  ['begun and waiting', 2, ['1'], ['Keep learning', 'For you']],
  ['begun, but not by this user', 2, [], ['For you']],
])('lessons %s', async (_, total, inProgress, titles) => {
  const nextPage = { items: list('Course', total).items, meta: { total, offset: 0, limit: 5 }, ids: { inProgress, completed: [] } };
  show(<Home.MyLessonsSection />, { lessons: true }, { HomePageLessons: () => ({ nextPage }) });
  // The lessons come by a request of their own, so the titles are not there right after rendering.
  // Comparing whole lists checks their order too.
  await waitFor(() => expect(screen.getAllByTestId(/-lessons-title$/).map(({ textContent }) => textContent)).toEqual(titles));
});

test('the lessons go with their heading when there are none after all', async () => {
  const nextPage = { items: [], meta: { total: 0, offset: 0, limit: 5 }, ids: { inProgress: [], completed: [] } };
  show(<Home.MyLessonsSection />, { lessons: true }, { HomePageLessons: () => ({ nextPage }) });
  // Must be checked before the answer arrives. Without it, the wait below would also pass if the
  // section had never appeared.
  expect(screen.getByTestId('home-courses')).toBeTruthy();
  await waitFor(() => expect(screen.queryByTestId('home-courses')).toBeNull());
});

test('builds can add videos, products and what an article promotes', async () => {
  const sections = (
    <>
      <Home.VideosSection />
      <Home.ProductsSection />
      <Home.AdditionalContent />
    </>
  );
  const paragraph = (body: string, promote: boolean) => ({ uuid: body, bundle: 'Text', body, promote });
  // One paragraph is promoted and one is not, so the test sees both sides of the filter.
  const article = { ...item(7, 'Article'), paragraphs: [paragraph('For the home screen', true), paragraph('For readers', false)] };
  const data = {
    videos: list('Video', 3),
    products: list('Product', 2),
    brand: { additionalContentId: '7', additionalContentTitle: 'Our story' },
  };
  const { unmount } = show(sections, data, { Article: () => ({ article }) });
  expect(screen.getByTestId('home-featured-videos-video').textContent).toContain('Video 1');
  // Of the three videos the first is shown by itself, which leaves two for the list.
  expect(screen.getAllByTestId(/^home-featured-videos-posts-item-\d$/)).toHaveLength(2);
  expect(screen.getAllByTestId(/^home-products-item-\d$/)).toHaveLength(2);
  await screen.findByText('For the home screen');
  // Comes after the wait for the promoted text: before the article has loaded, this would hold
  // without proving anything.
  expect(screen.queryByText('For readers')).toBeNull();
  // Takes the first rendering away, or its elements would still be found by the query below.
  unmount();

  // With no data at all, the same sections must leave nothing behind that has a home test id.
  show(sections, {});
  expect(screen.queryByTestId(/^home-/)).toBeNull();
});

// The last two rows cover what must pass unchanged: a setting without a side, and no setting.
test.each([
  ['BottomLeft', 'Bottom'],
  ['TopRight', 'Top'],
  ['Left', 'Center'],
  ['Bottom', 'Bottom'],
  [undefined, undefined],
] as const)('a banner that begins at %s has its text at %s on a phone', (alignment, onPhone) => {
  expect(getMobileAlignment(alignment)).toBe(onPhone);
});

/**
 * Builds flags such as `fetchBrands`, all false, so that a test can switch on one and see it in
 * the request. The cast is needed because `Object.fromEntries` loses the names of the keys.
 */
const sections = {
  ...Object.fromEntries(
    ['Brands', 'LessonsInProgress', 'Blog', 'Products', 'Videos', 'Brand', 'SocialMedia'].map((name) => [`fetch${name}`, false]),
  ),
  brandId: 'one',
} as HomeSections;

test('the home data follow the sections of the build, or those that a refresh names', async () => {
  const { sent, wrapper } = await createTestClient({ HomePage: () => ({ banners: { items: [] } }) });
  const { result } = renderHook(() => useHomePage(sections), { wrapper });
  // Rendering the hook sends nothing; the first request waits for `refetchData`.
  expect(sent).toEqual([]);
  const wasAskedFor = (name: string) => sent.filter((request) => request.name === name).map(({ variables }) => variables);

  await act(() => result.current.refetchData());
  // The variables named here stand in for those of the build, as the second entry of each expected
  // list shows.
  await act(() => result.current.refetchData({ variables: { ...sections, fetchSocialMedia: true, brandId: 'other' } }));
  const sorting = { by: 'PromoteMono', dir: 'DESC' };
  // Matches loosely, because only the brand and the sorting matter here. The social media request
  // is compared in full, so an additional variable there would fail the test.
  expect(wasAskedFor('HomePage')).toMatchObject([
    { brandId: 'one', sorting },
    { brandId: 'other', sorting },
  ]);
  expect(wasAskedFor('HomePageSocialMedia')).toEqual([
    { fetchSocialMedia: false, brandId: 'one', socialMediaLimit: 7 },
    { fetchSocialMedia: true, brandId: 'other', socialMediaLimit: 7 },
  ]);
});

test('pulling the page down also asks again for what its sections load themselves', async () => {
  // Logs the name of each operation in the order of sending.
  const asked: string[] = [];
  const meta = { total: 1, offset: 0, limit: 5 };
  const answers: Record<string, object> = {
    HomePage: { lessonsNotStarted: { meta } },
    HomePageLessons: { nextPage: { items: list('Course', 1).items, meta, ids: { inProgress: [], completed: [] } } },
  };
  const link = new ApolloLink(({ operationName = '' }) => {
    asked.push(operationName);
    // The delay makes the answer arrive after the request has returned, as it would from a
    // network.
    return of({ data: answers[operationName] ?? {} }).pipe(delay(0));
  });
  const { TestScreen } = testScreen(link);
  let pull = async () => {};
  function Page() {
    const page = useHomePage(sections);
    // Renewed on each render, so the test calls the latest `refetchData`, and from outside the
    // component.
    pull = page.refetchData;
    return (
      <HomeContextProvider data={page}>
        <Home.MyLessonsSection />
      </HomeContextProvider>
    );
  }
  render(
    <TestScreen>
      <Page />
    </TestScreen>,
  );
  await act(() => pull());
  await waitFor(() => expect(asked.filter((name) => name === 'HomePageLessons')).toHaveLength(2));
  // Emptied so that the next count covers the second pull alone. Without this, the requests of the
  // first pull would be counted again.
  asked.length = 0;
  await act(() => pull());
  await waitFor(() => expect(asked.filter((name) => name === 'HomePageLessons')).toHaveLength(2));
});
