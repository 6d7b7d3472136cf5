import { StyleSheet, View } from 'react-native';
import { FAQAccordion } from '@/platform/components/faq/FAQAccordion';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { HowToDemoSection } from './demo/HowToDemoSection';
import { rootTestID, useProductContext, useProductTheme } from './ProductContext';
import { useFAQSections } from './useFAQSections';

/** How to show the product to somebody, and what they may ask */
export function DemoFaq() {
  const { product, isComplete, activeFaqSection, setActiveFaqSection, accordionRef } = useProductContext();
  const { isLandscape } = useOrientationContext();
  const themed = useProductTheme();
  const sections = useFAQSections(product);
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
        style={[styles.faq, IS_TABLET_SCREEN && { paddingTop: isLandscape ? 64 : 56 }]}
        ref={accordionRef}
        testID={`${rootTestID}-accordion`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 64 },
  faq: { paddingHorizontal: IS_TABLET_SCREEN ? 48 : 24, paddingTop: 40, paddingBottom: 64 },
});
