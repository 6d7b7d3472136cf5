import { PageType } from '@/platform/api/generated/schema';
import { searchRoutes } from '@/platform/constants/routes';
import { screen } from '@/app/screens';
import { coverable } from './coverable';
import { listing, ZaqCommonDetailsNavigator } from './groups';
import { createAppStack, tabStackOptions } from './stack';

const Stack = createAppStack();

export function SearchNavigator() {
  return (
    <Stack.Navigator initialRouteName={searchRoutes.PRODUCTS} screenOptions={tabStackOptions} screenLayout={coverable}>
      <Stack.Screen name={searchRoutes.SEARCH_RESULTS} getComponent={screen('SearchResultsScreen')} />
      <Stack.Screen name={searchRoutes.PRODUCTS} {...listing(PageType.ProductListing)} />
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
