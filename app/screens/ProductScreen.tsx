import { platformConfigStore } from '@/platform/config/store';
import { ProductComponents as Product } from '@/platform/screens/product/ProductComponents';
import { ProductScreenWrapper } from '@/platform/screens/product/ProductScreenWrapper';

const { showComments } = platformConfigStore.featureToggle;

/** The page of a product */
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
