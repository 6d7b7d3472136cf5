/*
 * Draws a table whose column widths are estimated from the number of characters in the longest
 * cell, because each row is laid out by itself and knows nothing of the others. The rows of head
 * and body form one list, which is measured whole but at first shown only in part.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { MarkdownNode } from '@/platform/components/markdown/parseMarkdown';
import { useFirstFew } from '@/platform/components/markdown/useFirstFew';
import { colors } from '@/platform/config/assets';
import { MarkdownImage } from './MarkdownImage';
import { MarkdownText } from './MarkdownText';

/**
 * Counts the characters of a node and of all beneath it, the alternative text of pictures
 * included.
 */
const lengthOf = ({ content, children }: MarkdownNode): number =>
  children.reduce((length, child) => length + lengthOf(child), content.length);

/** Enough for the longest text of a column, or for a few lines of it */
const widthFor = (length: number) => Math.min(Math.max(length * 8 + 24, 88), 240);

/** A table as wide as its texts want it. Wider ones than the page scroll sideways. */
export function MarkdownTable({ node }: { node: MarkdownNode }) {
  const rows = node.children.flatMap(({ children }) => children);
  // The first row sets the number of columns, and a cell missing further down counts as 0. A
  // longest text of 5 characters gives the minimum of 88, one of 10 gives 104, and from 27 on it
  // is 240. All rows count, not just those shown, so the columns don't move when the rest appears.
  const widths = rows[0]?.children.map((_, column) =>
    widthFor(rows.reduce((longest, { children }) => Math.max(longest, children[column] ? lengthOf(children[column]) : 0), 0)),
  );
  const shownRows = useFirstFew(rows);
  return (
    <ScrollView horizontal contentContainerStyle={styles.table}>
      <View role="table" style={styles.rows}>
        {shownRows.map((row) => (
          <View key={row.key} role="row" style={styles.row}>
            {row.children.map((cell, column) => (
              <View
                key={cell.key}
                role={cell.type === 'th' ? 'columnheader' : 'cell'}
                style={[styles.cell, cell.type === 'th' && styles.header, { width: widths?.[column] }]}
              >
                {cell.children.map((child) =>
                  child.type === 'image' ? (
                    <MarkdownImage key={child.key} node={child} isSmall />
                  ) : (
                    <MarkdownText key={child.key} node={child} parent={[cell]} />
                  ),
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * A narrow table is stretched to the page. The cells of a row share the spare width equally, so
 * columns stay in line while all rows have the same number of cells.
 */
const styles = StyleSheet.create({
  table: { minWidth: '100%' },
  rows: { flexGrow: 1 },
  row: { flexDirection: 'row' },
  cell: { flexGrow: 1, paddingVertical: 12, paddingEnd: 24, borderBottomWidth: 1, borderColor: colors.borderDark },
  header: { borderBottomWidth: 2, borderColor: colors.primaryBlack },
});
