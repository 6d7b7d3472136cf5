/*
 * Lists the fonts configured for each component, with a sample text in each style. The nested
 * configuration is flattened into pairs of path and style name, and each pair becomes one example.
 */
import { Text } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';
import type { TextStyles } from '@/platform/config/types/textStyles';
import { Example } from '@/platform/gallery/Example';

type Choice = string | (() => Choice) | { [name: string]: Choice };

/** The leaves of a component's record, with the way that leads to them */
const leaves = (choice: Choice, path: string): [path: string, style: string][] => {
  // Under `Card`, `{ title: { big: 'body' } }` gives `['Card.title.big', 'body']`. An empty record
  // gives no pairs.
  if (typeof choice === 'string') return [[path, choice]];
  // A function is called without arguments and adds no step to the path.
  if (typeof choice === 'function') return leaves(choice(), path);
  return Object.entries(choice).flatMap(([name, inner]) => leaves(inner, `${path}.${name}`));
};

export function ComponentFonts() {
  const styles: Partial<Record<string, TextStyles[keyof TextStyles]>> = platformConfigStore.textStyles;
  // Paths that end in `.color` are dropped before a text style is looked up for them. The path
  // serves as key and caption.
  return Object.entries(platformConfigStore.platformFonts as object as Record<string, Choice>).flatMap(([component, choice]) =>
    leaves(choice, component)
      .filter(([path]) => !path.endsWith('.color'))
      .map(([path, style]) => (
        <Example key={path} name={path} note={style}>
          <Text style={styles[style]}>Radiant skin</Text>
        </Example>
      )),
  );
}
