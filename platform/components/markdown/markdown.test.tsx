/*
 * Renders texts and checks what a reader gets: the words, table cells, links, pictures, sizes and
 * footnote numbers. The helper show mounts the content in a test screen and waits for pending
 * work, and its change function swaps the content in place. The footnote cases rely on that,
 * because they follow one registry through several renders.
 */
import '@/testing/brand';
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen, within } from '@testing-library/react';
import type { ComponentProps, ReactNode } from 'react';
import { testScreen } from '@/testing/screen';
import { MarkdownFootnotes } from './footnotes/MarkdownFootnotes';
import { MarkdownFootnotesContextProvider } from './footnotes/MarkdownFootnotesContext';
import { Markdown } from './Markdown';

const show = async (content: ReactNode) => {
  const { TestScreen } = testScreen();
  const page = (shown: ReactNode) => <TestScreen>{shown}</TestScreen>;
  const { rerender, unmount } = render(page(content));
  // The registry sorts its references in a microtask. An awaited act lets that run and React
  // render the result, without which the numbers might not be there yet. The change function below
  // awaits for the same reason.
  await act(async () => undefined);
  return { change: (next: ReactNode) => act(async () => rerender(page(next))), unmount };
};

const textOf = (testID: string) => screen.getByTestId(testID).textContent;

// Each pair is a source and the text content it leaves. Block tags turn into line breaks and table
// cells into a wide space, while asterisks and carets that close nothing stay as typed. Null has
// to behave like an empty text.
test.each([
  ['<div style="color:red">TO DO</div>', 'TO DO'],
  ['<p>One<br>two</p><p>Three</p>', 'One\ntwo\n\nThree'],
  ['<!-- From a mail --><p>One</p>', 'One'],
  ['<style>p { margin: 0 }</style><p class=MsoNormal><![if !vml]>One<![endif]><o:p></o:p></p>', 'One'],
  ['<table><tr><td><p>Rose</p></td><td><p>Fair</p></td></tr></table>', 'Rose\u2003Fair'],
  ['<table><tr><td>Rose</td></tr><tr><td></td></tr><tr><td>Plum</td></tr></table>', 'Rose\nPlum'],
  ['<div>One</div><div><br></div><div>Two</div>', 'One\n\nTwo'],
  ['**SPF 50(+)**를, 新作**「口紅」**を', 'SPF 50(+)를, 新作「口紅」を'],
  ['95%*가 만족, 92%*가 추천', '95%*가 만족, 92%*가 추천'],
  ['Before <script>alert("no")</script> after', 'Before  after'],
  ['<script>\nalert(1)\n\nalert(2)\n</script>\n\nAfter', 'After'],
  ['Half <b>bold, *never closed', 'Half bold, *never closed'],
  ['~~old~~ H^2^O &amp; 2^nd floor', 'old H2O & 2^nd floor'],
  ['[a link without an end](https://', '[a link without an end](https://'],
  ['    Indented by chance', 'Indented by chance'],
  ['|a|b|\n|-|-|\n|1|', 'ab1'],
  [null, ''],
])('of %j people read %j', async (source, text) => {
  await show(<Markdown testID="text">{source}</Markdown>);
  expect(textOf('text')).toEqual(text);
});

// The inner table becomes a grid, the outer one just text around it. Rose covers column 0 of two
// rows, so the blank cell below goes to column 1 and Balm to column 2. Its span of 99 is cut to
// 50, which makes the grid 52 columns wide, and the columns that are empty in every row are
// dropped again, leaving three.
test('a table from an office program keeps its columns, also with joined cells and inside one that arranges a mail', async () => {
  const rows = [
    '<td><p class=MsoNormal>Shade</p></td>\n<td>Day</td><td>Night</td>',
    '<td rowspan=2>Rose</td><td colspan="2">Gel | oil \\</td>',
    '<td><br></td><td colspan=99><a href="https://a.test">Balm</a></td>',
  ];
  const table = `Before<table border=1><tbody>\n\n${rows.map((row) => `<tr>${row}</tr>`).join('\n')}</tbody></table>`;
  await show(<Markdown testID="text">{`<table><tr><td>Dear all</td></tr><tr><td>${table}</td></tr></table>After`}</Markdown>);
  const shown = screen.getAllByRole('row').map(({ children }) => Array.from(children, ({ textContent }) => textContent));
  expect(shown).toEqual([
    ['Shade', 'Day', 'Night'],
    ['Rose', 'Gel | oil \\ ', ''],
    ['', '', 'Balm'],
  ]);
  // The arranging table leaves its words and the space between them, and the text after it is
  // still there.
  expect(textOf('text')).toMatch(/^Dear all\s+Before.*After$/s);
});

