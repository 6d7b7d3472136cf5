import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CommentInput } from '@/platform/community';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { RootNavigator } from './RootNavigator';

export const navigationRef = createNavigationContainerRef<AllRoutes>();

export function Navigation() {
  return (
    <SafeAreaProvider>
      <NavigationContainer ref={navigationRef}>
        <RootNavigator />
      </NavigationContainer>
      <CommentInput />
    </SafeAreaProvider>
  );
}
