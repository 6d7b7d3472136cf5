import { NavigationContext, type NavigationProp, type NavigationState, type ParamListBase } from '@react-navigation/native';
import { type ComponentProps, lazy, type ReactNode, Suspense, useEffect, useLayoutEffect } from 'react';
import type { SafeAreaViewProps } from 'react-native-safe-area-context';
import { PageType } from '@/platform/api/generated/schema';
import { usePublicDeviceLogout } from '@/platform/auth/hooks/usePublicDeviceLogout';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { busyPages, moreRoutes, routes } from '@/platform/constants/routes';
import { SublistingType } from '@/platform/constants/screens';
import { hideSplashScreen } from '@/platform/device/splashScreen';
import { withOrientationUnlock } from '@/platform/shell/wrappers/withOrientationUnlock';
import { withProgressSync } from '@/platform/shell/wrappers/withProgressSync';
import { withSafeArea } from '@/platform/shell/wrappers/withSafeArea';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { fetchLaterScreens, screen } from '@/app/screens';
import { AboveNavigationBar } from './AboveNavigationBar';
import { coverable } from './coverable';
import { CatalogueNavigator, listing, sublisting, ZaqCommonDetailsNavigator, ZaqCommonProfileNavigator } from './groups';
import { cardStyle, createAppStack, noHeader } from './stack';

const Stack = createAppStack();

function once<Value>(make: () => Value): () => Value {
  let value: Value | undefined;
  return () => (value ??= make());
}

const belowStatusBar = { edges: ['top', 'left', 'right'] } satisfies SafeAreaViewProps;

/** The wrapped screens, each composed once: a screen that changed its identity would start afresh. */
const wrapped = {
  UpdatePasswordScreen: once(() => withSafeArea(screen('UpdatePasswordScreen')())),
  EmailConfirmationScreen: once(() => withSafeArea(screen('EmailConfirmationScreen')())),
  RegistrationScreen: once(() => withSafeArea(screen('RegistrationScreen')())),
  SelectDoorScreen: once(() => withSafeArea(screen('SelectDoorScreen')())),
  FilterScreen: once(() => withSafeArea(screen('FilterScreen')())),
  PeriodScreen: once(() => withProgressSync(withSafeArea(screen('PeriodScreen')()))),
  VideoPlayerScreen: once(() => withOrientationUnlock(withProgressSync(withSafeArea(screen('VideoPlayerScreen')(), belowStatusBar)))),
  OfflineVideoPlayerScreen: once(() => withOrientationUnlock(withSafeArea(screen('OfflineVideoPlayerScreen')(), belowStatusBar))),
  WebViewScreen: once(() => withOrientationUnlock(withProgressSync(withSafeArea(screen('WebViewScreen')())))),
  LoginScreen: once(() => withSafeArea(screen('LoginScreen')(), belowStatusBar)),
  LoginPasswordScreen: once(() => withSafeArea(screen('LoginPasswordScreen')(), belowStatusBar)),
  ProgressSyncScreen: once(() => withSafeArea(screen('ProgressSyncScreen')())),
  PdfSimpleViewScreen: once(() => withProgressSync(screen('PdfSimpleViewScreen')())),
};

const clearOfBars = (props: ComponentProps<typeof coverable>) => <AboveNavigationBar>{coverable(props)}</AboveNavigationBar>;

type LayoutProps = { state: NavigationState; navigation: unknown; children: ReactNode };

const AboveAllPages = lazy(async () => ({ default: (await fetchLaterScreens()).AboveAllPages() }));

/** Puts the toasts and the comment box over all pages of somebody who is signed in. */
const withOverlay = ({ state, navigation, children }: LayoutProps) => (
  <>
    {children}
    {state.routes.some(({ name }) => name === routes.DASHBOARD) && (
      <NavigationContext value={navigation as NavigationProp<ParamListBase>}>
        <Suspense>
          <AboveAllPages isBusy={busyPages.includes(state.routes[state.index]!.name)} />
        </Suspense>
      </NavigationContext>
    )}
  </>
);

export function RootNavigator() {
  useLayoutEffect(() => void hideSplashScreen(), []);
  useEffect(() => afterInteractions(() => void fetchLaterScreens()), []);
  if (usePublicDeviceLogout()) return <LoadingOverlay testID="leaving" />;
  return (
    <Stack.Navigator
      initialRouteName={routes.LOGIN}
      screenOptions={{ ...noHeader, gestureEnabled: false, cardStyle }}
      layout={withOverlay}
      screenLayout={clearOfBars}
    >
      <Stack.Screen name={routes.UPDATE_PASSWORD} getComponent={wrapped.UpdatePasswordScreen} />
      <Stack.Screen name={routes.EMAIL_CONFIRMATION} getComponent={wrapped.EmailConfirmationScreen} />
      <Stack.Screen name={routes.REGISTRATION} getComponent={wrapped.RegistrationScreen} />
      <Stack.Screen name={routes.SELECT_DOOR} getComponent={wrapped.SelectDoorScreen} />
      <Stack.Screen name={routes.DASHBOARD} getComponent={screen('DashboardScreen')} />
      <Stack.Screen name={routes.BRANDS} {...sublisting(SublistingType.Brands)} />
      <Stack.Screen name={routes.CONSUMERS} {...sublisting(SublistingType.Consumers)} />
      <Stack.Screen name={routes.SELLING_TIPS} {...sublisting(SublistingType.SellingTips)} />
      <Stack.Screen name={routes.MORE} getComponent={screen('MoreScreen')} />
      <Stack.Screen name={routes.SEARCH} getComponent={screen('SearchScreen')} />
      <Stack.Screen name={routes.FILTER} getComponent={wrapped.FilterScreen} />
      <Stack.Screen name={routes.PERIOD} getComponent={wrapped.PeriodScreen} />
      <Stack.Screen name={routes.VIDEO_PLAYER} getComponent={wrapped.VideoPlayerScreen} />
      <Stack.Screen name={routes.OFFLINE_VIDEO_PLAYER} getComponent={wrapped.OfflineVideoPlayerScreen} />
      <Stack.Screen name={routes.WEB_VIEW} getComponent={wrapped.WebViewScreen} />
      <Stack.Screen name={routes.LOGIN} getComponent={wrapped.LoginScreen} />
      <Stack.Screen name={routes.LOGIN_PASSWORD} getComponent={wrapped.LoginPasswordScreen} options={{ animation: 'none' }} />
      <Stack.Screen name={routes.PROGRESS_SYNC} getComponent={wrapped.ProgressSyncScreen} />
      <Stack.Screen name={routes.AUTH_ERROR} getComponent={screen('AuthErrorScreen')} />
      <Stack.Screen name={routes.TECHNICAL_INFO} getComponent={screen('TechnicalInfoScreen')} />
      <Stack.Screen
        name={routes.ACHIEVEMENT_DETAILS}
        getComponent={screen('BadgeDetailsScreen')}
        options={{ presentation: 'transparentModal', animation: 'fade' }}
      />
      <Stack.Screen name={routes.PDF_SIMPLE_VIEW} getComponent={wrapped.PdfSimpleViewScreen} />
      <Stack.Screen name={moreRoutes.PRODUCTS} {...listing(PageType.ProductListing)} />
      <Stack.Screen name={routes.MICROLEARNING} getComponent={screen('MicrolearningScreen')} />
      {CatalogueNavigator(Stack)}
      {ZaqCommonProfileNavigator(Stack)}
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
