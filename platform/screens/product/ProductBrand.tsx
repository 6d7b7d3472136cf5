import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { rootTestID, useProductContext, useProductTheme } from './ProductContext';
import { useSidePadding } from './useSidePadding';

const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
const { title: titleFont } = platformConfigStore.platformFonts.product['product-brand'];
const { productNameColor } = platformConfigStore.platformStyles.product['product-brand'];
const testID = `${rootTestID}-brand`;

/** Whose product it is, and its name */
export function ProductBrand() {
  const { brand, name } = useProductContext().product;
  const { nameBrandBackground, headerBackground } = useProductTheme()?.colors ?? {};
  return (
    <View style={[styles.block, useSidePadding(), { backgroundColor: nameBrandBackground ?? headerBackground }]}>
      {(!isMonobrand || isZaqBrand) && brand?.name && (
        <Text type="body-bold" color="primaryBlack" style={styles.brand} testID={`${testID}-brand-text`}>
          {brand.name}
        </Text>
      )}
      <Text type={titleFont} color={productNameColor} accessibilityRole="header" testID={`${testID}-title`}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ block: { paddingBottom: 40 }, brand: { marginBottom: 12 } });