test('only links to pages, mail addresses and telephones can be followed', async () => {
  const addresses = [
    '/lessons/list',
    'https://a.test',
    'mailto:a@a.test',
    'javascript:alert(1)',
    'JavaScript:alert(1)',
    'file:///etc',
    'data:text/html,x',
    '#_ftn1',
  ];
  // Both spellings of a link must be judged alike, so every address is written once as Markdown
  // and once as a tag.
  const links = addresses.flatMap((address, index) => [`[link ${index}](${address})`, `<a class=x href='${address}'>tag ${index}</a>`]);
  // The entity stands for the letter s, so the address has to be decoded before it is judged. The
  // second tag is never closed and therefore must not become a link, though its address would do.
  const sneaky = '<a href="java&#115;cript:alert(1)">hidden</a>, <a href="https://a.test">without an end';
  await show(<Markdown testID="text">{[...links, sneaky].join(' ')}</Markdown>);
  expect(screen.getAllByRole('link').map(({ textContent }) => textContent)).toEqual([
    'link 0',
    'tag 0',
    'link 1',
    'tag 1',
    'link 2',
    'tag 2',
  ]);
  // A refused address costs the link but not its words.
  expect(textOf('text')).toContain('link 3 tag 3 link 4 tag 4 link 5 tag 5 link 6 tag 6 link 7 tag 7 hidden, without an end');
});

test('pictures in HTML are shown, with their links, where they can be loaded', async () => {
  await show(
    <Markdown>{'One <a href="/lessons/list"><img alt="Rose" src="https://a.test/1.png"></a> <img src="file:///C:/2.png"> two'}</Markdown>,
  );
  // The picture with the file address is dropped, which leaves one, and that must still sit inside
  // its link.
  expect(screen.getAllByRole('img')).toHaveLength(1);
  expect(within(screen.getByRole('link')).getByRole('img', { name: 'Rose' })).toBeTruthy();
});

test('a style for bold text keeps the size of a heading', async () => {
  await show(<Markdown customStyles={{ bold: { fontSize: 12, color: 'red' } }}>{'## Less **line**\n\nAnd **more**'}</Markdown>);
  // The bold word in the heading is compared with its parent, so the check holds for any
  // configured heading size. In the paragraph the custom 12 applies.
  const sizeOf = (element: HTMLElement) => getComputedStyle(element).fontSize;
  const [inHeading, inText] = ['line', 'more'].map((text) => screen.getByText(text));
  expect([sizeOf(inHeading!), sizeOf(inText!)]).toEqual([sizeOf(inHeading!.parentElement!), '12px']);
});

/**
 * The query variant gives an empty list when there are no references, where the getter used for
 * the notes would throw.
 */
const references = () => screen.queryAllByTestId(/footnote-ref-\d+-text$/).map(({ textContent }) => textContent);
const notes = () =>
  within(screen.getByTestId('notes'))
    .getAllByRole('listitem')
    .map(({ textContent }) => textContent);

test('footnotes are numbered as they stand on the page, whatever comes and goes', async () => {
  // The first text names a, b and a again, which makes three numbers, and note A is listed twice.
  // Its note for b stands in the last text, which has no reference itself.
  const first = <Markdown key="first">{'One[^a] two[^b] one again[^a]\n\n[^a]: Note A, see [^a]'}</Markdown>;
  const second = <Markdown key="second">{'Mine[^a]\n\n[^a]: Another A'}</Markdown>;
  const last = <Markdown key="last">{'[^b]: Note B from the last text'}</Markdown>;
  const page = (...texts: ReactNode[]) => (
    <MarkdownFootnotesContextProvider>
      {texts}
      <MarkdownFootnotes testID="notes" />
    </MarkdownFootnotesContextProvider>
  );
  const { change } = await show(page(first, last));
  expect(references()).toEqual(['1', '2', '3']);
  expect(notes()).toEqual(['1Note A, see ', '2Note B from the last text', '3Note A, see ']);

  // The new text goes in front, so its reference becomes 1 and the others move up to 2, 3 and 4.
  // Both texts define a, and the note of the reference's own text has to win.
  await change(page(second, first, last));
  expect(references()).toEqual(['1', '2', '3', '4']);
  expect(notes()[0]).toBe('1Another A');

  // The references and notes of the removed texts must leave the registry with them.
  await change(page(second));
  expect([references(), notes()]).toEqual([['1'], ['1Another A']]);
});

test('without a provider each screen counts on its own, on every visit', async () => {
  // The registry is found by the identity of this object, so two separate stubs stand for two
  // screens. The listener stub returns an unsubscribe function, as the real one does.
  const navigation = () => ({ addListener: () => () => undefined }) as unknown as ComponentProps<typeof NavigationContext>['value'];
  const [home, story] = [navigation(), navigation()];
  const text = 'One[^1] two[^2]';
  const screens = (...visited: (typeof home)[]) =>
    visited.map((value, index) => (
      <NavigationContext key={index} value={value}>
        <Markdown>{text}</Markdown>
        <Markdown>{text}</Markdown>
      </NavigationContext>
    ));
  const { change } = await show(screens(home, story));
  // Two texts with two references each make four per screen, and the second screen starts again at
  // 1.
  expect(references()).toEqual(['1', '2', '3', '4', '1', '2', '3', '4']);
  await change(null);
  // The same home object leads back to the same registry. Counting from 1 to 4 again shows that
  // the references of the first visit were removed when it was unmounted.
  await change(screens(home));
  expect(references()).toEqual(['1', '2', '3', '4']);
});
