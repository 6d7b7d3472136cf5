import { PageType } from '@/platform/api/generated/schema';
import { brandsRoutes } from '@/platform/constants/routes';
import { screen } from '@/app/screens';
import { coverable } from './coverable';
import { listing, ZaqCommonDetailsNavigator } from './groups';
import { createAppStack, tabStackOptions } from './stack';

const Stack = createAppStack();

export function BrandsNavigator() {
  return (
    <Stack.Navigator initialRouteName={brandsRoutes.BRAND_PAGE} screenOptions={tabStackOptions} screenLayout={coverable}>
      <Stack.Screen name={brandsRoutes.PRODUCTS} {...listing(PageType.ProductListing)} />
      <Stack.Screen name={brandsRoutes.NEWS_TRENDS} getComponent={screen('NewsTrendsScreen')} />
      <Stack.Screen name={brandsRoutes.BRAND_PAGE} getComponent={screen('BrandScreen')} getId={({ params }) => params?.brandId} />
      <Stack.Screen name={brandsRoutes.ARTICLES} {...listing(PageType.ArticleListing)} />
      <Stack.Screen name={brandsRoutes.LESSONS_LIST} {...listing(PageType.LessonListing)} />
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
