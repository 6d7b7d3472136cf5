import { PageType } from '@/platform/api/generated/schema';
import { homeRoutes } from '@/platform/constants/routes';
import { screen } from '@/app/screens';
import { coverable } from './coverable';
import { CatalogueNavigator, landing, listing, ZaqCommonDetailsNavigator } from './groups';
import { createAppStack, tabStackOptions } from './stack';

const Stack = createAppStack();

export function HomeNavigator() {
  return (
    <Stack.Navigator initialRouteName={homeRoutes.HOME} screenOptions={tabStackOptions} screenLayout={coverable}>
      <Stack.Screen name={homeRoutes.HOME} getComponent={screen('HomeScreen')} />
      <Stack.Screen name={homeRoutes.NOTIFICATIONS} getComponent={screen('NotificationCenterScreen')} />
      <Stack.Screen name={homeRoutes.PRODUCTS} {...listing(PageType.ProductListing)} />
      <Stack.Screen name={homeRoutes.NEWS_TRENDS} getComponent={screen('NewsTrendsScreen')} />
      <Stack.Screen name={homeRoutes.LESSONS_LANDING} {...landing(PageType.LessonLanding)} />
      <Stack.Screen name={homeRoutes.LESSONS_LIST} {...listing(PageType.LessonListing)} />
      <Stack.Screen name={homeRoutes.BRAND_PAGE} getComponent={screen('BrandScreen')} getId={({ params }) => params?.brandId} />
      <Stack.Screen name={homeRoutes.EVENTS} getComponent={screen('EventsListScreen')} />
      <Stack.Screen name={homeRoutes.ARTICLES} {...listing(PageType.ArticleListing)} />
      <Stack.Screen name={homeRoutes.MY_BADGES} getComponent={screen('MyBadgesScreen')} />
      <Stack.Screen name={homeRoutes.CERTIFICATES} getComponent={screen('MyCertificatesScreen')} />
      <Stack.Screen name={homeRoutes.MY_LIBRARY} getComponent={screen('MyLibraryScreen')} />
      {CatalogueNavigator(Stack)}
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
