import { PageType } from '@/platform/api/generated/schema';
import { moreRoutes } from '@/platform/constants/routes';
import { SublistingType } from '@/platform/constants/screens';
import { screen } from '@/app/screens';
import { coverable } from './coverable';
import { landing, listing, sublisting, ZaqCommonDetailsNavigator, ZaqCommonProfileNavigator } from './groups';
import { createAppStack, tabStackOptions } from './stack';

const Stack = createAppStack();

export function MoreNavigator() {
  return (
    <Stack.Navigator initialRouteName={moreRoutes.MORE} screenOptions={tabStackOptions} screenLayout={coverable}>
      <Stack.Screen name={moreRoutes.MORE} getComponent={screen('MoreScreen')} options={{ gestureEnabled: false }} />
      <Stack.Screen name={moreRoutes.LEADERSHIP} {...sublisting(SublistingType.Leadership)} options={{ gestureEnabled: false }} />
      <Stack.Screen name={moreRoutes.LEADERSHIP_LIST} {...listing(PageType.Leadership)} />
      <Stack.Screen name={moreRoutes.EVENTS} getComponent={screen('EventsListScreen')} />
      <Stack.Screen name={moreRoutes.NEWS_TRENDS} getComponent={screen('NewsTrendsScreen')} />
      <Stack.Screen name={moreRoutes.MY_LIBRARY} getComponent={screen('MyLibraryScreen')} />
      <Stack.Screen name={moreRoutes.SURVEYS} getComponent={screen('SurveysScreen')} />
      <Stack.Screen name={moreRoutes.LANGUAGE} getComponent={screen('LanguageScreen')} />
      <Stack.Screen name={moreRoutes.TECHNICAL_INFO} getComponent={screen('TechnicalInfoScreen')} />
      <Stack.Screen name={moreRoutes.DEV_SETTINGS} getComponent={screen('DevSettingsScreen')} />
      <Stack.Screen name={moreRoutes.ARTICLES} {...listing(PageType.ArticleListing)} />
      <Stack.Screen name={moreRoutes.LESSONS} {...landing(PageType.LessonLanding)} />
      <Stack.Screen name={moreRoutes.LESSONS_LIST} {...listing(PageType.LessonListing)} />
      <Stack.Screen name={moreRoutes.PRODUCT_LANDING} {...listing(PageType.ProductListing)} />
      <Stack.Screen name={moreRoutes.NOTIFICATIONS} getComponent={screen('NotificationCenterScreen')} />
      <Stack.Screen name={moreRoutes.DEV_OFFLINE} getComponent={screen('DevOfflineScreen')} />
      <Stack.Screen name={moreRoutes.DEV_LOGS} getComponent={screen('DevLogsScreen')} />
      <Stack.Screen name={moreRoutes.DEV_ERROR} getComponent={screen('DevErrorScreen')} options={{ gestureEnabled: false }} />
      {ZaqCommonProfileNavigator(Stack)}
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
