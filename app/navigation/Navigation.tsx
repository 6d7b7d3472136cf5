import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CommentInput } from '@/platform/components/comments/CommentInput';
import { colors } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { addBackKeyListener } from '@/platform/device/backKey';
import { setPageTitle } from '@/platform/device/pageTitle';
import { appNameConfig } from '@/app/brand/name';
import { RootNavigator } from './RootNavigator';

export const navigationRef = createNavigationContainerRef<AllRoutes>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.whiteAbsolute } };

// The container's own titles miss the screens inside a tab that opens for the first time.
const showTitle = () => setPageTitle(`${navigationRef.getCurrentRoute()?.name ?? ''} · ${appNameConfig.name}`);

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
        onReady={showTitle}
        onStateChange={showTitle}
      >
        <RootNavigator />
      </NavigationContainer>
      <CommentInput />
    </SafeAreaProvider>
  );
}
