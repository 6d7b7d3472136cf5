/*
 * Shows the demo instructions, if the product has any, above an accordion of questions. Which
 * question section is open, and the ref to its header, live in the product context, so other parts
 * of the page can share them.
 */
import { StyleSheet, View } from 'react-native';
import { FAQAccordion } from '@/platform/components/faq/FAQAccordion';
import { HowToDemoSection } from './demo/HowToDemoSection';
import { rootTestID, useProductContext, useProductTheme } from './ProductContext';
import { useFAQSections } from './useFAQSections';

/** How to show the product to somebody, and what they may ask */
export function DemoFaq() {
  const { product, isComplete, activeFaqSection, setActiveFaqSection, accordionRef } = useProductContext();
  const themed = useProductTheme();
  const sections = useFAQSections(product);
  // Stands after the hooks, which React needs to run in the same order on each render, also while
  // the product is incomplete.
  if (!isComplete) return null;
  return (
    <View style={styles.section}>
      {product.howToDemo && <HowToDemoSection howToDemo={product.howToDemo} />}
      <FAQAccordion
        sections={sections}
        activeSection={activeFaqSection}
        onActiveSectionChange={setActiveFaqSection}
        themed={themed}
        useAE
        ref={accordionRef}
        testID={`${rootTestID}-accordion`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginTop: 64 } });
