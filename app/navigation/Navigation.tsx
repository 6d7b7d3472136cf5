import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CommentInput } from '@/platform/community';
import { colors } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { setPageTitle } from '@/platform/device/pageTitle';
import { appNameConfig } from '../brand/name';
import { RootNavigator } from './RootNavigator';

export const navigationRef = createNavigationContainerRef<AllRoutes>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.whiteAbsolute } };

// The container's own titles miss the screens inside a tab that opens for the first time.
const showTitle = () => setPageTitle(`${navigationRef.getCurrentRoute()?.name ?? ''} · ${appNameConfig.name}`);

export function Navigation() {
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
