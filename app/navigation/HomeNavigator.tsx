import { PageType } from '@/platform/api/generated/schema';
import { homeRoutes } from '@/platform/constants/routes';
import { screens } from '@/app/screens';
import { coverable } from './coverable';
import { CatalogueNavigator, ZaqCommonDetailsNavigator } from './groups';
import { createAppStack, tabStackOptions } from './stack';

const Stack = createAppStack();

export function HomeNavigator() {
  return (
    <Stack.Navigator initialRouteName={homeRoutes.HOME} screenOptions={tabStackOptions} screenLayout={coverable}>
      <Stack.Screen name={homeRoutes.HOME} getComponent={screens.HomeScreen} />
      <Stack.Screen name={homeRoutes.NOTIFICATIONS} getComponent={screens.NotificationCenterScreen} />
      <Stack.Screen name={homeRoutes.PRODUCTS} getComponent={screens.ListingScreen} initialParams={{ pageType: PageType.ProductListing }} />
      <Stack.Screen name={homeRoutes.NEWS_TRENDS} getComponent={screens.NewsTrendsScreen} />
      <Stack.Screen
        name={homeRoutes.LESSONS_LANDING}
        getComponent={screens.LandingScreen}
        initialParams={{ pageType: PageType.LessonLanding }}
      />
      <Stack.Screen
        name={homeRoutes.LESSONS_LIST}
        getComponent={screens.ListingScreen}
        initialParams={{ pageType: PageType.LessonListing }}
      />
      <Stack.Screen name={homeRoutes.BRAND_PAGE} getComponent={screens.BrandScreen} getId={({ params }) => params?.brandId} />
      <Stack.Screen name={homeRoutes.EVENTS} getComponent={screens.EventsListScreen} />
      <Stack.Screen name={homeRoutes.ARTICLES} getComponent={screens.ListingScreen} initialParams={{ pageType: PageType.ArticleListing }} />
      <Stack.Screen name={homeRoutes.MY_BADGES} getComponent={screens.MyBadgesScreen} />
      <Stack.Screen name={homeRoutes.CERTIFICATES} getComponent={screens.MyCertificatesScreen} />
      <Stack.Screen name={homeRoutes.MY_LIBRARY} getComponent={screens.MyLibraryScreen} />
      {CatalogueNavigator(Stack)}
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
