import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { useOnlyColorTheme } from '@/platform/components/elementary/useColorTheme';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { BlackHeader } from '@/platform/components/headers/BlackHeader';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { MarkdownFootnotes } from '@/platform/components/markdown/footnotes/MarkdownFootnotes';
import { MarkdownFootnotesContextProvider } from '@/platform/components/markdown/footnotes/MarkdownFootnotesContext';
import { ConnectSection } from '@/platform/components/social/ConnectSection';
import { Subnavigation } from '@/platform/components/subnavigation/Subnavigation';
import { BrandUUID } from '@/platform/constants/brands';
import { FilterId } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { brandsRoutes } from '@/platform/constants/routes';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useBrand } from '@/platform/content/brands';
import { FiltersContextProvider } from '@/platform/filters/FiltersContext';
import { useFilters } from '@/platform/filters/useFilters';
import { useLandingBackButton } from '@/platform/navigation/useLandingBackButton';
import { useTranslations } from '@/platform/translations/useTranslations';
import { NoDataError } from '@/platform/utils/getErrorCode';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { type Brand, type BrandTab, getBrandTabs } from './brandTabs';
import { HeroBrand } from './HeroBrand';
import { AdditionalContent } from './panels/AdditionalContent';
import { Focus } from './panels/Focus';
import { Lessons } from './panels/Lessons';
import { OurStory } from './panels/OurStory';
import { Products } from './panels/Products';
import { Resources } from './panels/Resources';

type BrandRoute = RouteProp<AllRoutes, typeof brandsRoutes.BRAND_PAGE>;

/** The page of a brand: who it is, what there is of it, and where else to find it */
function BrandPage() {
  const { params } = useRoute<BrandRoute>();
  const { loading, brand, products, blog, lessons, refetch } = useBrand(params.brandId);
  const { f } = useTranslations();
  const { showBack } = useLandingBackButton();
  const { themed } = useOnlyColorTheme(brand?.uuid, ThemeScreenID.BLP);
  const filters = useFilters({ filterId: FilterId.BrandResources, itemsPerPage: OFFSET, brandId: brand?.id });
  const [chosen, setChosen] = useState<BrandTab>();

  const tabs = getBrandTabs(brand, f);
  if (!loading && tabs.length === 0) throw new NoDataError('No data to show');
  // Links name a tab by its title. A list that changes later, or its language, moves nobody to another tab.
  if (!chosen && tabs.length > 0) setChosen((tabs.find(({ name }) => name === params.activeTab) ?? tabs[0]!).id);
  const tab = tabs.find(({ id }) => id === chosen) ?? tabs[0];

  const screenParams = {
    screen_title: brand?.name ?? undefined,
    screen_subtype: tab?.name,
    content_brand: brand?.name ?? undefined,
  };
  useAE_ScreenViewed(screenParams, Boolean(tab));

  const renderPanel = (shown: Brand) => {
    switch (tab?.id) {
      case 'products':
        return <Products brand={shown} initialProducts={products} onRetry={refetch} testID="brand-products" />;
      case 'lessons':
        return <Lessons brand={shown} lessons={lessons} themed={themed} onRetry={refetch} testID="brand-lessons" />;
      case 'focus':
        return <Focus brand={shown} blog={blog} onRetry={refetch} testID="brand-focus" />;
      case 'story':
        return <OurStory brand={shown} themed={themed} testID="brand-story" />;
      case 'resources':
        return (
          <FiltersContextProvider data={filters}>
            <Resources brand={shown} testID="brand-resources" />
          </FiltersContextProvider>
        );
      default:
        return <AdditionalContent brand={shown} testID="brand-additional-content" />;
    }
  };
  return (
    <AnalyticsContextProvider screenParams={screenParams}>
      <Form.ScrollView
        loading={loading}
        statusBarParams={{ type: 'white-gradient' }}
        scrollViewProps={{ contentContainerStyle: { backgroundColor: themed?.colors?.background } }}
        renderHeader={() => <BlackHeader showBack={showBack} testID="brand-header" />}
        renderFloatingHeader={() => <HeaderFloating title={brand?.name ?? ''} showBack={showBack} testID="brand-header" />}
        testID="brand-screen"
      >
        {brand && (
          <>
            <HeroBrand data={brand} themed={themed} testID="brand-hero-brand" />
            <MarkdownFootnotesContextProvider>
              <Subnavigation
                options={tabs}
                selectedValue={tab?.id}
                onSelectedValueChange={(id) => setChosen(id as BrandTab)}
                themed={themed}
                testID="brand-subnavigation"
              />
              <View style={{ backgroundColor: themed?.colors?.background }}>{renderPanel(brand)}</View>
              <Connect brand={brand} themed={themed} />
              <MarkdownFootnotes useStatusbarInset containerStyle={{ paddingBottom: 48 }} testID="brand-footnotes" />
            </MarkdownFootnotesContextProvider>
          </>
        )}
      </Form.ScrollView>
    </AnalyticsContextProvider>
  );
}

function Connect({ brand, themed }: { brand: Brand; themed: ReturnType<typeof useOnlyColorTheme>['themed'] }) {
  const { f } = useTranslations();
  const name = brand.uuid === BrandUUID.UlvoZevuriv ? f('footer.brandNames.ulvoZevuriv') : brand.name;
  const values = { brand: name, brandName: name, type: IS_TABLET_SCREEN ? 'tablet' : 'mobile' };
  return (
    <ConnectSection
      data={brand}
      connectTitle={f('pages.brand.sections.connectWith.title', values)}
      themed={themed}
      testID="brand-connect"
    />
  );
}

/** A link to another tab of the same brand begins its page anew. */
function Brand() {
  return <BrandPage key={useRoute<BrandRoute>().params.activeTab} />;
}

export const BrandScreen = withError(Brand);
