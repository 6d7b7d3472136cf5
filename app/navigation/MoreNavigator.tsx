import { PageType } from '@/platform/api/generated/schema';
import { moreRoutes } from '@/platform/constants/routes';
import { SublistingType } from '@/platform/constants/screens';
import { screens } from '@/app/screens';
import { coverable } from './coverable';
import { ZaqCommonDetailsNavigator, ZaqCommonProfileNavigator } from './groups';
import { createAppStack, tabStackOptions } from './stack';

const Stack = createAppStack();

export function MoreNavigator() {
  return (
    <Stack.Navigator initialRouteName={moreRoutes.MORE} screenOptions={tabStackOptions} screenLayout={coverable}>
      <Stack.Screen name={moreRoutes.MORE} getComponent={screens.MoreScreen} options={{ gestureEnabled: false }} />
      <Stack.Screen
        name={moreRoutes.LEADERSHIP}
        getComponent={screens.SubListingScreen}
        initialParams={{ sublistingType: SublistingType.Leadership }}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen
        name={moreRoutes.LEADERSHIP_LIST}
        getComponent={screens.ListingScreen}
        initialParams={{ pageType: PageType.Leadership }}
      />
      <Stack.Screen name={moreRoutes.EVENTS} getComponent={screens.EventsListScreen} />
      <Stack.Screen name={moreRoutes.NEWS_TRENDS} getComponent={screens.NewsTrendsScreen} />
      <Stack.Screen name={moreRoutes.MY_LIBRARY} getComponent={screens.MyLibraryScreen} />
      <Stack.Screen name={moreRoutes.SURVEYS} getComponent={screens.SurveysScreen} />
      <Stack.Screen name={moreRoutes.LANGUAGE} getComponent={screens.LanguageScreen} />
      <Stack.Screen name={moreRoutes.TECHNICAL_INFO} getComponent={screens.TechnicalInfoScreen} />
      <Stack.Screen name={moreRoutes.DEV_SETTINGS} getComponent={screens.DevSettingsScreen} />
      <Stack.Screen name={moreRoutes.ARTICLES} getComponent={screens.ListingScreen} initialParams={{ pageType: PageType.ArticleListing }} />
      <Stack.Screen name={moreRoutes.LESSONS} getComponent={screens.LandingScreen} initialParams={{ pageType: PageType.LessonLanding }} />
      <Stack.Screen
        name={moreRoutes.LESSONS_LIST}
        getComponent={screens.ListingScreen}
        initialParams={{ pageType: PageType.LessonListing }}
      />
      <Stack.Screen
        name={moreRoutes.PRODUCT_LANDING}
        getComponent={screens.ListingScreen}
        initialParams={{ pageType: PageType.ProductListing }}
      />
      <Stack.Screen name={moreRoutes.NOTIFICATIONS} getComponent={screens.NotificationCenterScreen} />
      <Stack.Screen name={moreRoutes.DEV_OFFLINE} getComponent={screens.DevOfflineScreen} />
      <Stack.Screen name={moreRoutes.DEV_LOGS} getComponent={screens.DevLogsScreen} />
      <Stack.Screen name={moreRoutes.DEV_ERROR} getComponent={screens.DevErrorScreen} options={{ gestureEnabled: false }} />
      {ZaqCommonProfileNavigator(Stack)}
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
