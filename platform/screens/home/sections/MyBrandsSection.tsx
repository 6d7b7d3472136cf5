/*
 * Shows the brands of the home page as a title over a horizontal list, and opens a brand's page on
 * a press. The brands come from the home context, are narrowed and ordered by chooseBrands, and
 * reach the tiles through BrandList, which is Brands wrapped for analytics. Where no brand is left
 * to show, MissingPart takes the place of the whole section.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { FlatList, Platform, StyleSheet, View } from 'react-native';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { withCarouselAnalyticsContext, withSliderAnalyticsContext } from '@/platform/analytics/wrappers/sliders';
import type { Maybe } from '@/platform/api/generated/schema';
import type { BrandTeaserFragment } from '@/platform/api/operations';
import { useSlideStart } from '@/platform/components/carousels/useSlideStart';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { EmptyValue_AE } from '@/platform/constants/limits';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { homeRoutes } from '@/platform/constants/routes';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { rootTestID } from '@/platform/screens/home/testIds';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { BrandTile } from './BrandTile';
import { MissingPart } from './MissingPart';

const { backgroundColor = colors.primary4 } = platformConfigStore.platformConstants.home['my-brands-section'];

const testID = `${rootTestID}-brands`;

// The academy is the house itself.
const shownBrands = new Set<Maybe<string>>(Object.values(BrandUUID).filter((uuid) => uuid !== BrandUUID.UlvoZevuriv));

/**
 * The filter makes a new array, so the sort, which works in place, leaves the list in the home
 * context as it was. Lower weights come first and a missing weight counts as 0: weights 5, none
 * and 2 come out as none, 2, 5. A brand without a uuid is dropped, because the set holds only
 * known ids.
 */
const chooseBrands = (brands: readonly BrandTeaserFragment[] = []): BrandTeaserFragment[] =>
  brands.filter(({ uuid }) => shownBrands.has(uuid)).sort((one, other) => (one.weight ?? 0) - (other.weight ?? 0));

export function MyBrandsSection() {
  const { f } = useTranslations();
  // A null list is turned into undefined, because the default parameter of chooseBrands steps in
  // for undefined but not for null.
  const brands = chooseBrands(useHomeContext().data?.brands?.items ?? undefined);
  // If brands arrived but none passed the filter, data.brands is still defined and MissingPart
  // draws nothing. Its loading sign and its retry appear only while that part is undefined.
  if (!brands.length) return <MissingPart name="brands" />;
  return (
    <View style={styles.section} testID={testID}>
      <Text
        type={screenSized({ small: 'heading-xs', default: 'heading-s' })}
        color="primary2"
        accessibilityRole="header"
        style={styles.title}
      >
        {f('pages.home.sections.brands.title')}
      </Text>
      <BrandList brands={brands} sliderName_AE="MyBrands" sliderType_AE="homebrands" sliderScreenSubtype_AE={EmptyValue_AE} />
    </View>
  );
}

/**
 * MyBrandsSection passes no onSlide, so it is optional here and left to the wrappers around this
 * component.
 */
function Brands({ brands, onSlide }: { brands: BrandTeaserFragment[]; onSlide?: () => void }) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { sendAE_CarouselUsed } = useAnalyticsInteractionEvents();
  const open = (brand: BrandTeaserFragment) => {
    // The event is not awaited, so the brand's page opens without waiting for it.
    void sendAE_CarouselUsed(homeRoutes.BRAND_PAGE, { ...brand, brand });
    navigation.navigate(homeRoutes.BRAND_PAGE, { brandId: brand.id });
  };
  return (
    <FlatList
      {...useSlideStart(onSlide)}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={brands}
      keyExtractor={({ uuid, id }) => uuid ?? id}
      // The browser's list takes offsets from right to left for none at all, and would not render what comes next.
      initialNumToRender={Platform.OS === 'web' && isRightToLeft() ? brands.length : 4}
      renderItem={({ item, index }) => (
        <BrandTile data={item} onPress={() => open(item)} style={styles.tile} testID={`${testID}-item-${index}`} />
      )}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Wrapped once at module level. Wrapping inside MyBrandsSection would give React a new component
 * type on each render, and the list would be remounted and lose its scroll position.
 */
const BrandList = withSliderAnalyticsContext(withCarouselAnalyticsContext(Brands), 'Carousel');

const styles = StyleSheet.create({
  section: { paddingVertical: 64, backgroundColor },
  title: { textAlign: 'center' },
  // Brands that leave room stand in the middle, below their title.
  list: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: screenSized({ default: 24, tablet: 68 }),
    marginTop: screenSized({ default: 24, tablet: 40 }),
  },
  tile: { marginHorizontal: screenSized({ default: 4, tablet: 8 }) },
});
