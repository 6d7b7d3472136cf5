import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { BrandLandingQuery } from '@/platform/api/operations';
import { CardGrid, GRID_SIDE } from '@/platform/components/cards/CardGrid';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { brandsRoutes } from '@/platform/constants/routes';
import type { Brand } from '@/platform/screens/brand/brandTabs';
import { useTranslations } from '@/platform/translations/useTranslations';
import { PanelFrame } from './PanelFrame';
import { useBrandProducts } from './useBrandProducts';

type Props = { brand: Brand; initialProducts?: BrandLandingQuery['products']; onRetry: () => unknown; testID: string };

export function Products({ brand, initialProducts, onRetry, testID }: Props) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  const { items, hasMore, loadMore, isLoading } = useBrandProducts(brand.id, initialProducts);
  return (
    <PanelFrame
      title={f('pages.brand.tabs.products.title')}
      onRetry={initialProducts === undefined ? onRetry : undefined}
      button={{
        label: f('pages.brand.tabs.products.exploreMore'),
        analyticsID: 'products-explore',
        onPress: () => navigation.navigate(brandsRoutes.PRODUCTS, { facets: { brand: [brand.id] } }),
      }}
      testID={testID}
    >
      <View style={{ paddingHorizontal: GRID_SIDE }}>
        <CardGrid items={items} cardType="secondary" testID={testID} />
      </View>
      {isLoading && <Loading testID={`${testID}-more-loading`} />}
      {hasMore && !isLoading && (
        <LinkAE
          label={f('common.lists.loadMore')}
          analyticsID="products-more"
          onPress={() => void loadMore()}
          containerStyle={{ alignSelf: 'center' }}
          testID={`${testID}-more`}
        />
      )}
    </PanelFrame>
  );
}
