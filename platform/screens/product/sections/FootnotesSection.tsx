/*
 * Prints a product's footnotes as markdown, or nothing when there are none. The look depends on
 * what the product has beside them: with related articles or products the section can take on
 * their background and a separator, and otherwise it gets its own top padding.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { useFootnotes } from '@/platform/components/markdown/footnotes/useFootnotes';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { platformConfigStore } from '@/platform/config/store';
import { rootTestID, useProductContext, useProductTheme } from '@/platform/screens/product/ProductContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

const { showSeparator } = platformConfigStore.platformConstants.product['footnotes-section'];
const { relatedSection, 'footnotes-section': look } = platformConfigStore.platformStyles.product;

/** The small print of a product */
export function FootnotesSection() {
  const { footnotes, relatedLearning, relatedProducts } = useProductContext().product;
  const backgroundColor = useProductTheme()?.colors?.relatedBackground;
  const { customMD } = useFootnotes();
  // Stands after the hooks, so that they run in the same order on every render.
  if (!footnotes) return null;
  // Needs both the config switch and at least one related entry; two empty lists give false.
  const continuesRelated = showSeparator && Boolean(relatedLearning?.length || relatedProducts?.length);
  return (
    <View style={[styles.section, look.footnotes, continuesRelated ? [{ backgroundColor }, relatedSection] : look.paddingTop]}>
      {continuesRelated && <Separator style={styles.separator} />}
      <Markdown customStyles={customMD} testID={`${rootTestID}-footnotes`}>
        {footnotes}
      </Markdown>
    </View>
  );
}

/**
 * The separator's negative margin pulls it up by 24, and the same amount below it keeps the text
 * clear of the line.
 */
const styles = StyleSheet.create({
  // In line with the comments above
  section: { paddingHorizontal: IS_TABLET_SCREEN ? 44 : 24 },
  separator: { marginTop: -24, marginBottom: 24 },
});
