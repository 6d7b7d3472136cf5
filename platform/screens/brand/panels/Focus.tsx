import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import type { BrandLandingQuery } from '@/platform/api/operations';
import { Card } from '@/platform/components/cards/Card';
import { CardSwiperAE } from '@/platform/components/carousels/CardSwiper';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { brandsRoutes } from '@/platform/constants/routes';
import type { Brand } from '@/platform/screens/brand/brandTabs';
import { useTranslations } from '@/platform/translations/useTranslations';
import { PanelFrame } from './PanelFrame';

type Props = { brand: Brand; blog?: BrandLandingQuery['blog']; onRetry: () => unknown; testID: string };

/** The latest of a brand, and some earlier news */
export function Focus({ brand, blog, onRetry, testID }: Props) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  const [first, ...rest] = (blog?.items ?? []).map((item) => ({ ...item, brand }));
  return (
    <PanelFrame
      title={f('pages.brand.sections.navigationTabs.title.inFocus')}
      onRetry={blog === undefined ? onRetry : undefined}
      button={{
        label: f('common.lists.viewAll'),
        analyticsID: 'focus-all',
        onPress: () => navigation.navigate(brandsRoutes.ARTICLES, { pageType: PageType.ArticleListing, brandId: brand.id }),
      }}
      testID={testID}
    >
      {first && <Card type="primary" data={first} hideBrand containerStyle={styles.first} testID={`${testID}-primary`} />}
      {rest.length > 0 && (
        <CardSwiperAE
          data={rest}
          renderItem={({ item, index }) => <Card type="secondary" data={item} hideBrand testID={`${testID}-card-${index}`} />}
          sliderName_AE="In Focus"
          sliderType_AE="brandsinfocus"
          testID={`${testID}-list`}
        />
      )}
    </PanelFrame>
  );
}

// On a wide screen the card is narrower than the page.
const styles = StyleSheet.create({ first: { alignSelf: 'center', marginBottom: 40 } });
