/*
 * Shows a markdown description under a title, with the text colour taken from the section's theme.
 * A `testID` of 'about' marks the section, and 'about-body' the text.
 */
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { TitledSection } from './TitledSection';

type Props = { title: string; description: string; themed: Themed; testID?: string };

/** What an item is about */
export const AboutSection = ({ title, description, themed, testID = '' }: Props) => (
  <TitledSection title={title} themed={themed} testID={testID}>
    <Markdown customStyles={{ body: { color: themed?.colors?.sectionText } }} testID={`${testID}-body`}>
      {description}
    </Markdown>
  </TitledSection>
);
