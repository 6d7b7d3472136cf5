/*
 * Renders whole paragraph lists and checks what reaches the page. The brand import stands first
 * because the paragraph modules read the platform configuration while they load.
 */
import '@/testing/brand';
import { act, render, screen } from '@testing-library/react';
import { ThemeScreenID } from '@/platform/constants/screens';
import { testScreen } from '@/testing/screen';
import type { Paragraph } from './paragraph';
import { Paragraphs } from './Paragraphs';

/**
 * The empty async `act` lets pending promises and the updates they cause settle before a test
 * looks at the page.
 */
const show = async (...paragraphs: Paragraph[]) => {
  const { TestScreen } = testScreen();
  const page = <Paragraphs paragraphs={paragraphs} themeScreenID={ThemeScreenID.ArticleDetails} testID="article" />;
  render(<TestScreen>{page}</TestScreen>);
  await act(async () => undefined);
};

const pictures = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ id: String(id), type: 'Image', image: { url: `/${id}.jpg`, caption: `Picture ${id}` } }));

// Seven pictures go in, and the carousel's `maxMediaCount` of 5 caps the pages.
test('a gallery has five pages at most', async () => {
  await show({ bundle: 'Media', media: pictures(7) });
  expect(screen.getAllByTestId(/^article-media-carousel-pagination-\d+$/)).toHaveLength(5);
});

test('a link is a button under a text, and nothing without one', async () => {
  const link = { url: '/lessons/list', text: 'Go to the courses' };
  await show(
    { bundle: 'ImageText', media: pictures(1), link },
    { bundle: 'ImageText', body: 'With a text', link },
    { bundle: 'ImageText', body: 'Without a label', link: { url: '/' } },
    { bundle: 'Text', body: '' },
    { bundle: 'Card', body: 'Of a kind that the app does not know' },
  );
  // Only the second paragraph has both a text and a label, so exactly one button is expected.
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual([link.text]);
  // The pattern matches `article` of a plain text and `article-body` of a picture's text. The
  // empty text and the unknown kind must add no entry.
  expect(screen.getAllByTestId(/^article(-body)?$/).map(({ textContent }) => textContent)).toEqual(['With a text', 'Without a label']);
});
