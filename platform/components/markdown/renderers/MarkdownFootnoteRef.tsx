/*
 * Shows the number of a footnote where the text refers to it, and scrolls to the note on a press.
 * The number does not come from the text: the component registers its view under an id of its own
 * and reads the place of that id in the registry's list.
 */
import { useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import type { HostInstance, Insets } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { useFootnotesRegistry } from '@/platform/components/markdown/footnotes/MarkdownFootnotesContext';
import { useMarkdownContext } from '@/platform/components/markdown/MarkdownContext';
import type { MarkdownNode } from '@/platform/components/markdown/parseMarkdown';
import { mdStyles } from '@/platform/components/markdown/styles';
import { useScrollIntoView } from '@/platform/components/page/ScrollIntoView';
import { type Flow, raisedStyle } from './flow';

/** The number of a note, which leads to it */
export function MarkdownFootnoteRef({ node, flow }: { node: MarkdownNode; flow: Flow }) {
  const registry = useFootnotesRegistry();
  const { textId, footnotesRefMeta: meta, testID = '' } = useMarkdownContext();
  const scrollIntoView = useScrollIntoView();
  const view = useRef<HostInstance>(null);
  const id = useId();
  const label = node.content;

  // A layout effect runs once the ref is set and before painting. What addReference returns serves
  // React as the clean-up, on unmounting and before a changed label or text registers anew.
  useLayoutEffect(
    () => (view.current ? registry.addReference({ id, ref: view.current, textId, label, meta }) : undefined),
    [registry, id, textId, label, meta],
  );
  // Before the registration findIndex gives -1, so the number is 0 and nothing is shown; index 2
  // shows 3.
  const number = useSyncExternalStore(registry.subscribe, () => registry.footnotesRefs.findIndex((one) => one.id === id) + 1);

  const mark = `${testID}-footnote-ref-${number}`;
  return (
    <TouchableOpacity
      ref={view}
      accessibilityRole="link"
      hitSlop={mdStyles.footnoteRefHitSlop as Insets}
      onPress={() => scrollIntoView(registry.noteViews.get(id) ?? null)}
      testID={mark}
    >
      <Text style={[mdStyles.superscript, raisedStyle(flow)]} testID={`${mark}-text`}>
        {number || ''}
      </Text>
    </TouchableOpacity>
  );
}
