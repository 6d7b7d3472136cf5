import { PageType } from '@/platform/api/generated/schema';
import { moreRoutes, routes } from '@/platform/constants/routes';
import { SublistingType } from '@/platform/constants/screens';
import { screens } from '../screens';
import { DashboardRoot } from './DashboardRoot';
import { CatalogueNavigator, ZaqCommonDetailsNavigator, ZaqCommonProfileNavigator } from './groups';
import { createAppStack } from './stack';

const Stack = createAppStack();

export function RootNavigator() {
  return (
    <Stack.Navigator initialRouteName={routes.LOGIN} screenOptions={{ headerShown: false, gestureEnabled: false }}>
      <Stack.Screen name={routes.UPDATE_PASSWORD} getComponent={screens.UpdatePasswordScreen} />
      <Stack.Screen name={routes.EMAIL_CONFIRMATION} getComponent={screens.EmailConfirmationScreen} />
      <Stack.Screen name={routes.REGISTRATION} getComponent={screens.RegistrationScreen} />
      <Stack.Screen name={routes.SELECT_DOOR} getComponent={screens.SelectDoorScreen} />
      <Stack.Screen name={routes.DASHBOARD} component={DashboardRoot} />
      <Stack.Screen
        name={routes.BRANDS}
        getComponent={screens.SubListingScreen}
        initialParams={{ sublistingType: SublistingType.Brands }}
      />
      <Stack.Screen
        name={routes.CONSUMERS}
        getComponent={screens.SubListingScreen}
        initialParams={{ sublistingType: SublistingType.Consumers }}
      />
      <Stack.Screen
        name={routes.SELLING_TIPS}
        getComponent={screens.SubListingScreen}
        initialParams={{ sublistingType: SublistingType.SellingTips }}
      />
      <Stack.Screen name={routes.MORE} getComponent={screens.MoreScreen} />
      <Stack.Screen name={routes.SEARCH} getComponent={screens.SearchScreen} />
      <Stack.Screen name={routes.FILTER} getComponent={screens.FilterScreen} />
      <Stack.Screen name={routes.PERIOD} getComponent={screens.PeriodScreen} />
      <Stack.Screen name={routes.VIDEO_PLAYER} getComponent={screens.VideoPlayerScreen} />
      <Stack.Screen name={routes.OFFLINE_VIDEO_PLAYER} getComponent={screens.OfflineVideoPlayerScreen} />
      <Stack.Screen name={routes.WEB_VIEW} getComponent={screens.WebViewScreen} />
      <Stack.Screen name={routes.LOGIN} getComponent={screens.LoginScreen} />
      <Stack.Screen name={routes.LOGIN_PASSWORD} getComponent={screens.LoginPasswordScreen} options={{ animation: 'none' }} />
      <Stack.Screen name={routes.PROGRESS_SYNC} getComponent={screens.ProgressSyncScreen} />
      <Stack.Screen name={routes.AUTH_ERROR} getComponent={screens.AuthErrorScreen} />
      <Stack.Screen name={routes.TECHNICAL_INFO} getComponent={screens.TechnicalInfoScreen} />
      <Stack.Screen
        name={routes.ACHIEVEMENT_DETAILS}
        getComponent={screens.BadgeDetailsScreen}
        options={{ presentation: 'transparentModal', animation: 'fade' }}
      />
      <Stack.Screen name={routes.PDF_SIMPLE_VIEW} getComponent={screens.PdfSimpleViewScreen} />
      <Stack.Screen name={moreRoutes.PRODUCTS} getComponent={screens.ListingScreen} initialParams={{ pageType: PageType.ProductListing }} />
      <Stack.Screen name={routes.MICROLEARNING} getComponent={screens.MicrolearningScreen} />
      {CatalogueNavigator(Stack)}
      {ZaqCommonProfileNavigator(Stack)}
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
