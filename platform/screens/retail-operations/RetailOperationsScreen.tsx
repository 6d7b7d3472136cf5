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
import { Subnavigation } from '@/platform/components/subnavigation/Subnavigation';
import { BrandUUID } from '@/platform/constants/brands';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { homeRoutes } from '@/platform/constants/routes';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useRetailOperations } from '@/platform/content/retailOperations';
import { useTranslations } from '@/platform/translations/useTranslations';
import { NoDataError } from '@/platform/utils/getErrorCode';
import { HeroRetail } from './HeroRetail';
import { type RetailTab, retailTabs, TabList } from './TabList';

const screenTitle = 'Retail Operations';

/** All that concerns the running of a shop */
function RetailOperations() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof homeRoutes.RETAIL_OPERATIONS>>();
  const counts = useRetailOperations();
  const { f, lang } = useTranslations();
  const { themed } = useOnlyColorTheme(BrandUUID.UlvoZevuriv, ThemeScreenID.BLP);
  const [chosen, setChosen] = useState<{ id: string; occasion: string }>();

  const tabs = (Object.keys(retailTabs) as RetailTab[]).filter((id) => counts[id]);
  if (!counts.loading && tabs.length === 0) throw counts.error ?? new NoDataError('No data to show');
  // An earlier choice ends with a new link, other tabs or another language.
  const occasion = [params?.activeTab, lang, ...tabs].join();
  const active = chosen?.occasion === occasion ? chosen.id : params?.activeTab;
  const tab = tabs.find((id) => id === active) ?? tabs[0];
  // The page and its tab count as a screen each.
  useAE_ScreenViewed({ screen_title: screenTitle, screen_subtype: tabs[0] }, tabs.length > 0);
  useAE_ScreenViewed({ screen_title: screenTitle, screen_subtype: tab }, Boolean(tab));
  return (
    <AnalyticsContextProvider screenParams={{ screen_title: screenTitle, screen_subtype: tabs[0] ?? '' }}>
      <Form.ScrollView
        loading={counts.loading}
        statusBarParams={{ type: 'white-gradient' }}
        renderHeader={() => <BlackHeader testID="retail-operations-header" />}
        renderFloatingHeader={() => <HeaderFloating title="" testID="retail-operations-header" />}
        testID="retail-operations-screen"
      >
        <HeroRetail testID="retail-operations-hero" />
        {tab && (
          <>
            <Subnavigation
              options={tabs.map((id) => ({ id, name: f(retailTabs[id].titleKey) }))}
              selectedValue={tab}
              onSelectedValueChange={(id) => setChosen({ id, occasion })}
              themed={themed}
              testID="retail-operations-subnavigation"
            />
            <View style={{ paddingVertical: 40, backgroundColor: themed?.colors?.background }}>
              <TabList key={tab} tab={tab} testID={`retail-operations-${tab}`} />
            </View>
          </>
        )}
      </Form.ScrollView>
    </AnalyticsContextProvider>
  );
}

export const RetailOperationsScreen = withError(RetailOperations);
