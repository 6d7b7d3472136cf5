/*
 * Shows the product's name as the page header, with the brand's name above it where the build
 * calls for that. Fonts and colors come from the build's configuration, read once at module load,
 * while the background follows the theme of the product's brand.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import { rootTestID, useProductContext, useProductTheme } from './ProductContext';
import { useSidePadding } from './useSidePadding';

const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
const { title: titleFont } = platformConfigStore.platformFonts.product['product-brand'];
const { productNameColor } = platformConfigStore.platformStyles.product['product-brand'];
const testID = `${rootTestID}-brand`;

/** Whose product it is, and its name */
export function ProductBrand({ onBrandPress }: { onBrandPress?: () => void }) {
  const { brand, name } = useProductContext().product;
  const { nameBrandBackground, headerBackground } = useProductTheme()?.colors ?? {};
  // The brand line is left out in a build of one brand, unless that is the Zaq build, and wherever
  // the brand has no name. Without onBrandPress it stays visible but cannot be pressed, as in
  // OrientableSection, which passes none. A theme without a background for this block uses that of
  // the header.
  return (
    <View style={[styles.block, useSidePadding(), { backgroundColor: nameBrandBackground ?? headerBackground }]}>
      {(!isMonobrand || isZaqBrand) && brand?.name && (
        <TouchableOpacity
          disabled={!onBrandPress}
          onPress={onBrandPress}
          hitSlop={{ top: 8, bottom: 8, left: 2, right: 2 }}
          style={styles.brand}
          testID={`${testID}-subtitle`}
        >
          <Text type="body-bold" color="primaryBlack" testID={`${testID}-brand-text`}>
            {brand.name}
          </Text>
        </TouchableOpacity>
      )}
      <Text type={titleFont} color={productNameColor} accessibilityRole="header" testID={`${testID}-title`}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ block: { paddingBottom: 40 }, brand: { alignSelf: 'flex-start', marginBottom: 12 } });
