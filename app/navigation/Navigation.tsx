import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { colors } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { addBackKeyListener } from '@/platform/device/backKey';
import { setRouteMark } from '@/platform/device/routeMark';
import { showAddress } from '@/platform/links/showAddress';
import { RootNavigator } from './RootNavigator';

export const navigationRef = createNavigationContainerRef<AllRoutes>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.whiteAbsolute } };

function markRoute() {
  const route = navigationRef.getCurrentRoute();
  setRouteMark(route?.name ?? '');
  if (Platform.OS === 'web' && route) showAddress(route, navigationRef.getRootState()?.routes);
}

function stepBack(): boolean {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

export function Navigation() {
  // On phones the container hears the back key by itself.
  useEffect(() => (Platform.OS === 'web' ? addBackKeyListener(stepBack) : undefined), []);
  return (
    <SafeAreaProvider>
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        documentTitle={{ enabled: false }}
        onReady={markRoute}
        onStateChange={markRoute}
      >
        <RootNavigator />
      </NavigationContainer>
    </SafeAreaProvider>
  );
}
