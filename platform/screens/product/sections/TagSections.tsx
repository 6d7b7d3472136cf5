/*
 * Shows what kind of product this is: skin types, concerns, fragrance family and fragrance type,
 * all picked from one list in the product's summary by their product type. Some are plain names
 * joined by commas, others are tags that open a product list filtered by that tag and by the
 * product's brand and category. The sections for family and type draw their title even when
 * nothing is found, so whoever places them has to check for content first.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductFacetField } from '@/platform/api/generated/schema';
import { Text } from '@/platform/components/elementary/Text';
import { TypeTagAE } from '@/platform/components/subnavigation/TypeTag';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { productTypeToFacet } from '@/platform/constants/filters';
import { productsRoutes } from '@/platform/constants/routes';
import { pushPage } from '@/platform/navigation/openPage';
import { type Product, useProductContext } from '@/platform/screens/product/ProductContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { ProductSection } from './ProductSection';

type SectionProps = { testID: string };
type TypeTag = NonNullable<NonNullable<Product['summary']>['types']>[number];

/**
 * Look of the concern tags, set by the config; the family tags have their own colour below.
 */
const { tag: concernStyle } = platformConfigStore.platformStyles.product['who-its-for-section'];

/** What the product is, of one kind: its skin types, its fragrance family… */
export const getTypes = ({ summary }: Product, productType: ProductFacetField): TypeTag[] =>
  summary?.types?.filter((type) => type.productType === productType) ?? [];

/** Opens the list of what the brand has of the same kind. */
function useProductTagPress(): (tag: TypeTag) => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { brand, category } = useProductContext().product;
  return ({ id, productType }) => {
    // Without an id or a type there is nothing to filter by, so the press does nothing.
    if (!id || !productType) return;
    // A tag with id 7 on a product of brand 3 without a category gives ['7'] under the tag's facet
    // and [3] under brand; spreading a missing value adds nothing. The exclamation mark only
    // quiets the compiler, so a product type used for tags needs an entry in productTypeToFacet.
    const facets = {
      [productTypeToFacet[productType]!]: [String(id)],
      ...(brand && { brand: [brand.id] }),
      ...(category && { productCategory: [category.id] }),
    };
    pushPage(navigation, { route: productsRoutes.PRODUCTS, params: { facets, categoryId: category?.id } });
  };
}

/**
 * The tags of one row share a style and an analytics id; the source name tells them apart.
 */
type TagsProps = { tags: readonly TypeTag[]; style: StyleProp<ViewStyle>; analyticsID: string; testID: string };

/**
 * A tag without a name is not drawn but still counts in the index: if the second of three has
 * none, the test ids end in 0 and 2. Analytics gets the source name, or the shown name when that
 * is missing.
 */
function Tags({ tags, style, analyticsID, testID }: TagsProps) {
  const open = useProductTagPress();
  return (
    <View style={styles.tags}>
      {tags.map(
        (tag, index) =>
          tag.name && (
            <TypeTagAE
              key={tag.id}
              label={tag.name}
              onPress={() => open(tag)}
              style={style}
              analyticsID={analyticsID}
              analyticsParams={{ sourceName: tag.sourceName || tag.name }}
              testID={`${testID}-tag-${index}`}
            />
          ),
      )}
    </View>
  );
}

/**
 * Two types named Dry and Oily read as "Dry, Oily".
 */
const Names = ({ types, testID }: { types: readonly TypeTag[]; testID: string }) => (
  <Text type="body" testID={`${testID}-subtitle`}>
    {types.map(({ name }) => name).join(', ')}
  </Text>
);

/**
 * The two halves are independent, so a product with concerns alone shows no line of skin types.
 */
export function WhoItsForSection({ testID }: SectionProps) {
  const { product } = useProductContext();
  const { f } = useTranslations();
  const skinTypes = getTypes(product, ProductFacetField.SkinType);
  const concerns = getTypes(product, ProductFacetField.ConsumerConcern);
  return (
    <ProductSection title={f('pages.productDetails.sectionNames.whoItsFor')} testID={testID}>
      {skinTypes.length > 0 && <Names types={skinTypes} testID={testID} />}
      {concerns.length > 0 && <Tags tags={concerns} style={concernStyle} analyticsID="whoitsfor-tag" testID={testID} />}
    </ProductSection>
  );
}

export function FamilySection({ testID }: SectionProps) {
  const { f } = useTranslations();
  // Nameless families go before the tags are drawn, which keeps the indexes in the test ids
  // without gaps. The check in sectionOrder.ts asks for a name in the same way.
  const families = getTypes(useProductContext().product, ProductFacetField.FragranceFamily).filter(({ name }) => name);
  return (
    <ProductSection title={f('pages.productDetails.sectionNames.fragranceFamily')} testID={testID}>
      <Tags tags={families} style={{ backgroundColor: colors.tag3 }} analyticsID="family-tag" testID={testID} />
    </ProductSection>
  );
}

/**
 * Names only, with nothing to press, unlike the family.
 */
export function TypeSection({ testID }: SectionProps) {
  const { f } = useTranslations();
  const flavors = getTypes(useProductContext().product, ProductFacetField.FragranceFlavor);
  return (
    <ProductSection title={f('pages.productDetails.sectionNames.fragranceType')} testID={testID}>
      <Names types={flavors} testID={testID} />
    </ProductSection>
  );
}

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
