/*
 * Lists the notes that the references of a page name, in the order of those references, and
 * renders nothing if there are none. It subscribes to the registry and looks up the note of each
 * reference again whenever the registry publishes a new order. In return it gives the registry a
 * view for each note as a target for scrolling.
 */
import { useSyncExternalStore } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commonStyles, gaps } from '@/platform/components/elementary/commonStyles';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { renderBlocks } from '@/platform/components/markdown/MarkdownBlocks';
import { MarkdownContext } from '@/platform/components/markdown/MarkdownContext';
import { createMarkdownStyles } from '@/platform/components/markdown/styles';
import { platformConfigStore } from '@/platform/config/store';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useFootnotesRegistry } from './MarkdownFootnotesContext';

type Props = {
  containerStyle?: StyleProp<ViewStyle>;
  useTopPadding?: boolean;
  /** Whether the page's content begins under the status bar, and so ends as much too low */
  useStatusbarInset?: boolean;
  testID?: string;
};

/** The notes of a page, numbered like the references to them */
export function MarkdownFootnotes({ containerStyle, useTopPadding = true, useStatusbarInset, testID }: Props) {
  const registry = useFootnotesRegistry();
  // The snapshot must stay the same array between changes, or React would render again and again.
  // The registry replaces footnotesRefs just before it notifies, and it does so for added notes
  // too, so a note that arrives after its reference still appears.
  const references = useSyncExternalStore(registry.subscribe, () => registry.footnotesRefs);
  const { top } = useSafeAreaInsets();
  const { isLandscape } = useOrientationContext();
  // The number is the place among all references, including those without a note. If the second of
  // three has none, the notes are numbered 1 and 3, so a gap remains and later numbers don't
  // shift.
  const notes = references.flatMap((reference, place) => {
    const note = registry.findNote(reference);
    return note ? { id: reference.id, number: place + 1, note } : [];
  });
  // Has to stay below the hooks, which must run in the same order on every render.
  if (notes.length === 0) return null;

  return (
    <MarkdownContext value={{ markdownStyles: noteStyles, textId: '' }}>
      <View
        role="list"
        style={[
          styles.block,
          useTopPadding && styles.topPadding,
          useStatusbarInset && { marginBottom: top },
          container,
          IS_TABLET_SCREEN && { paddingHorizontal: tabletPadding(isLandscape) },
          containerStyle,
        ]}
        testID={testID}
      >
        <Separator style={styles.rule} />
        {notes.map(({ id, number, note }) => (
          <View key={id} role="listitem" style={styles.note}>
            {/* Headers float over the top of a page: the note comes to stand below them. */}
            <View
              ref={(view) => {
                // The key is the id of the reference, not of the note, so a note that is named
                // twice has two views. React calls the returned function when the view goes away,
                // which keeps removed views out of the map.
                if (view) registry.noteViews.set(id, view);
                return () => void registry.noteViews.delete(id);
              }}
              style={[styles.anchor, { top: -top - HEADER_HEIGHT - gaps.xs }]}
            />
            <Text style={[noteStyles.body, styles.number]}>{number}</Text>
            <View style={styles.text}>{renderBlocks(note)}</View>
          </View>
        ))}
      </View>
    </MarkdownContext>
  );
}

/**
 * Read at render time, so it may stand below the component. With an inset of 40, a header of 56
 * and a gap of 8, an anchor would stand 104 above its note.
 */
const HEADER_HEIGHT = commonStyles.headerSize.height;
// On tablets the notes stand in the column of the text.
const { tabletPadding } = platformConfigStore.platformConstants.paragraphs['text-block'];
const container = platformConfigStore.platformStyles.markdown?.['markdown-footnotes']?.container;
const noteStyles = createMarkdownStyles(
  { body: platformConfigStore.textStyles['body-small'], paragraph: { marginBottom: gaps.xxs } },
  'primary3',
);

const styles = StyleSheet.create({
  block: { gap: gaps.xs },
  topPadding: { paddingTop: gaps.xl },
  rule: { width: 48, alignSelf: 'flex-start', marginBottom: gaps.xxs },
  note: { flexDirection: 'row' },
  anchor: { position: 'absolute' },
  number: { minWidth: gaps.xl },
  text: { flexShrink: 1, flexGrow: 1 },
});
