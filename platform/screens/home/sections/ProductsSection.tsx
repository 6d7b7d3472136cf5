/*
 * Shows the featured products of the home page in a card swiper, framed by the shared Section with
 * a button to the products screen. The products come ready from the home context, so there is no
 * query here, and the context's refreshing flag serves as the swiper's loading state.
 */
import { SectionCardSwiper } from '@/platform/components/carousels/SectionCardSwiper';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { homeRoutes } from '@/platform/constants/routes';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { rootTestID } from '@/platform/screens/home/testIds';
import { MissingPart } from './MissingPart';
import { Section } from './Section';
import { useExploreAll } from './useExploreAll';

const { backgroundColor } = platformConfigStore.platformConstants.home['my-products-section'];
/**
 * May be undefined, hence the optional reads below. An undefined font lets the defaults apply,
 * 'heading-xs' in Title and 'subtitle' in Section.
 */
const fonts = platformConfigStore.platformFonts.home['my-products-section'];

export function ProductsSection() {
  const { data, refreshing } = useHomeContext();
  const exploreAll = useExploreAll(homeRoutes.PRODUCTS);
  const products = data?.products?.items;
  // A list that arrived empty shows nothing, while one that is still undefined can show loading or
  // a retry. The hooks stand above this return because React needs them in the same order on each
  // render.
  if (!products?.length) return <MissingPart name="products" />;
  return (
    <Section
      backgroundColor={backgroundColor}
      title="pages.home.sections.products.brow"
      titleFont={fonts?.title}
      subtitle="pages.home.sections.products.title"
      subtitleFont={fonts?.subtitle}
      headerColors="primaryBlack"
      buttonText="pages.home.sections.products.button"
      buttonBackground={colors.buttonDefault1}
      buttonColor={colors.buttonDefault2}
      buttonAnalyticsId="products-explore"
      onPress={exploreAll}
      testID={`${rootTestID}-featured-products`}
    >
      <SectionCardSwiper
        data={products}
        loading={refreshing}
        sliderName_AE="Products"
        sliderType_AE="homeproducts"
        sliderScreenSubtype_AE={EmptyValue_AE}
        testID={`${rootTestID}-products`}
      />
    </Section>
  );
}
