import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageType } from '@/platform/api/generated/schema';
import { useCustomLandingQuery } from '@/platform/api/operations';
import { Loading } from '@/platform/components/elementary/Loading';
import { defaultStatusBarParams } from '@/platform/components/form/statusBar';
import { getLandingType } from '@/platform/components/landing/landings';
import { platformConfigStore } from '@/platform/config/store';
import type { ListingParams } from '@/platform/constants/routeParams';
import { orThrow } from '@/platform/utils/orThrow';
import { CustomLanding } from './CustomLanding';

const isEnabled = platformConfigStore.featureToggle.enableCustomLandingCheck;

/** Shows the landing page that the backend keeps for a kind of page in the place of the screen, if there is one. */
export function CustomLandingWrapper({ children }: { children: ReactNode }) {
  const { pageType, customLandingCheck } = (useRoute().params ?? {}) as ListingParams;
  if (!isEnabled || !pageType || !customLandingCheck) return children;
  return <CustomLandingLoader pageType={pageType}>{children}</CustomLandingLoader>;
}

function CustomLandingLoader({ pageType, children }: { pageType: PageType; children: ReactNode }) {
  const { data } = orThrow(useCustomLandingQuery({ variables: { pageType } }), 'Custom landing loading error: ');
  // Only landings have a header to show it under.
  const landingType = getLandingType(pageType);
  const isLoaded = Boolean(data);
  const composed = landingType && data?.customLanding;
  const isRegular = isLoaded && !composed;
  useEffect(() => {
    console.debug(isLoaded ? 'Custom landing data is loaded' : 'Start loading custom landing data');
    if (isRegular) console.debug('Render regular landing page');
  }, [isLoaded, isRegular]);
  if (!data)
    return (
      <View style={[styles.waiting, { backgroundColor: defaultStatusBarParams.background }]}>
        <Loading testID="custom-landing-loading" />
      </View>
    );
  return composed ? <CustomLanding pageType={landingType} data={composed} /> : children;
}

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
