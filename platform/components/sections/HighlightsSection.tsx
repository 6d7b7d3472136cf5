/*
 * Shows highlights as themed Markdown inside the common titled frame. Both accepted forms are
 * reduced to one Markdown string first, so a single renderer and one set of colours serve them.
 */
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { TitledSection } from './TitledSection';

type Props = {
  title: string;
  /** Entries of a list, or one text */
  highlights: readonly string[] | string;
  themed: Themed;
  testID?: string;
};

/** What somebody will learn here */
export function HighlightsSection({ title, highlights, themed, testID = '' }: Props) {
  const { sectionText, sectionTextAccent, sectionTextAccentBullet } = themed?.colors ?? {};
  // ['a', 'b'] becomes '* a\n* b\n', a bullet list. An empty array gives an empty string, which
  // leaves the title without a Markdown block.
  const text = typeof highlights === 'string' ? highlights : highlights.map((highlight) => `* ${highlight}\n`).join('');
  return (
    <TitledSection title={title} themed={themed} testID={testID}>
      {text !== '' && (
        <Markdown
          customStyles={{
            body: { color: sectionText },
            quote: { borderColor: sectionTextAccent },
            bullet: { color: sectionTextAccentBullet },
            bold: { color: sectionTextAccent },
          }}
          testID={`${testID}-item`}
        >
          {text}
        </Markdown>
      )}
    </TitledSection>
  );
}
