import '@/testing/brand';
import { render, screen } from '@testing-library/react';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { createRecordingScreen } from '@/testing/recordingScreen';
import type { MessageKey } from '@/platform/translations/messages';
import { LessonsCarousel } from './LessonsCarousel';
import { toOffset, toPage } from './pageOffsets';
import { SectionCardSwiper } from './SectionCardSwiper';
import { VideosCarousel } from './VideosCarousel';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
afterEach(() => void (document.documentElement.dir = ''));

test.each([
  ['ltr', 2, 800, [540, 1], [600, undefined], [640, 2]],
  ['rtl', 2, -800, [-540, 1], [-600, undefined], [-640, 2]],
])('read %s, page %d lies at %d', (direction, page, offset, ...scrolled) => {
  document.documentElement.dir = direction;
  expect(toOffset(page, 5, 400)).toBe(offset);
  expect(toPage(offset, 5, 400)).toBe(page);
  scrolled.forEach(([position, reached]) => expect(toPage(position!, 5, 400)).toBe(reached));
  expect(toPage(0, 5, 0)).toBeUndefined();
});

const lessons = (count: number): CardItem[] =>
  Array.from({ length: count }, (_, index) => ({ id: String(index), uuid: String(index), bundle: 'Course', name: `Lesson ${index}` }));

test('the last card counts the lessons that the row leaves out, in the words of any message', async () => {
  const { wrapper } = await createRecordingScreen();
  const show = (count: number, totalCount: number, viewMoreTKey?: MessageKey) => (
    <LessonsCarousel
      title="New"
      data={{ lessons: lessons(count), totalCount }}
      viewMoreTKey={viewMoreTKey}
      onViewAllPress={jest.fn()}
      testID="row"
    />
  );
  const { rerender } = render(show(6, 12), { wrapper });
  const more = () => screen.queryByTestId('row-view-all-card-description')?.textContent;
  expect(more()).toBe('View 7 more lessons');
  rerender(show(6, 12, 'landingSlider.placeholders.viewMore.message'));
  expect(more()).toBe('View 7 more courses');
  rerender(show(5, 12));
  expect(more()).toBeUndefined();
  rerender(show(0, 0));
  expect(screen.getByTestId('row-awesome-card-subMessage').textContent).toBe('New lessons will appear here soon.');
});

test('a row without cards shows nothing, unless they are on their way', async () => {
  const { wrapper } = await createRecordingScreen();
  const { container, rerender } = render(<SectionCardSwiper data={[]} title="New" />, { wrapper });
  expect(container.textContent).toBe('');
  rerender(<SectionCardSwiper data={[]} title="New" loading />);
  expect(container.textContent).toBe('New');

  const films = { data: { videos: lessons(7) }, title: 'Films', onViewAllPress: jest.fn(), testID: 'films' };
  rerender(<VideosCarousel {...films} loading />);
  expect(container.textContent).toBe('');
  rerender(<VideosCarousel {...films} />);
  screen.getByText('Lesson 0');
  // Nobody knows how many more there are.
  expect(screen.queryByTestId('films-view-all-card')).toBeNull();
});
