/*
 * Gathers the sections of the product page in one object. The sections that read the product
 * context must be rendered inside its provider; TopSeparator needs only a color.
 */
import { View } from 'react-native';
import { DemoFaq } from './DemoFaq';
import { OrientableSection } from './OrientableSection';
import { ProductComments } from './ProductComments';
import { RelatedSection } from './RelatedSection';
import { FootnotesSection } from './sections/FootnotesSection';

const TopSeparator = ({ screenBackgroundColor }: { screenBackgroundColor?: string }) => (
  <View style={{ height: 24, backgroundColor: screenBackgroundColor }} />
);

/** What a build puts its product page together from */
export const ProductComponents = { TopSeparator, OrientableSection, DemoFaq, RelatedSection, ProductComments, FootnotesSection };
