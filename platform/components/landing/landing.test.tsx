/*
 * Renders the landings against a test client with prepared answers and checks what people see:
 * rows, back button, retries, video tabs and the number on the last card of a row. openVideos sets
 * up the cases whose answers stay the same. The two retry tests build their own client, since
 * their handlers read a local variable on each request and so can fail first and succeed after a
 * press.
 */
import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Bundle, PageType } from '@/platform/api/generated/schema';
import { createTestClient } from '@/testing/client';
import { testScreen } from '@/testing/screen';
import type { MessageKey } from '@/platform/translations/messages';
import { LandingVideoTabsWrapper } from './LandingVideoTabsWrapper';
import { LandingWrapper } from './LandingWrapper';
import { PrimaryLandingCarousel } from '@/platform/components/carousels/PrimaryLandingCarousel';

/**
 * The name doubles as id, uuid and sourceName, so a test can look for a category by the same word
 * that is sent in requests.
 */
const toItem = (name: string) => ({
  id: name,
  uuid: name,
  name,
  count: 3,
  active: false,
  sourceName: name,
  translationKey: null,
  children: [],
});
/**
 * There is no brand facet here, which is the very case that the first test covers.
 */
const facets = [{ field: 'videoCategory', label: null, items: ['How to', 'Looks'].map(toItem) }];

async function openVideos(content: React.ReactElement) {
  // The video's name repeats the category that was asked for, so 'About Looks' on the screen
  // proves that the request carried 'Looks'. `sent` lets a test check the requests themselves.
  const { wrapper: Wrapper, sent } = await createTestClient({
    FacetsBlogs: () => ({ nextPage: { facets, meta: { total: 6, offset: 0, limit: 6 } } }),
    CategoryVideos: ({ facets: { videoCategory } }) => ({
      blogBFF: { items: [{ id: '1', uuid: '1', bundle: Bundle.Video, name: `About ${videoCategory}` }], meta: { total: 1 } },
    }),
  });
  const { navigation, TestScreen } = testScreen();
  render(
    <TestScreen>
      <Wrapper>{content}</Wrapper>
    </TestScreen>,
  );
  return { navigation, sent };
}

// Warnings are swallowed for all tests here, so a new one will not show up in the output.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

test('the videos landing has a section for each category, though it knows no brands', async () => {
  const { navigation } = await openVideos(
    <LandingWrapper pageType={PageType.VideoLanding} renderItem={({ item }) => <p>{item.name}</p>} testID="videos" />,
  );
  await screen.findByText('How to');
  screen.getByText('Looks');

  screen.getByTestId('videos-form-header-back-button');
  // `act` lets the changed params reach the header before the next line looks for the button.
  act(() => navigation.navigate('Shown', { showBack: false }));
  expect(screen.queryByTestId('videos-form-header-back-button')).toBeNull();
});

test.each([PageType.LessonLanding, PageType.VideoLanding, PageType.ResourceLanding] as const)(
  'a %s whose categories could not be loaded offers another try',
  async (pageType) => {
    let hasFacets = false;
    const items = [{ __typename: 'FacetItem', ...toItem('Looks') }];
    // One answer serves all three landings, each with its own facet field. 'brand' is included
    // because a lessons landing can start in brand mode, where the type list would not be shown.
    const all = ['lessonCategory', 'brand', 'videoCategory', 'topics'].map((field) => ({ __typename: 'Facet', field, label: null, items }));
    // Spreading `false` adds nothing, so the first answer has a total of 6 but no `facets` key at
    // all. That has to show as a failure and not as an empty landing.
    const answer = () => ({ nextPage: { ...(hasFacets && { facets: all }), meta: { total: 6, offset: 0, limit: 6 } } });
    const { wrapper: Wrapper } = await createTestClient({ FacetsLessons: answer, FacetsBlogs: answer, FacetsResources: answer });
    const { TestScreen } = testScreen();
    render(
      <TestScreen>
        <Wrapper>
          <LandingWrapper pageType={pageType} renderItem={({ item }) => <p>{item.name}</p>} testID="landing" />
        </Wrapper>
      </TestScreen>,
    );
    const tryAgain = await screen.findByTestId('landing-load-failure-button');
    hasFacets = true;
    fireEvent.click(tryAgain);
    await screen.findByText('Looks');
    // One press must bring back both the rows and the tile in the header.
    await screen.findByTestId('landing-looking-tile-go');
  },
);

test('what one looks for can be asked again where only that has failed', async () => {
  // While this is true, requests with a choice get null and those without get the lists, so the
  // rows load and the tile alone fails.
  let isDown = true;
  const lists = ['lessonCategory', 'brand'].map((field) => ({ ...facets[0]!, field }));
  const { wrapper: Wrapper } = await createTestClient({
    // The page asks for the same without a choice.
    FacetsLessons: ({ facets: choice }) =>
      choice && isDown ? null : { nextPage: { facets: lists, meta: { total: 6, offset: 0, limit: 6 } } },
    Lessons: () => ({ nextPage: { items: [], meta: { total: 0 } } }),
  });
  const { TestScreen } = testScreen();
  render(
    <TestScreen>
      <Wrapper>
        <LandingWrapper pageType={PageType.LessonLanding} renderItem={({ item }) => <p>{item.name}</p>} testID="lessons" />
      </Wrapper>
    </TestScreen>,
  );
  const tryAgain = await screen.findByTestId('lessons-looking-tile-failure-button');
  isDown = false;
  fireEvent.click(tryAgain);
  await screen.findByTestId('lessons-looking-tile-go');
});

test('videos by tab: the first category stands open, and another takes its place', async () => {
  const { sent } = await openVideos(<LandingVideoTabsWrapper pageType={PageType.VideoLanding} testID="videos" />);
  await screen.findByText('About How to');
  // Both order and number count: one request without a category, then one for the first category,
  // and no third.
  expect(sent.filter(({ name }) => name === 'CategoryVideos').map(({ variables }) => variables.facets)).toEqual([
    { videoCategory: [] },
    { videoCategory: ['How to'] },
  ]);
  fireEvent.click(screen.getByTestId('videos-categories-select'));
  fireEvent.click(await screen.findByText('Looks'));
  fireEvent.click(screen.getByText('Confirm'));
  await screen.findByText('About Looks');
});

// Of 20 in total, 7 cards are expected to give 15 and not 13: the number is the total less five,
// not less the cards passed in. With 3 cards no number is expected, although 17 are missing from
// the row.
test.each([
  [7, 20, '15'],
  [3, 20, undefined],
])('a row of %i cards of %i offers %s more', async (length, totalCount, more) => {
  const entities = Array.from({ length }, (_, index) => ({ id: String(index), bundle: Bundle.Course }));
  // openVideos is used here for its providers. The pattern '{count}' stands in the place of a
  // message key, so the description consists of the number alone.
  await openVideos(
    <PrimaryLandingCarousel
      data={{ entities, totalCount }}
      title="Skin"
      onViewAllPress={() => undefined}
      viewMoreTKey={'{count}' as MessageKey}
      testID="row"
    />,
  );
  // queryByTestId gives null for a missing card, and `?.` turns that into the undefined of the
  // second case.
  expect(screen.queryByTestId('row-view-all-card-description')?.textContent).toBe(more);
});
