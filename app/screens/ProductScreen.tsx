import { platformConfigStore } from '@/platform/config/store';
import { ProductComponents as Product } from '@/platform/screens/product/ProductComponents';
import { ProductScreenWrapper } from '@/platform/screens/product/ProductScreenWrapper';

const { showComments } = platformConfigStore.featureToggle;

/** The page of a product: its name, pictures and text, how to show it to customers, questions about it, and what goes with it */
export const ProductScreen = () => (
  <ProductScreenWrapper>
    <Product.TopSeparator />
    <Product.OrientableSection />
    <Product.DemoFaq />
    <Product.RelatedSection />
    {showComments && <Product.ProductComments />}
    <Product.FootnotesSection />
  </ProductScreenWrapper>
);
